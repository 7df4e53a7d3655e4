// Written by tools/artwork: change the drawing there, not here.
import Svg, { Path, type SvgProps } from 'react-native-svg';

export default function Close(props: SvgProps) {
  return (
    <Svg width={12} height={12} viewBox="0 0 12 12" fill="none" {...props}>
      <Path
        fill="#0C4758"
        d="M6.71 6l5.14 5.15a.5 .5 0 0 1-.7 .7l-5.15-5.14-5.15 5.14a.5 .5 0 0 1-.7-.7l5.14-5.15-5.14-5.15a.5 .5 0 0 1 .7-.7l5.15 5.14 5.15-5.14a.5 .5 0 0 1 .7 .7l-5.14 5.15z"
      />
    </Svg>
  );
}
