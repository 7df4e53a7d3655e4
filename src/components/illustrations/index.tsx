/*
 * Turns the name of an illustration into its drawing. A table maps each name to a function that
 * requires the module, so nothing is loaded until `SVG` calls the entry for the name it was given.
 * `SVG` first checks that the name is in the table, then creates the component with the caller's
 * canvas properties, adding the custom ones only for the drawings listed as taking them. The table
 * is typed by `SvgType`, so a name added there does not compile until it has an entry here.
 */
import { createElement, type ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import type { SvgType } from './SvgType';
import type { CustomProps, DrawingProps } from './types';

export { SvgType } from './SvgType';

/**
 * What `require` returns is untyped, so this type is taken on trust: a wrong path or export name
 * in the table shows only when the drawing is first rendered.
 */
type Drawing = ComponentType<DrawingProps>;

/** Each drawing is loaded when a screen first shows it. */
const drawings: Record<SvgType, () => Drawing> = {
  WaveFilled: () => require('./drawings/WaveFilled').default,
  RadialFilled: () => require('./drawings/RadialFilled').default,
  Like: () => require('./Like').default,
  Ting: () => require('./Ting').default,
  Bell: () => require('./drawings/Bell').default,
  LogoWithTitle: () => require('./LogoWithTitle').default,
  // The section icons share one module and are picked by export name, not `default`. Whichever is
  // shown first loads them all, and later calls get the module from the cache.
  Home: () => require('./sectionIcons').Home,
  Cause: () => require('./sectionIcons').Cause,
  Countdown: () => require('./drawings/Countdown').default,
  Donations: () => require('./sectionIcons').Donations,
  Activity: () => require('./sectionIcons').Activity,
  FlashHighlight: () => require('./drawings/FlashHighlight').default,
  Offers: () => require('./sectionIcons').Offers,
  Stamp: () => require('./Stamp').default,
  StampCardDecoration: () => require('./drawings/StampCardDecoration').default,
  Rewards: () => require('./sectionIcons').Rewards,
  // Draws nothing unless `customProps` brings a `stampCardNumber` of 1, 2 or 3.
  StampCard: () => require('./StampCard').default,
  RewardStar: () => require('./drawings/RewardStar').default,
  Donation: () => require('./drawings/Donation').default,
  Calendar: () => require('./drawings/Calendar').default,
  Coffee: () => require('./drawings/Coffee').default,
  CoffeeAlt: () => require('./drawings/CoffeeAlt').default,
  Close: () => require('./drawings/Close').default,
  DonationRaised: () => require('./drawings/DonationRaised').default,
  DonationReminderDesktop: () => require('./drawings/DonationReminderDesktop').default,
  DonationReminderFavourite: () => require('./drawings/DonationReminderFavourite').default,
  DonationReminderShopping: () => require('./drawings/DonationReminderShopping').default,
  DonationReminderBell: () => require('./drawings/DonationReminderBell').default,
  DecoratedWatch: () => require('./drawings/DecoratedWatch').default,
  DecoratedHeart: () => require('./drawings/DecoratedHeart').default,
  DecoratedStar: () => require('./drawings/DecoratedStar').default,
  NotificationBell: () => require('./drawings/NotificationBell').default,
  DonationRaisedShadow: () => require('./drawings/DonationRaisedShadow').default,
  DecoratedBell: () => require('./drawings/DecoratedBell').default,
  StampPremium: () => require('./StampPremium').default,
  Premium: () => require('./drawings/Premium').default,
  PremiumMark: () => require('./drawings/PremiumMark').default,
  Watch: () => require('./drawings/Watch').default,
  StarsOverlay: () => require('./drawings/StarsOverlay').default,
  Favourite: () => require('./Favourite').default,
  SparkleBackground: () => require('./drawings/SparkleBackground').default,
  Sparkles: () => require('./drawings/Sparkles').default,
  Settings: () => require('./drawings/Settings').default,
  TextHighlight: () => require('./drawings/TextHighlight').default,
  TopOffersLabel: () => require('./drawings/TopOffersLabel').default,
  SemanticSuccess: () => require('./drawings/SemanticSuccess').default,
  SemanticError: () => require('./drawings/SemanticError').default,
  DecoratedStopwatch: () => require('./drawings/DecoratedStopwatch').default,
  DecoratedShopping: () => require('./drawings/DecoratedShopping').default,
  DecoratedPrizeDraw: () => require('./drawings/DecoratedPrizeDraw').default,
  DecoratedStampGift: () => require('./drawings/DecoratedStampGift').default,
  HumanFaceAndHand: () => require('./drawings/HumanFaceAndHand').default,
  Plane: () => require('./drawings/Plane').default,
  DecoratedFashion: () => require('./drawings/DecoratedFashion').default,
  DecoratedGroceries: () => require('./drawings/DecoratedGroceries').default,
  DecoratedTravel: () => require('./drawings/DecoratedTravel').default,
  Trash: () => require('./drawings/Trash').default,
  Info: () => require('./drawings/Info').default,
  Internet: () => require('./drawings/Internet').default,
  Visa: () => require('./drawings/Visa').default,
  Mastercard: () => require('./drawings/Mastercard').default,
  DecoratedSemanticSuccess: () => require('./drawings/DecoratedSemanticSuccess').default,
  DecoratedStreaks: () => require('./drawings/DecoratedStreaks').default,
  DecoratedCommunicationsAndReactions: () =>
    require('./drawings/DecoratedCommunicationsAndReactions').default,
  Streak: () => require('./drawings/Streak').default,
  SemanticInfo: () => require('./SemanticInfo').default,
  AutoPlay: () => require('./drawings/AutoPlay').default,
};

/**
 * A drawing that starts to read `CustomProps` must be added here, or it will never receive them.
 * The others hand what they get on to their canvas, where `completed` or `variant` would have no
 * meaning.
 */
const TAKES_CUSTOM_PROPS: readonly SvgType[] = [
  'LogoWithTitle',
  'Stamp',
  'StampCard',
  'StampPremium',
  'Favourite',
];

type Props = { type: SvgType; svgProps?: SvgProps; customProps?: CustomProps };

/** Draws the illustration of that name. A name from the content that the app lacks draws nothing. */
export function SVG({ type, svgProps, customProps }: Props) {
  // Only the table's own keys count: "constructor" would otherwise be found on the prototype and
  // called as if it loaded a drawing.
  if (!Object.hasOwn(drawings, type)) return null;
  // Modules are cached, so each render gets the same component for a name and React keeps it
  // mounted. The order of the spreads decides who wins: a `testID` in `customProps` replaces the
  // one in `svgProps`, even if its value is undefined. For names outside the list the second
  // spread is of `false`, which adds nothing.
  return createElement(drawings[type](), {
    ...svgProps,
    ...(TAKES_CUSTOM_PROPS.includes(type) && customProps),
  });
}
