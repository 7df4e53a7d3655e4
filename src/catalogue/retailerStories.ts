/*
 * Holds shared rows and sample props for a retailer's page. The samples are built once, at load,
 * and sampleRetailer extends sampleShop, so a change to the shop's values reaches both.
 */
import { fn, other } from './controls';
import { logoUrl } from './sampleData';

/** What the stories of a retailer's page share. */

export const logoSource = other('logoSource', "{ uri: '' }", 'Image uri of the retailer', {
  required: true,
});

/**
 * The two rows made here differ in property and button name alone; both carry the action name
 * onPress.
 */
const pressRow = <P extends string>(property: P, button: string) =>
  fn(property, `Used to determine the onPress action for the ${button} button`, {
    required: true,
    defaultValue: 'null',
    action: 'onPress',
  });
export const shopButtonOnPress = pressRow('shopButtonOnPress', 'shop');
export const favouriteButtonOnPress = pressRow('favouriteButtonOnPress', 'favourite');

export const headerTranslation = other(
  'headerTranslation',
  'Animated.Value',
  'Animated value used to move the header on scroll',
);

export const sampleShop = {
  logoSource: { uri: logoUrl() },
  shopButtonText: 'Shop Now',
  shopButtonOnPress: () => {},
};

export const sampleRetailer = {
  ...sampleShop,
  title: 'Tesco Groceries',
  subtitle: 'up to 7.5% donation',
  favouriteButtonText: 'Add to favourites',
  favouriteButtonOnPress: () => {},
};
