/*
 * Shows the member's cards in a row that scrolls sideways, with a link below for adding another,
 * or a single box inviting them to add the first. It keeps no state: adding, deleting and asking
 * for information are all passed up to the caller. Both forms carry the same test id, so a test
 * finds the carousel with or without cards.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { SVG } from '@/components/illustrations';
import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { touchTarget } from '@/components/buttons/touchTarget';
import { PaymentCardStrings } from '@/strings/instore';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CARD_SIZE, PaymentCard, useCardWidth } from './PaymentCard';
import type { PaymentCardDetails } from './types';

/**
 * The information button exists in the empty form alone, so `onInfoPress` is not used once there
 * is a card.
 */
type PaymentCardCarouselProps = {
  cards: PaymentCardDetails[];
  onAddCardPress: () => void;
  onDeleteCardPress: (cardId: PaymentCardDetails['cardId']) => void;
  onInfoPress: () => void;
};

/**
 * A component of its own, because `useCardWidth` is a hook and may not be called conditionally
 * from the carousel. The box takes the width and least height of a card, so the page hardly moves
 * when the first card replaces it.
 */
const NoCards = ({
  onAddCardPress,
  onInfoPress,
}: Pick<PaymentCardCarouselProps, 'onAddCardPress' | 'onInfoPress'>) => (
  <View testID="PaymentCardCarousel" style={[styles.empty, { width: useCardWidth() }]}>
    <Pressable
      testID="PaymentCardCarousel-Info"
      role="button"
      aria-label={PaymentCardStrings.accessibility.information}
      onPress={onInfoPress}
      activeOpacity={0.5}
      style={[styles.info, touchTarget(24)]}
    >
      <SVG type="Info" />
    </Pressable>
    <View style={styles.message}>
      <Text style={[globalStyles.tinyMediumFont, styles.centred]}>
        {PaymentCardStrings.noCardsTitle}
      </Text>
      <Text style={[globalStyles.preminiRegularFont, styles.centred]}>
        {PaymentCardStrings.noCardsDescription}
      </Text>
    </View>
    <Button
      testID="PaymentCardCarousel-AddButton"
      text={PaymentCardStrings.addCardButtonLabel}
      onPress={onAddCardPress}
      boxHeight={56}
      style={styles.add}
    />
  </View>
);

/** The member's payment cards side by side, or the invitation to add the first one. */
export function PaymentCardCarousel({
  cards,
  onAddCardPress,
  onDeleteCardPress,
  onInfoPress,
}: PaymentCardCarouselProps) {
  // Must stay above the early return: the number of cards can go from none to some between
  // renders, and hooks have to run in the same order each time.
  const { pageMargin } = useLayout();
  if (cards.length === 0) return <NoCards {...{ onAddCardPress, onInfoPress }} />;
  return (
    <View testID="PaymentCardCarousel">
      <FlatList
        horizontal
        data={cards}
        keyExtractor={({ cardId }) => String(cardId)}
        renderItem={({ item }) => <PaymentCard {...item} onDelete={onDeleteCardPress} />}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.cards, { paddingHorizontal: pageMargin }]}
      />
      <Link
        testID="PaymentCardCarousel-AddLink"
        text={PaymentCardStrings.addCardLinkLabel}
        textStyle={globalStyles.colorSemanticInformation}
        onPress={onAddCardPress}
        containerStyle={styles.addLink}
      />
    </View>
  );
}

/**
 * Growing to the full width lets `justifyContent` centre a single card in a wide window, while a
 * longer row simply scrolls. The information button lies over the message, which comes later in
 * the tree and fills the box; its `zIndex` keeps it on top and within reach of a press.
 */
const styles = StyleSheet.create({
  cards: { flexGrow: 1, justifyContent: 'center', gap: spacing[12] },
  addLink: { alignSelf: 'center', marginTop: spacing[24] },
  empty: {
    // Large fonts need more.
    minHeight: CARD_SIZE.height,
    alignSelf: 'center',
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
    backgroundColor: colors.white,
  },
  info: { position: 'absolute', top: spacing[12], right: spacing[12], zIndex: 1 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  centred: { color: colors.ink500, textAlign: 'center' },
  add: { width: '100%' },
});
