import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/buttons/BackButton';
import type { ModularPageSettings } from '@/core/api/ContentCacheClient';
import { contentColour } from '@/core/content/colours';
import { Picture } from '@/platform/picture';
import { colors, spacing } from '@/theme';

/** What most pages keep free at their sides. */
export const frameMargin = (isTablet: boolean) => (isTablet ? spacing[24] : spacing[16]);

type ModularPageProps = {
  /** With the picture for this device as an address. */
  page?: ModularPageSettings | null;
  isTablet?: boolean;
  /** What the page keeps free at its sides. */
  margin?: number;
  onPressDismiss: () => void;
  children?: ReactNode;
};

/** The frame around the blocks of a content page: its background, and the way back. */
export function ModularPage({
  page,
  isTablet = false,
  margin = frameMargin(isTablet),
  onPressDismiss,
  children,
}: ModularPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { backgroundImagePhone, backgroundImageTablet } = page ?? {};
  const own = isTablet ? backgroundImageTablet : backgroundImagePhone;
  // One picture alone would be missing on the other devices: the colour then serves all.
  const hasPicture = typeof own === 'string' && backgroundImagePhone && backgroundImageTablet;

  return (
    <View style={styles.page}>
      {hasPicture && (
        <Picture
          testID="modularCampaignBackgroundImage"
          source={{ uri: own }}
          accessible={false}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View
        testID="modularCampaignContainer"
        style={[
          styles.page,
          {
            paddingTop: top,
            paddingBottom: bottom,
            paddingHorizontal: margin,
            backgroundColor: hasPicture
              ? 'transparent'
              : (contentColour(page?.backgroundColour) ?? colors.white),
          },
        ]}
      >
        <BackButton
          testID="modularCampaignClose"
          showLabel
          color={contentColour(page?.closeIconColour)}
          onPress={onPressDismiss}
          style={styles.back}
        />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { alignSelf: 'flex-start', paddingVertical: spacing[16] },
});
