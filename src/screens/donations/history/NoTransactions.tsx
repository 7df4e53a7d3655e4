/*
 * Fills the place of the list with a centred picture, a heading, a text and a button, followed by
 * a link when a handler for it is given. It keeps no state and leaves both actions to its parent.
 * The picture's 48 unit view box is drawn at 64, so it is scaled up by a third.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SVG, SvgType } from '@/components/illustrations';
import { Text } from '@/components/texts/Text';
import { DonationStrings } from '@/strings/donations';
import { RetailerStrings } from '@/strings/retailers';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * Leaving out the second handler removes the claim link altogether, rather than showing one that
 * does nothing.
 */
type NoTransactionsProps = { onPress: () => void; onPressClaimLink?: () => void };

/** Stands in place of a list of donations that is empty. */
export const NoTransactions = ({ onPress, onPressClaimLink }: NoTransactionsProps) => (
  <View style={styles.view}>
    <SVG
      type={SvgType.DonationRaisedShadow}
      svgProps={{ width: 64, height: 64, viewBox: '0 0 48 48' }}
    />
    <Text role="heading" style={styles.heading}>
      {DonationStrings.haventRaisedHeader}
    </Text>
    <Text style={styles.text}>{DonationStrings.haventRaisedBodyText}</Text>
    <Button text={RetailerStrings.startShoppingBtn} hugType="mini" onPress={onPress} />
    {onPressClaimLink && (
      <Link
        text={DonationStrings.noDonatonLink}
        iconName="arrow-right"
        onPress={onPressClaimLink}
        containerStyle={styles.link}
        textStyle={styles.linkText}
      />
    )}
  </View>
);

/**
 * The view grows to fill its parent, which must have height to spare for the centring to show.
 * Heading and text stop at 320 wide, so their lines stay short on a tablet.
 */
const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing[16],
    backgroundColor: colors.monoCanvas,
  },
  heading: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    maxWidth: 320,
    marginTop: spacing[16],
    marginBottom: spacing[4],
    textAlign: 'center',
  },
  text: {
    ...globalStyles.tinyLightFont,
    ...globalStyles.colorInk500,
    maxWidth: 320,
    marginBottom: spacing[32],
    textAlign: 'center',
  },
  link: { marginTop: spacing[24] },
  // On a small phone it takes two lines.
  linkText: { textAlign: 'center' },
});
