/*
 * Shows the picture of one campaign as a tappable banner and reports an impression of it to
 * analytics. The same computed size goes to the card and to the picture, so the two have to change
 * together.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import type { TenancyBannerCampaign } from '@/core/home/homeContent';
import type { DeviceSettings } from '@/core/config/device';
import { borderRadius } from '@/theme';

import { BannerCard } from './BannerCard';
import { CachedImage } from './CachedImage';

type TenancyBannerProps = {
  backgroundImage?: string | null;
  onPress: () => void;
  platform: Pick<DeviceSettings, 'width'>;
  isTabletImage: boolean;
  isPortraitImage: boolean;
  bannerMetrics: Pick<TenancyBannerCampaign, 'campaignReference' | 'campaignUid' | 'campaignId'>;
  accessibilityLabel: string;
};

/** The picture of a campaign. */
export function TenancyBanner({
  backgroundImage,
  onPress,
  platform,
  bannerMetrics: { campaignReference, campaignUid, campaignId },
  accessibilityLabel,
}: TenancyBannerProps) {
  const { pageMargin } = useLayout();
  // Only the margin comes from the layout; the width is the one that the caller passes. A width of
  // 375 with margins of 16 gives 343 by 125.
  const size = { width: platform.width - 2 * pageMargin, height: Math.round(platform.width / 3) };

  // Sent after the first drawing, and again only when one of the three identifiers changes. They
  // are compared one by one, so a new bannerMetrics object with equal values sends nothing.
  useEffect(() => {
    Analytics.homepage('tenancyBannerImpression', {
      campaignReference,
      campaignUid,
      campaignId,
    });
  }, [campaignReference, campaignUid, campaignId]);

  return (
    <BannerCard
      {...size}
      testID="tenancyBannerCard"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
    >
      {backgroundImage === '' ? null : (
        <CachedImage source={{ uri: backgroundImage }} style={[styles.picture, size]} />
      )}
    </BannerCard>
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: borderRadius[4] } });
