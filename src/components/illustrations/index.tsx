import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import { SvgType } from './SvgType';

export { SvgType };

/** Properties that five of the drawings read; the others do not receive them. */
export type CustomProps = {
  variant?: number;
  completed?: boolean;
  size?: number;
  stampCardNumber?: number;
  isFavourite?: boolean;
  testID?: string;
};

const drawings: Partial<Record<SvgType, ComponentType<SvgProps & CustomProps>>> = {};

const TAKES_CUSTOM_PROPS: readonly SvgType[] = [
  SvgType.LogoWithTitle,
  SvgType.Stamp,
  SvgType.StampCard,
  SvgType.StampPremium,
  SvgType.Favourite,
];

type Props = { type: SvgType; svgProps?: SvgProps; customProps?: CustomProps };

/** Draws the illustration of that name. A name from the content that the app lacks draws nothing. */
export function SVG({ type, svgProps, customProps }: Props) {
  const Drawing = drawings[type];
  if (!Drawing) return null;
  return <Drawing {...svgProps} {...(TAKES_CUSTOM_PROPS.includes(type) && customProps)} />;
}
