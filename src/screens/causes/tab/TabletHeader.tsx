/*
 * Draws a wide header with the cause's texts on the left and its logo on the right, over a
 * texture. Until both the record and the invite text are there, a loading form takes its place.
 * The two forms share side margins and vertical padding, so that the content starts at the same
 * height in each.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Breakpoint } from '@/components/layout/Breakpoint';
import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { buildCauseAmount, CauseStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LoadingCauseInformation } from '../pieces/LoadingCauseInformation';
import { Location } from '../pieces/Location';
import type { CauseDetailsRecord } from './causeDetailsRecord';
import { InviteButton } from './InviteButton';
import { WaveTexture } from './WaveTexture';

type TabletHeaderProps = {
  /**
   * Missing while the cause loads; the loading form stays until it arrives.
   */
  causeDetails?: CauseDetailsRecord;
  /** Missing while it loads. */
  inviteText?: string;
  /** Of the block of texts. */
  onLayout: (event: LayoutChangeEvent) => void;
};

/** The top of the Cause tab on a tablet. */
export function TabletHeader({ causeDetails, inviteText, onLayout }: TabletHeaderProps) {
  const { breakpoint, pageMargin } = useLayout();
  const sides = { paddingHorizontal: pageMargin };
  // Compared with undefined on purpose: an empty text counts as loaded and does not keep the
  // loading form on view. In this branch the block of texts does not exist, so onLayout is first
  // called after loading.
  if (!causeDetails || inviteText === undefined) {
    return (
      <View style={[styles.loading, sides]}>
        <LoadingCauseInformation imageAlign="right" imageSize="M" />
      </View>
    );
  }
  const { name, location, amountRaised, supporters, logoUrl } = causeDetails;
  // Only this one breakpoint gets the logo of 320; every other width gets 160.
  const logoSide = breakpoint === Breakpoint.Breakpoint1366 ? 320 : 160;
  // The texture comes first, so that texts and logo are painted over it.
  return (
    <View style={[styles.header, sides]}>
      <WaveTexture />
      <View testID="InfoContainer" onLayout={onLayout} style={styles.info}>
        <Text role="heading" style={[globalStyles.zuny2xlLightFont, globalStyles.colorInk500]}>
          {name}
        </Text>
        <Location text={location} />
        <View>
          <Text style={[globalStyles.zunyxlLightFont, globalStyles.colorInk500]}>
            {buildCauseAmount(amountRaised)}
          </Text>
          <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk500]}>
            {CauseStrings.headerSupporters(supporters)}
          </Text>
        </View>
        <InviteButton text={inviteText} />
      </View>
      <Image
        source={logoUrl}
        width={logoSide}
        height={logoSide}
        containerBackgroundColor={colors.white}
        placeHolderImageIcon="cause"
      />
    </View>
  );
}

/**
 * The texts keep to 60% of the inner width, so of 1000 they take 600 and leave 400 for the logo.
 * The overflow rule cuts off whatever of the texture reaches beyond the header.
 */
const styles = StyleSheet.create({
  loading: { paddingVertical: spacing[80], backgroundColor: colors.secondaryCanvas },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing[80],
    overflow: 'hidden',
    backgroundColor: colors.secondary,
  },
  info: { width: '60%', gap: spacing[16] },
});
