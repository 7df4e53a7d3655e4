/*
 * Covers the screen with a retailer's offer: a picture, a logo, texts, perhaps a voucher code, and
 * a button that leads to the offer. Each way out ends in `onClose`, but they differ before that.
 * The close control and the back button report a dismissal and expire the content. The button
 * reports a tap, expires the content and opens its destination; a link in the description does the
 * same without the report. A failure to draw is reported as an error and expires nothing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { ContentContainer } from '@/components/cards/ContentContainer';
import { OfferDetails } from '@/components/cards/OfferDetails';
import { useLayout } from '@/components/layout/useLayout';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { DismissibleSnackbar } from '@/components/messages/DismissibleSnackbar';
import { FullScreenModal } from '@/components/overlays/FullScreenModal';
import { PortalHost } from '@/components/overlays/Portal';
import { LogoImage } from '@/components/pictures/LogoImage';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { reportFailure } from '@/core/analytics/reportFailure';
import { expireInterstitial, type InterstitialContent } from '@/core/home/interstitial';
import { processDestinationUrl } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { SnackbarStrings } from '@/strings/shared';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type InterstitialProps = {
  content: InterstitialContent;
  /**
   * Each change to true reports an impression.
   */
  visible: boolean;
  /** By its button, too. The interstitial then stays away for a fortnight. */
  onClose: () => void;
  /**
   * Goes into the tracked address of whatever is opened from here.
   */
  userId?: number;
  testID?: string;
};

/**
 * The title is sent as `campaignId`, so an edited title changes the id that later events carry.
 */
const track = (event: EventName, { contentReference, uid, title }: InterstitialContent) =>
  Analytics.tenancyInterstitial(event, {
    campaignReference: contentReference,
    campaignUid: uid,
    campaignId: title,
  });

/** Where things stand by the width of the window; `isBeside` puts the picture beside the words. */
function useArrangement() {
  const { width, breakpoint, isWide, byWidth } = useLayout();
  const isBeside = byWidth(false, false, true);
  // From 480 points on the words stand centred in a column, unless the picture is beside them. A
  // window 600 wide without `isBeside` thus gets a picture 480 high, one 400 wide gets 320.
  const isCentred = width >= 480 && !isBeside;
  const pictureHeight = isCentred ? 480 : 320;
  return { breakpoint, isWide, isBeside, isCentred, pictureHeight, logoSize: isBeside ? 120 : 96 };
}

/** The offer of a retailer, which covers the whole screen until it is closed. */
export function Interstitial({
  content,
  visible,
  onClose,
  userId,
  testID = 'InterstitialModal',
}: InterstitialProps) {
  const { top } = useSafeAreaInsets();
  const look = useArrangement();
  const { isBeside, isCentred, isWide, logoSize } = look;
  // True while the toast is up; copying again in that time changes nothing here.
  const [hasCopied, setHasCopied] = useState(false);
  const { heading, subtitle, description, logoUrl, voucherCode, offerExpiry } = content;
  // Both are undefined without a call to action. The button hangs on the link's title alone, so an
  // `appLink` without one draws no button.
  const { appLink, link } = content.callToAction ?? {};

  // An effect event sees the newest `content` without making the effect depend on it. New content
  // in an open window is therefore not counted as another impression.
  const reportDisplay = useEffectEvent(() => track('tenancyInterstitialImpression', content));
  useEffect(() => {
    if (visible) reportDisplay();
  }, [visible]);

  // Shared by dismissing and opening. `giveUp` goes round it on purpose of its own: it must not
  // expire the content.
  const close = () => {
    expireInterstitial(content.reference);
    onClose();
  };
  const dismiss = () => {
    track('tenancyInterstitialDismiss', content);
    close();
  };
  // Without a destination, or with an empty one, the window closes and nothing opens.
  const open = (destination?: string) => {
    // First: the destination is to open above home, not below this window.
    close();
    if (destination) processDestinationUrl(buildTrackedUrl(destination, userId));
  };
  const follow = () => {
    track('tappedTenancyInterstitial', content);
    // With `||`, an empty `appLink` also falls back to the web link.
    open(appLink || link?.href);
  };
  // Runs when something inside `ErrorHandler` throws while it is drawn. The content is not
  // expired, so a failed drawing does not count as the member's having closed the offer.
  const giveUp = (error: unknown) => {
    reportFailure('The interstitial cannot be drawn', error, { reference: content.reference });
    onClose();
  };

  const centred = isCentred && styles.centredText;
  // Only elements are made here. Their components render later, inside `ErrorHandler`, so an error
  // thrown by the description's HTML is caught there, while one thrown in this function's own body
  // is not. In a narrow window the logo is pulled up by half its size: 96 gives a margin of -48,
  // so its upper half reaches above the words.
  const words = (
    <View style={[styles.content, isBeside && styles.contentBeside, isCentred && styles.column]}>
      {logoUrl ? (
        <LogoImage
          type="brand"
          source={{ uri: logoUrl }}
          width={logoSize}
          height={logoSize}
          showBorder
          containerBackgroundColor={colors.white}
          containerStyle={[
            isCentred && styles.centred,
            !isBeside && (isWide ? styles.logoBelow : { marginTop: -logoSize / 2 }),
          ]}
        />
      ) : null}
      <View style={styles.texts}>
        {/* The toast belongs into this window, which covers the app's, and leaves the button free. */}
        <PortalHost>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.textsContent}
          >
            <Text role="heading" style={[styles.heading, centred]}>
              {heading}
            </Text>
            {subtitle ? (
              <Text testID="InterstitialSubheading" style={[styles.subtitle, centred]}>
                {subtitle}
              </Text>
            ) : null}
            <Html
              html={description ?? ''}
              fontStyle={isCentred ? styles.centredText : undefined}
              onLinkPress={(_, href) => open(href)}
            />
            {voucherCode ? (
              <OfferDetails
                code={voucherCode}
                expiry={offerExpiry}
                onCopyPress={() => setHasCopied(true)}
              />
            ) : null}
          </ScrollView>
          {hasCopied && (
            <DismissibleSnackbar
              text={SnackbarStrings.textCopied}
              onDismiss={() => setHasCopied(false)}
            />
          )}
        </PortalHost>
      </View>
      {link?.title ? (
        <Button
          hugType={isBeside ? 'mini' : 'centered'}
          text={link.title}
          onPress={follow}
          style={isBeside && styles.buttonBeside}
        />
      ) : null}
    </View>
  );

  // The back button and the close control share `dismiss`, so both are reported alike. The heights
  // are given for the current breakpoint alone and change with it; the gradient takes 30 per cent
  // of the picture, 144 points of 480 or 96 of 320.
  return (
    <FullScreenModal
      testID={testID}
      visible={visible}
      accessibilityLabel={heading}
      onBackPress={dismiss}
    >
      {/* Else what an editor got wrong would cost the whole home screen. */}
      <ErrorHandler subject={content} onError={giveUp}>
        <ContentContainer
          imageSource={{ uri: content.image?.file?.url }}
          isLandscape={isBeside}
          breakpoint={look.breakpoint}
          imageGivesWay
          imageHeightConfig={{ [look.breakpoint]: look.pictureHeight }}
          gradientHeightConfig={{ [look.breakpoint]: Math.round(look.pictureHeight * 0.3) }}
          showShadow
          showCurveLine
          content={words}
          onClosePress={dismiss}
          closeButtonStyle={[{ top }, isBeside && styles.closeBeside]}
        />
      </ErrorHandler>
    </FullScreenModal>
  );
}

/**
 * `content` and `texts` may shrink, so that long texts scroll in the room that is left instead of
 * pushing the button out of the window. `closeBeside` clears `right`, so that `left` alone places
 * the close control.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    flexShrink: 1,
    width: '100%',
    gap: spacing[16],
    padding: spacing[16],
    paddingTop: 0,
  },
  contentBeside: { justifyContent: 'center', padding: spacing[40] },
  column: { maxWidth: 480 },
  centred: { alignSelf: 'center' },
  centredText: { textAlign: 'center' },
  logoBelow: { marginTop: spacing[48] },
  texts: { flexShrink: 1, overflow: 'hidden' },
  textsContent: { gap: spacing[8], paddingTop: spacing[8] },
  heading: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500 },
  subtitle: { ...globalStyles.baseRegularFont, ...globalStyles.colorInk500 },
  buttonBeside: { alignSelf: 'flex-start' },
  closeBeside: { left: 0, right: undefined },
});
