/*
 * Shows a member the texts of an invitation and offers the link in three ways: as a QR code, as a
 * row that copies it and as a button that opens the share tray. ReferralScreen loads the texts
 * through useReferralDetails and passes them by way of Loaded to Invitation, which so works with a
 * complete set of strings. The links do not come with those texts: Invitation builds them from the
 * user and the cause in the store, with a different content type for each use. Going back,
 * copying, sharing and opening the terms all report to Analytics first and act afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { centredColumn } from '@/components/layout/centredColumn';
import { DismissibleSnackbar } from '@/components/messages/DismissibleSnackbar';
import { Divider } from '@/components/lists/Divider';
import { ifLoaded, Loaded } from '@/components/loading/Loaded';
import { HeadedPage } from '@/components/headers/HeadedPage';
import { Html } from '@/components/texts/Html';
import { Icon } from '@/components/pictures/Icon';
import { Link } from '@/components/buttons/Link';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { openContentLink } from '@/core/links/destination';
import { useAppSelector } from '@/core/store';
import { clipboard } from '@/platform/clipboard';
import { QRCode } from '@/platform/qrCode';
import { share } from '@/platform/share';
import { CauseReferralScreenStrings } from '@/strings/causes';
import { MiscStrings } from '@/strings/shared';
import { borderRadius, borderWidth, colors, height, spacing } from '@/theme';
import { QBY_QR_ICON } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import {
  getCauseReferralLinkTemplate,
  ReferralLinkContentType,
  type CauseReferralDetails,
} from './causeReferral';
import { useReferralDetails } from './useReferralDetails';

const { buttonShareLink, linkReferralShare, toastCopySuccessMessage } = CauseReferralScreenStrings;

/**
 * A rejected share is caught and reported here, because the press handler that calls this adds no
 * handling of its own to the promise.
 */
async function shareInvitation(emailShareText: string, link: string) {
  Analytics.referral('causeReferralShareTapped');
  try {
    // A missing share text arrives as an empty string, which would leave the message starting with
    // a space; trim reduces it to the link alone.
    await share.share({ message: `${emailShareText} ${link}`.trim() });
  } catch (error) {
    reportFailure(`Failed to share link: ${link}`, error);
  }
}

/**
 * Called from the terms link alone, which is drawn when the address is not empty, so url has at
 * least one character here.
 */
async function openTerms(url: string) {
  Analytics.referral('causeReferralLinkTapped');
  try {
    await openContentLink(url);
  } catch (error) {
    reportFailure('Failed to open the invitation terms', error);
  }
}

/** The invitation link of the member's cause: to scan, to copy and to share. */
export function ReferralScreen() {
  const navigation = useNavigation();
  const details = useReferralDetails();

  // The empty dependency list ties the report to mounting: it is sent before the texts need to
  // have arrived, and the render that brings them does not send it again.
  useEffect(() => {
    Analytics.referral('causeReferralDisplayed');
  }, []);

  const close = () => {
    Analytics.referral('causeReferralDismissed');
    navigation.goBack();
  };

  // The page frame stands outside Loaded, so the way back is there whatever state the texts are
  // in. The title is read with an optional chain because there may be no texts yet to take it
  // from.
  return (
    <HeadedPage
      title={ifLoaded(details)?.referralTitle}
      titleStyle={globalStyles.tinyMediumFont}
      onBack={close}
    >
      <Loaded of={details}>{(texts) => <Invitation {...texts} />}</Loaded>
    </HeadedPage>
  );
}

/**
 * Draws the loaded invitation. The mapping has already turned missing texts into empty strings,
 * which is why the terms link is tested against an empty string and not against null.
 */
function Invitation({ paragraph, emailShareText, termsAndConditionsLink }: CauseReferralDetails) {
  // The inset becomes padding inside the scrolled content, so the last item can be scrolled clear
  // of the system's bar at the bottom of the screen.
  const { bottom } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.appState.user);
  const cause = useAppSelector((state) => state.appState.cause);
  // True while the snackbar is on view: copy sets it and the snackbar's onDismiss clears it.
  // Copying again in between leaves it true, so no second message is stacked on the first.
  const [isCopied, setIsCopied] = useState(false);
  // Settles the campaign, the code and the cause once per render and leaves just the content type
  // open. For the code ABC and cause 15, a user who administers nothing gets a link with char=15,
  // invite=ABC and the campaign s2s.
  const linkFor = getCauseReferralLinkTemplate(user, cause);
  // Shared by the row and by copy, so the clipboard receives the same link that is displayed, in
  // full even where the row cuts it off. The QR code and the share tray build their own, which
  // differ in utm_content.
  const linkToCopy = linkFor(ReferralLinkContentType.CopyLink);

  const copy = () => {
    Analytics.referral('causeReferralCopyTapped');
    clipboard.setText(linkToCopy);
    setIsCopied(true);
  };

  // The fragment keeps the snackbar beside the ScrollView and not in it, so the message does not
  // move with the content.
  return (
    <>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ paddingBottom: bottom }}>
        <View testID="ReferralModal" style={styles.content}>
          <Html html={paragraph} tagsStyles={{ p: styles.paragraph }} />
          <View testID="ReferralModal-QRCode" style={styles.qrCode}>
            <QRCode
              value={linkFor(ReferralLinkContentType.QRCode)}
              size={176}
              ecl="M"
              color={colors.ink500}
              logo={QBY_QR_ICON}
              logoSize={50}
              logoBorderRadius={50}
              logoMargin={8}
              logoBackgroundColor={colors.white}
            />
          </View>
          <View style={styles.footer}>
            <Divider type="text" text={MiscStrings.orDivider} />
            <Pressable
              testID="ReferralModal-CopyButton"
              role="button"
              onPress={copy}
              style={({ pressed }) => [styles.copyRow, pressed && styles.pressed]}
            >
              <Text numberOfLines={1} ellipsizeMode="tail" style={styles.link}>
                {linkToCopy}
              </Text>
              <Icon iconSet="zuny-icons" name="copy" size={height[24]} color={colors.ink500} />
            </Pressable>
            <Button
              testID="ReferralModal-ShareButton"
              hugType="mini"
              text={buttonShareLink}
              style={styles.shareButton}
              onPress={() =>
                shareInvitation(emailShareText, linkFor(ReferralLinkContentType.ShareTray))
              }
            />
            {termsAndConditionsLink !== '' && (
              <Link
                testID="ReferralModal-Link"
                text={linkReferralShare}
                textStyle={styles.termsText}
                containerStyle={styles.terms}
                onPress={() => openTerms(termsAndConditionsLink)}
              />
            )}
          </View>
        </View>
      </ScrollView>
      {isCopied && (
        <DismissibleSnackbar
          text={toastCopySuccessMessage}
          accessibilityLabel={toastCopySuccessMessage}
          onDismiss={() => setIsCopied(false)}
        />
      )}
    </>
  );
}

/**
 * The QR code's box measures 200 and centres a code of 176, which leaves 12 on each side, border
 * included. Scanners need such a margin, so change both sizes together. In the copy row the link
 * has flex 1: a long one is shortened within the row and the icon keeps its place.
 */
const styles = StyleSheet.create({
  content: {
    ...centredColumn(472),
    alignItems: 'center',
    gap: spacing[24],
    padding: spacing[16],
    paddingTop: spacing[24],
  },
  paragraph: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    textAlign: 'center',
    margin: 0,
  },
  qrCode: {
    width: 200,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
  },
  footer: { width: '100%', maxWidth: 416, gap: spacing[24] },
  copyRow: {
    width: '100%',
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[8],
    paddingHorizontal: spacing[12],
    borderWidth: borderWidth[1],
    borderColor: colors.ink200,
    borderRadius: borderRadius[4],
  },
  pressed: { backgroundColor: colors.ink50 },
  link: { flex: 1, ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  shareButton: { width: '100%', maxWidth: 220 },
  terms: { alignSelf: 'center' },
  termsText: { ...globalStyles.colorSemanticInformation, textAlign: 'center' },
});
