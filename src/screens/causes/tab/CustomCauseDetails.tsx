/*
 * Draws the Cause tab for a partner's own cause: a centred block with logo and figures above the
 * tabs. The page turns the record into texts and a picture, and the block merely lays them out.
 * While the record is missing the block shows a skeleton of the same logo size, but the tabs are
 * already there. Address and charity stay hidden by fixed values, so no toggles are read for them
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Image, type ImageSource } from '@/components/pictures/Image';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { LoadingText } from '@/components/loading/LoadingText';
import { Skeleton } from '@/components/loading/Skeleton';
import { CauseStrings, buildCauseAmount } from '@/strings/causes';
import { borderRadius, colors, spacing } from '@/theme';
import { GET_WHITELABEL_LOGO, GET_WHITELABEL_LOGO_DIMENSION } from '@/theme/assets';
import { fontFamilyStyles } from '@/theme/textStyles';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { CauseDetailsCarousel } from './CauseDetailsCarousel';
import type { CauseDetailsRecord } from './causeDetailsRecord';
import { ScrollingPage } from './ScrollingPage';

/**
 * The picture's size is asked for apart from the information, because the skeleton needs it before
 * there is anything to show.
 */
type CustomCauseInformationProps = {
  /** Missing while the cause loads. */
  causeInformation?: { image: ImageSource; amountRaised: string; supporters: string };
  /**
   * Width and height apply to the logo and to its loading shape alike; if they differed, the
   * figures below would jump when the cause arrives.
   */
  imageWidth: number;
  imageHeight: number;
  /**
   * Names the whole block for screen readers, in the loading state as well.
   */
  accessibilityLabel?: string;
  testID?: string;
};

/** What a partner's own cause has raised, under the partner's logo. */
export function CustomCauseInformation({
  causeInformation,
  imageWidth,
  imageHeight,
  accessibilityLabel,
  testID = 'CustomCauseInformation',
}: CustomCauseInformationProps) {
  // One object for both uses: spread into props for the picture, and given as a style to the
  // loading shape.
  const size = { width: imageWidth, height: imageHeight };
  return (
    <View testID={testID} aria-label={accessibilityLabel} style={styles.information}>
      {causeInformation ? (
        <>
          <Image source={causeInformation.image} {...size} />
          <CauseCardInformation
            size="xl"
            textAlign="center"
            fontFamily={fontFamilyStyles.fontLight}
            fontColor={colors.ink500}
            raisedInformation={causeInformation.amountRaised}
            supporterInformation={causeInformation.supporters}
            containerStyle={styles.wide}
          />
        </>
      ) : (
        <Skeleton style={[styles.information, styles.wide]}>
          <LoadingContent visible containerStyle={[size, styles.loadingLogo]} />
          <LoadingText type="header" alignment="center" containerStyle={styles.wide} />
        </Skeleton>
      )}
    </View>
  );
}

/** The Cause tab of a partner edition, for a member who supports the partner's own cause. */
export function CustomCauseDetails({ causeDetails }: { causeDetails?: CauseDetailsRecord }) {
  // On a wide screen the block is held in a column of 320, which the header centres; elsewhere it
  // takes the full width.
  const { isWide } = useLayout();
  // Does not depend on the record, so the room for the logo is right from the first drawing.
  const logo = GET_WHITELABEL_LOGO_DIMENSION();
  return (
    <ScrollingPage
      sections={[
        <View key="header" style={styles.header}>
          <View style={isWide ? styles.tabletColumn : styles.wide}>
            <CustomCauseInformation
              causeInformation={
                causeDetails && {
                  image: GET_WHITELABEL_LOGO(),
                  amountRaised: buildCauseAmount(causeDetails.amountRaised),
                  supporters: CauseStrings.headerSupporters(causeDetails.supporters),
                }
              }
              imageWidth={logo.width}
              imageHeight={logo.height}
            />
          </View>
        </View>,
        <CauseDetailsCarousel key="content" showCauseUrl={false} showCauseCharity={false} />,
      ]}
    />
  );
}

/**
 * The information style is used twice, on the outer view and on the skeleton inside it, so that
 * loading and loaded parts keep the same gap and centring.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', padding: spacing[40], backgroundColor: colors.canvas },
  tabletColumn: { width: 320 },
  information: { alignItems: 'center', gap: spacing[24] },
  wide: { width: '100%' },
  loadingLogo: { borderRadius: borderRadius[4] },
});
