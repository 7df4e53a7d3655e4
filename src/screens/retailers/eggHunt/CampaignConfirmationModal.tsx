/*
 * Shows the prize dialog of one campaign day inside an Overlay. Its texts come as HTML from the
 * day's record, and the button's text comes from the campaign as a whole. Three ways lead out:
 * closing, going to the shop and following a link in a text. All of them end in the parent's
 * onClose, because visibility belongs to the parent and the dialog keeps no state of its own.
 */
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Html } from '@/components/texts/Html';
import { wordsOfHtml } from '@/components/texts/parseHtml';
import { LogoImage } from '@/components/pictures/LogoImage';
import { Overlay } from '@/components/overlays/Overlay';
import { Analytics } from '@/core/analytics/Analytics';
import { followContentLink } from '@/core/links/destination';
import type { CampaignDayEntry, CampaignSupportRecord } from '@/core/store/slices/campaignSupport';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { chooseLogo } from '../chooseLogo';

type CampaignConfirmationModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /**
   * This and the campaign content may both be missing. The dialog is drawn only when both are
   * there, whatever isVisible says.
   */
  campaignData?: CampaignDayEntry;
  campaignSupportContent: CampaignSupportRecord | null;
  /** Of the retailer. */
  logoUri?: string;
  onShopPress: () => void;
};

/**
 * Used by closing and by the shop button, so both arrive as one event told apart by its
 * interaction.
 */
const report = (interaction: string) =>
  Analytics.campaign('confirmationScreenClicked', { interaction });

/** Tells the member who has found the egg what there is to win, and leads on to the shop. */
export function CampaignConfirmationModal({
  isVisible,
  onClose,
  campaignData: day,
  campaignSupportContent: campaign,
  logoUri,
  onShopPress,
}: CampaignConfirmationModalProps) {
  // Shared by the close button and the Overlay's own onClose, so either way of closing is reported
  // alike.
  const close = () => {
    report('clicked to close confirmation');
    onClose();
  };
  // Calls onClose directly and not close, which would report a closing on top of the visit to the
  // shop.
  const shop = () => {
    report('clicked to go to retailer');
    onShopPress();
    onClose();
  };
  // No interaction is reported here. The first argument of onLinkPress is not needed, only the
  // address.
  const openLink = (_: unknown, href: string) => {
    // First: a screen of the app, or a message that the link cannot be opened, would lie behind.
    onClose();
    followContentLink(href);
  };
  // Every text goes through here, so a link works in a heading as well as in the body.
  const text = (html: string, fontStyle: TextStyle) => (
    <Html html={html} fontStyle={fontStyle} onLinkPress={openLink} />
  );
  // The label is the prize heading reduced to its words, as a screen reader should not read out
  // tags. Further down, the logo is picked with ||, so an empty address in the day's record falls
  // back to the retailer's logoUri just as a missing one does.
  return (
    <Overlay
      visible={isVisible}
      accessibilityLabel={day && wordsOfHtml(day.modal_prize_heading)}
      onClose={close}
      dimming={0.6}
    >
      <View style={styles.window}>
        {day && campaign && (
          <View testID="CampaignConfirmationModal" style={styles.dialog}>
            <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
              <CloseButton showLabel={false} onPress={close} containerStyle={styles.close} />
              {text(day.modal_prize_heading, styles.heading)}
              {text(day.modal_prize_content, styles.text)}
              <View style={styles.card}>
                {text(day.modal_card_heading, styles.cardHeading)}
                <LogoImage
                  type="brand"
                  source={chooseLogo(day.retailer_logo_image_url || logoUri)}
                  width={60}
                  height={60}
                />
                {text(day.modal_card_content, styles.text)}
                <Button
                  text={campaign.app_modal_cta_text}
                  onPress={shop}
                  boxHeight={60}
                  style={styles.button}
                />
              </View>
            </ScrollView>
          </View>
        )}
      </View>
    </Overlay>
  );
}

/**
 * The dialog takes the full width up to 480 and never exceeds the window's height; longer content
 * scrolls inside it. The window's padding keeps it off the screen edges.
 */
const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing[16],
    // A press beside the dialog reaches the backdrop.
    pointerEvents: 'box-none',
  },
  dialog: {
    width: '100%',
    maxWidth: 480,
    maxHeight: '100%',
    borderRadius: borderRadius[8],
    backgroundColor: colors.white,
  },
  content: { gap: spacing[8], padding: spacing[24] },
  close: { alignSelf: 'flex-end', marginVertical: 0 },
  heading: { ...globalStyles.baseSemiBoldFont, textAlign: 'center' },
  text: { ...globalStyles.miniRegularFont, textAlign: 'center' },
  card: {
    alignItems: 'center',
    gap: spacing[16],
    marginTop: spacing[16],
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderStyle: 'dashed',
    borderColor: colors.ink200,
    borderRadius: borderRadius[8],
  },
  cardHeading: { ...globalStyles.tinySemiBoldFont, textAlign: 'center' },
  button: { width: '100%' },
});
