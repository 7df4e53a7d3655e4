/*
 * Draws the part of the rewards page about the prizes, in two forms that its parent chooses
 * between. With cards to show, a heading stands over a carousel of them and a button opens the
 * page of winners. Without any, a stopwatch and one line of text take that place. Neither form
 * holds state or loads anything: texts, cards and the choice of phone or tablet layout all come in
 * as props.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { PromoCard } from '@/components/cards/PromoCard';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { SVG, SvgType } from '@/components/illustrations';
import { MediaComponent } from '@/components/pictures/MediaComponent';
import { Text } from '@/components/texts/Text';
import { AppConfig } from '@/core/config/AppConfig';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { PrizeDrawCard, PrizeDrawInfo } from './programme';

const openWinners = () => openAuthenticatedUrl(AppConfig.stampCardWinnersUrl);

/**
 * Gets one card spread into its props by the carousel below. A card without a picture address is
 * drawn without a picture.
 */
const Prize = ({ title, subtitle, imageUrl }: PrizeDrawCard) => (
  <PromoCard
    title={title}
    paragraph={subtitle}
    renderMediaComponent={() =>
      imageUrl && <MediaComponent mediaType="image" image={{ phone: { url: imageUrl } }} />
    }
  />
);

type RewardWinnersPanelProps = {
  /**
   * An empty paragraphText leaves out its whole element, so no gap remains under the title. Card
   * ids may repeat, because the key adds the position: two cards with id 7 become 7-0 and 7-1.
   */
  prizeDrawInfo: PrizeDrawInfo;
  /**
   * Applies to the texts in both layouts, but to the carousel only on phones. The tablet row
   * brings its own padding.
   */
  paddingHorizontal: number;
  /**
   * Switches the carousel from pages with dots to one centred row. The bar is then replaced by an
   * empty view, and prizes and button get fixed widths.
   */
  isTablet: boolean;
};

/** What there is to win, and who won last month. */
export const RewardWinnersPanel = ({
  prizeDrawInfo: { title, paragraphText, cards },
  paddingHorizontal,
  isTablet,
}: RewardWinnersPanelProps) => (
  <View testID="RewardWinnersPannel" style={styles.winners}>
    <View style={[styles.texts, { paddingHorizontal }]}>
      <Text role="heading" style={[globalStyles.baseMediumFont, styles.text]}>
        {title}
      </Text>
      {paragraphText !== '' && (
        <Text style={[globalStyles.miniRegularFont, styles.text]}>{paragraphText}</Text>
      )}
    </View>
    <PaginatedCarousel
      data={cards}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      bounces={false}
      isPaginated={!isTablet}
      scrollableListStyle={styles.list}
      contentContainerStyle={isTablet ? styles.row : { paddingHorizontal }}
      sliderContainerStyle={!isTablet && styles.dots}
      sliderActiveColor={colors.ink500}
      sliderInactiveColor={colors.ink100}
      // Side by side, all are in view.
      renderBar={isTablet ? () => <View /> : undefined}
      renderItem={({ item }) => (
        <View style={isTablet ? styles.tabletPrize : styles.prize}>
          <Prize {...item} />
        </View>
      )}
    />
    <Button
      type="secondary"
      hugType="mini"
      text={strings.lastMonthBtnText}
      onPress={openWinners}
      style={isTablet ? styles.tabletButton : styles.button}
    />
  </View>
);

/** Stands in its place while nothing is known of the prizes. */
export const RewardEmptyWinnersPanel = ({
  title,
  isTablet,
}: {
  /**
   * The parent passes the subtitle of the prize draw, the same text that it shows in the strip at
   * the top.
   */
  title: string;
  /**
   * Changes only the size of the letters here.
   */
  isTablet: boolean;
}) => (
  <View testID="RewardEmptyWinnersPannel" style={styles.empty}>
    <SVG
      type={SvgType.DecoratedStopwatch}
      svgProps={{ width: 56, height: 56, viewBox: '0 0 40 40' }}
    />
    <Text
      style={[isTablet ? globalStyles.baseRegularFont : globalStyles.tinyRegularFont, styles.text]}
    >
      {title}
    </Text>
  </View>
);

/**
 * On a tablet, three prizes take 3 × 224 = 672 points, and with two gaps of 24 and the padding of
 * 24 at both ends the row needs 768. The list does not grow, so the button stays right below it.
 */
const styles = StyleSheet.create({
  winners: { gap: spacing[24], paddingVertical: spacing[24], backgroundColor: colors.white },
  texts: { gap: spacing[8] },
  text: { color: colors.ink500, textAlign: 'center' },
  list: { flexGrow: 0 },
  row: { justifyContent: 'center', gap: spacing[24], paddingHorizontal: spacing[24] },
  dots: { paddingTop: spacing[24] },
  prize: { flexGrow: 1 },
  tabletPrize: { width: 224 },
  button: { alignSelf: 'stretch', marginHorizontal: spacing[16] },
  tabletButton: { width: 440 },
  empty: {
    alignItems: 'center',
    gap: spacing[16],
    padding: spacing[40],
    borderTopWidth: borderWidth[1],
    borderTopColor: colors.ink100,
    backgroundColor: colors.monoCanvas,
  },
});
