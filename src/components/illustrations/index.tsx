import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import { SvgType } from './SvgType';
import type { CustomProps, DrawingProps } from './types';

export { SvgType };

type Drawing = ComponentType<DrawingProps>;

/** Each drawing is loaded when a screen first shows it. */
const drawings: Partial<Record<SvgType, () => Drawing>> = {
  WaveFilled: () => require('./drawings/WaveFilled').default,
  RadialFilled: () => require('./drawings/RadialFilled').default,
  DonationRaised: () => require('./drawings/DonationRaised').default,
  DonationRaisedShadow: () => require('./drawings/DonationRaisedShadow').default,
  SparkleBackground: () => require('./drawings/SparkleBackground').default,
  Close: () => require('./drawings/Close').default,
  TopOffersLabel: () => require('./drawings/TopOffersLabel').default,
  TextHighlight: () => require('./drawings/TextHighlight').default,
  DecoratedBell: () => require('./drawings/DecoratedBell').default,
  Sparkles: () => require('./drawings/Sparkles').default,
  Info: () => require('./drawings/Info').default,
  Trash: () => require('./drawings/Trash').default,
  Visa: () => require('./drawings/Visa').default,
  Mastercard: () => require('./drawings/Mastercard').default,
  NotificationBell: () => require('./drawings/NotificationBell').default,
  LogoWithTitle: () => require('./LogoWithTitle').default,
  Ting: () => require('./Ting').default,
  Favourite: () => require('./Favourite').default,
  Rewards: () => require('./sectionIcons').Rewards,
};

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
  const Drawing = Object.hasOwn(drawings, type) && drawings[type]?.();
  if (!Drawing) return null;
  return <Drawing {...svgProps} {...(TAKES_CUSTOM_PROPS.includes(type) && customProps)} />;
}
