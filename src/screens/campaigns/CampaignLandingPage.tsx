/*
 * Shows the campaign that the store holds and reports when it is seen and when its button is
 * tapped. The outer component picks the campaign, and the inner one measures, draws and tracks it.
 * The button hands the campaign's destination to the link handling, which decides where it leads.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { useLayout } from '@/components/layout/useLayout';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { useMeasuredFoot } from '@/components/messages/messagePlace';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { processDestinationUrl } from '@/core/links/destination';
import { useAppSelector } from '@/core/store';
import type { CampaignContent } from '@/core/store/slices/campaignContent';
import { CachedImage } from '@/screens/content';
import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * Width divided by height, so the picture is a little wider than tall.
 */
const PICTURE_RATIO = 1.19;

/** The campaign that was loaded last: a picture, its texts, and a button that leads on. */
export function CampaignLandingPage() {
  const campaign = useAppSelector((state) => state.campaignContent.content);
  // The key mounts a new page for another campaign, so no state of the previous one is carried
  // over. Without content nothing is drawn.
  return campaign && <Campaign key={campaign.contentId} campaign={campaign} />;
}

function Campaign({ campaign }: { campaign: CampaignContent }) {
  const { width, isTabletDevice, isWide, isLandscape, columnMargin } = useLayout();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = spacing[32] + bottom;
  // The same padding goes to the content below, so change both together.
  const onFootLayout = useMeasuredFoot(paddingBottom);
  const { contentReference, contentId, destination } = campaign;
  const { heading, subheading, description, ctaButtonTitle } = campaign;

  // Depends on the two values and not on the object, so a campaign loaded again with the same ones
  // is not counted twice.
  useEffect(() => {
    Analytics.campaign('campaignImpression', { contentReference, contentId });
  }, [contentReference, contentId]);

  // The tap is recorded first, before the member is led away.
  const follow = () => {
    Analytics.campaign('campaignCallToActionTapped', { destination, contentReference, contentId });
    processDestinationUrl(destination);
  };

  const hasRoom = isTabletDevice && isWide;
  // In landscape a tablet with room gets half the width less one margin: 1024 with margins of 32
  // gives 480. In portrait it gives up four margins, so 800 leaves 672. Elsewhere two go: 390 with
  // margins of 16 leaves 358, and a height of 301.
  const pictureWidth =
    hasRoom && isLandscape ? width / 2 - columnMargin : width - (hasRoom ? 4 : 2) * columnMargin;
  // Subheading and description are left out only when null or undefined, but an empty button title
  // also removes the button.
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingHorizontal: columnMargin, paddingBottom }]}
    >
      {/* What an editor got wrong costs its part alone. */}
      <ErrorHandler subject={heading}>
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
      </ErrorHandler>
      <CachedImage
        source={{ uri: campaign.image }}
        resizeMode="cover"
        style={[
          styles.picture,
          { width: pictureWidth, height: Math.round(pictureWidth / PICTURE_RATIO) },
        ]}
      />
      {subheading != null && (
        <ErrorHandler subject={subheading}>
          <Text style={styles.subheading}>{subheading}</Text>
        </ErrorHandler>
      )}
      {description != null && (
        <ErrorHandler subject={description}>
          <Text style={styles.description}>{description}</Text>
        </ErrorHandler>
      )}
      {ctaButtonTitle ? (
        <ErrorHandler subject={ctaButtonTitle}>
          <View onLayout={onFootLayout} style={styles.foot}>
            <Button
              testID="campaignLandingButton"
              hugType="centered"
              text={ctaButtonTitle}
              onPress={follow}
            />
          </View>
        </ErrorHandler>
      ) : null}
    </ScrollView>
  );
}

/**
 * `flexGrow` on the content and the automatic margin on `foot` keep the button at the bottom of a
 * short page; on a long one it follows the text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing[24],
    paddingTop: spacing[8],
  },
  heading: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  picture: { borderRadius: borderRadius[8] },
  subheading: {
    ...globalStyles.baseSemiBoldFont,
    ...globalStyles.colorInk500,
    textAlign: 'center',
  },
  description: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk400,
    maxWidth: 480,
    textAlign: 'center',
  },
  foot: { width: '100%', maxWidth: 480, marginTop: 'auto' },
});
