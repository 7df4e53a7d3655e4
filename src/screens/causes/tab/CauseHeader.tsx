/*
 * Draws the phone header of a cause, and a loading form of it built on the same styles and the
 * same name element, so that the page hardly moves when the record arrives. Picture and figures
 * share a row that may wrap, with name, location and invite button below. The texts arrive ready
 * to read; nothing is formatted here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { LoadingLogo } from '@/components/loading/LoadingLogo';
import { LoadingText } from '@/components/loading/LoadingText';
import { Skeleton } from '@/components/loading/Skeleton';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { useAppSelector } from '@/core/store';
import { borderRadius, colors, lineHeight, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { Location } from '../pieces/Location';
import { InviteButton, LoadingInviteButton } from './InviteButton';
import type { CausePageProps } from './types';

type CauseHeaderProps = {
  name: string;
  imageUrl?: { uri: string };
  location?: string;
  /** Both as they are to be read. */
  amountRaised: string;
  supporters: string;
  /**
   * Handed on as it is. InviteButton deals with loading and failure itself, so the header need not
   * wait for the invitation.
   */
  invitation: CausePageProps['invitation'];
  /**
   * Applied after the header's own style, so a value given here wins.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Where the figures would get less, they go below the picture. */
const SUM_WIDTH = 128;

/** The top of the Cause tab on a phone. */
export function CauseHeader({
  name,
  imageUrl,
  location,
  amountRaised,
  supporters,
  invitation,
  containerStyle,
}: CauseHeaderProps) {
  // The least width of the figures grows with the member's font size: at a scale of 1.5 it is 128
  // * 1.5 = 192. If less than that is left beside the picture of 80 and the gap, the row wraps and
  // the figures go below.
  const { fontScale } = useLayout();
  return (
    <View style={[styles.header, containerStyle]}>
      <View style={styles.figures}>
        <Image
          source={imageUrl}
          width={80}
          height={80}
          containerBackgroundColor={colors.white}
          placeHolderImageIcon="cause"
        />
        <CauseCardInformation
          size="large"
          raisedInformation={amountRaised}
          supporterInformation={supporters}
          fontFamily={fontFamilyStyles.fontLight}
          fontColor={colors.ink500}
          containerStyle={[styles.figureTexts, { minWidth: SUM_WIDTH * fontScale }]}
        />
      </View>
      <View style={styles.names}>
        <Name>{name}</Name>
        <Location text={location} />
      </View>
      <InviteButton invitation={invitation} />
    </View>
  );
}

/**
 * Shared by the header and its loading form, so that a long name breaks the same way in both. It
 * may take three lines, and the font shrinks before text is cut off.
 */
const Name = ({ children }: { children: string }) => (
  <Text role="heading" numberOfLines={3} adjustsFontSizeToFit style={styles.name}>
    {children}
  </Text>
);

/** As high as the header that it stands for. The name of the member's cause is known before the rest. */
export function LoadingCauseHeader({ containerStyle }: Pick<CauseHeaderProps, 'containerStyle'>) {
  const name = useAppSelector((state) => state.appState.cause.name);
  return (
    <Skeleton testID="LoadingCauseHeader" style={[styles.header, containerStyle]}>
      <View style={styles.figures}>
        <LoadingLogo size="S" />
        <LoadingText type="top" containerStyle={styles.loadingFigures} />
      </View>
      <View style={styles.names}>
        <Name>{name}</Name>
        <LoadingContent visible duration={1500} containerStyle={styles.loadingLocation} />
      </View>
      <LoadingInviteButton />
    </Skeleton>
  );
}

/**
 * The figures need flexWrap together with flex: 1 and their minWidth: flex lets them fill the rest
 * of the row, while minWidth decides when that rest is too small.
 */
const styles = StyleSheet.create({
  header: { gap: spacing[24], paddingHorizontal: spacing[16] },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing[16] },
  figureTexts: { flex: 1 },
  names: { gap: spacing[8] },
  name: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  loadingFigures: { flex: 1 },
  loadingLocation: { width: 143, height: lineHeight.zunyMini, borderRadius: borderRadius[2] },
});
