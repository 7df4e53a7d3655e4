import { Circle, ClipPath, Defs, G, Path } from 'react-native-svg';

import { Canvas } from './Canvas';
import { impression, largeBadge } from './shapes/Stamp';
import type { DrawingProps } from './types';

const looks = {
  completed: { disc: '#fff', ink: '#000', clip: 'clip0_2038_23416' },
  grey: { disc: '#F8F8F8', ink: '#CEDADE', clip: 'clip0_2038_38492' },
};

/** A premium card shows five stamps at once, so the many small shapes of the print go in few paths. */
const PATHS = 37;
const paths = Array.from({ length: PATHS }, (_, path) =>
  impression.filter((_shape, index) => index % PATHS === path).join(''),
);

/** One stamp of a premium stamp card, `size` wide and high. */
export default function StampPremium(props: DrawingProps) {
  const { size } = props;
  const isCompleted = props.completed === true;
  const { disc, ink, clip } = isCompleted ? looks.completed : looks.grey;
  return (
    <Canvas width={size} height={size} viewBox="0 0 60 60" fill="none" {...props}>
      <Circle cx={30} cy={30} r={27.5} fill={disc} stroke="#CEDADE" />
      <G clipPath={`url(#${clip})`} fill={ink}>
        <G transform="scale(1.25)">
          {paths.map((path, index) => (
            <Path key={index} d={path} />
          ))}
        </G>
      </G>
      {isCompleted && (
        <>
          <Circle cx={48} cy={12} r={11} fill="#fff" />
          <Path fill="#01914C" d={largeBadge} />
        </>
      )}
      <Defs>
        <ClipPath id={clip}>
          <Path fill="#fff" transform="translate(5 5)" d="M0 0H49.5645V50H0z" />
        </ClipPath>
      </Defs>
    </Canvas>
  );
}
