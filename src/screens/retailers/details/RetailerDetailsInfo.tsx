/*
 * Shows a retailer's logo, name and donation with the buttons for its shop and the favourites, or
 * grey blocks in their places while it loads. The blocks take up the same height as the texts and
 * buttons they stand for, which the styles work out with within. What the buttons say and do is
 * decided by the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { Skeleton } from '@/components/loading/Skeleton';
import type { GlyphName } from '@/components/pictures/glyphMaps';
import type { ImageSource } from '@/components/pictures/Image';
import { LogoImage } from '@/components/pictures/LogoImage';
import { Text } from '@/components/texts/Text';
import type { CampaignDayEntry } from '@/core/store/slices/campaignSupport';
import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { EasterEgg } from '../eggHunt/EasterEgg';

/** The egg hunt, on the page of the day's retailer. */
export type EggProps = {
  /**
   * The picture needs both a valid campaign and its data; either one alone shows nothing.
   */
  campaignIsValid?: boolean;
  campaignData?: CampaignDayEntry;
  onCampaignImageClick?: () => void;
};

export type RetailerInfo = EggProps & {
  isLoading?: boolean;
  logoSource?: ImageSource;
  title?: string;
  subtitle?: string;
  /**
   * Required even while loading, when no button is drawn, so that the caller has settled on a text
   * before the retailer appears.
   */
  shopButtonText: string;
  shopButtonOnPress?: () => void;
  favouriteButtonText: string;
  favouriteButtonIcon: GlyphName<'zuny-icons'>;
  favouriteButtonOnPress?: () => void;
};

type RetailerDetailsInfoProps = RetailerInfo & {
  /**
   * Applies to the loaded logo only. The loading block has a fixed size of 160, equal to the
   * default.
   */
  imageSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The test ID doubles as the key, so it has to be unique among the blocks.
 */
const skeleton = (testID: string, style: ViewStyle) => (
  <LoadingContent key={testID} visible testID={testID} containerStyle={style} />
);

/** Who the retailer is, what it gives, and the ways to its shop and into the favourites. */
export function RetailerDetailsInfo({
  isLoading = false,
  logoSource,
  title,
  subtitle,
  shopButtonText,
  shopButtonOnPress,
  favouriteButtonText,
  favouriteButtonIcon,
  favouriteButtonOnPress,
  campaignIsValid = false,
  campaignData,
  onCampaignImageClick,
  imageSize = 160,
  containerStyle,
  testID = 'RetailerDetailsInfo',
}: RetailerDetailsInfoProps) {
  // Loading comes before everything else, so a title or logo already known is not shown yet. The
  // plain test ID belongs to this state, and the one ending in Container to the loaded one.
  if (isLoading) {
    return (
      <Skeleton testID={testID} style={[styles.column, containerStyle]}>
        {skeleton('LoadingImage', styles.loadingImage)}
        {skeleton('LoadingTitle', styles.loadingTitle)}
        {skeleton('LoadingSubtitle', styles.loadingSubtitle)}
        {skeleton('LoadingShopButton', styles.loadingShopButton)}
        {skeleton('LoadingFavouriteButton', styles.loadingFavouriteButton)}
      </Skeleton>
    );
  }
  // The name stays on one line and shrinks to fit if it is long, which keeps its height in step
  // with the single line that the loading block allows for.
  return (
    <View testID={`${testID}Container`} style={[styles.column, containerStyle]}>
      <View style={styles.pictures}>
        <LogoImage
          source={logoSource}
          width={imageSize}
          height={imageSize}
          type="brand"
          containerBackgroundColor={colors.white}
        />
        {campaignIsValid && campaignData && (
          <EasterEgg campaignData={campaignData} onPress={onCampaignImageClick} />
        )}
      </View>
      <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      <Button
        testID="ShopButton"
        type="primary"
        hugType="centered"
        text={shopButtonText}
        onPress={shopButtonOnPress}
        style={styles.shopButton}
      />
      <Button
        testID="FavouriteButton"
        type="secondary"
        hugType="centered"
        text={favouriteButtonText}
        icon={favouriteButtonIcon}
        iconSet="zuny-icons"
        iconSize={20}
        onPress={favouriteButtonOnPress}
        style={styles.favouriteButton}
      />
    </View>
  );
}

/**
 * The room a button takes in the loaded layout. It has to follow any change in the button's
 * height, or the page shifts when loading ends.
 */
const BUTTON_HEIGHT = 66;
/**
 * The const assertion keeps the width as the literal that the style type accepts, rather than a
 * general string.
 */
const block = { height: 60, borderRadius: borderRadius[4], width: '100%' } as const;

/** A block lower than what will stand there leaves the rest free, so that nothing jumps. */
const within = (space: number, height: number, blockHeight: number) => ({
  marginTop: space + (height - blockHeight) / 2,
  marginBottom: (height - blockHeight) / 2,
});

/**
 * In the title's block, 16 high in a room of 28, 6 goes above and 6 below, with the title's own
 * top margin added above. The subtitle's 8 in 24 leaves 8 on each side, and a button's 60 in 66
 * leaves 3. Changing a margin of the loaded elements means changing the first argument here as
 * well.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[16],
    textAlign: 'center',
  },
  subtitle: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400, textAlign: 'center' },
  shopButton: { marginTop: spacing[24] },
  favouriteButton: { marginTop: spacing[8] },

  loadingImage: { width: 160, height: 160, borderRadius: borderRadius[8] },
  loadingTitle: { width: 160, height: 16, ...within(spacing[16], 28, 16) },
  loadingSubtitle: { width: 120, height: 8, ...within(0, 24, 8) },
  loadingShopButton: { ...block, ...within(spacing[24], BUTTON_HEIGHT, block.height) },
  loadingFavouriteButton: { ...block, ...within(spacing[8], BUTTON_HEIGHT, block.height) },
});
