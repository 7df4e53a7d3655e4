/*
 * Turns the cards from the content service into what `WelcomeStack` displays and shows them in a
 * dialog that slides up over a backdrop. Picture, close colour and width depend on the breakpoint.
 * The ways out pass through `slideOut`, which is handed the callback of the parent: `onClose` for
 * a dismissal, `onButtonPressed` after a card's button. The parent then changes `visible`.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Backdrop } from '@/components/overlays/Backdrop';
import { DialogWindow } from '@/components/overlays/DialogWindow';
import { useSlideUp } from '@/components/overlays/useSlideUp';
import { Breakpoint } from '@/components/layout/Breakpoint';
import { useWindowInsets } from '@/components/layout/windowInsets';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import type { WelcomeCarouselCard } from '@/core/content/welcomeCarousel';
import { openContentLink } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { OnboardingScreenStrings } from '@/strings/welcome';
import { colors, spacing } from '@/theme';

import { WelcomeStack, type DisplayCard } from './WelcomeStack';

type WelcomeModalProps = {
  breakpoint: Breakpoint.Breakpoint375 | Breakpoint.Breakpoint768;
  visible: boolean;
  onClose: () => void;
  onButtonPressed: () => void;
  content: WelcomeCarouselCard[];
  testID?: string;
};

/**
 * The widest that a card may get at each breakpoint; a narrower window reduces it further.
 */
const CARD_WIDTHS = { [Breakpoint.Breakpoint375]: 343, [Breakpoint.Breakpoint768]: 640 };

/** The dots below the cards, with some air around them. */
const ROOM_FOR_DOTS = 42;
/** The line that tells the version of a test build, at the foot of the screen behind. */
const VERSION_LINE = 28;

const widePictureOf = ({ imageLg }: WelcomeCarouselCard, breakpoint: Breakpoint) =>
  breakpoint === Breakpoint.Breakpoint768 ? imageLg?.url : undefined;

function getImageFromData(card: WelcomeCarouselCard, breakpoint: Breakpoint) {
  const { cardImage } = card;
  const picture = cardImage?.type === 'image' ? cardImage.file?.url : undefined;
  // `||` also passes over an empty address, so a wide screen without a large picture falls back to
  // the card's ordinary one.
  return widePictureOf(card, breakpoint) || picture;
}

/** The mark lies on the picture; beside an animation it is dark. */
function getCloseColorFromData(card: WelcomeCarouselCard, breakpoint: Breakpoint) {
  // The colour must suit the picture in use, so the tablet's colour applies only if the large
  // picture was found, not merely because the screen is wide.
  const colour = widePictureOf(card, breakpoint) ? card.tabletCloseColour : card.phoneCloseColour;
  // On a phone, a card with a 'lottie' file has no image address, so even 'light' ends up as
  // `ink500`.
  const isLight = colour === 'light' && getImageFromData(card, breakpoint);
  return isLight ? colors.white : colors.ink500;
}

function toDisplayCard(card: WelcomeCarouselCard, breakpoint: Breakpoint): DisplayCard {
  const { cardImage, callToAction } = card;
  // Empty titles and links become undefined here, as does a null file, so that `DisplayCard` has a
  // single way to say that something is absent.
  return {
    id: card._metadata.uid,
    title: card.heading,
    description: card.content,
    imageSource: getImageFromData(card, breakpoint),
    lottieSource: cardImage?.type === 'lottie' ? (cardImage.file ?? undefined) : undefined,
    buttonText: callToAction?.title || undefined,
    buttonLink: callToAction?.href || undefined,
    closeColor: getCloseColorFromData(card, breakpoint),
  };
}

/** Lays the welcome carousel over the welcome screen. */
export function WelcomeModal({
  breakpoint,
  visible,
  onClose,
  onButtonPressed,
  content,
  testID,
}: WelcomeModalProps) {
  const window = useLayout();
  const insets = useWindowInsets();
  const { translateY, slideIn, slideOut } = useSlideUp();

  // Runs again whenever `visible` changes, so each new showing is logged, not just the first.
  useEffect(() => {
    if (visible) Analytics.walkthrough('welcomeModalDisplayed');
  }, [visible]);

  // Logs the press before opening the link, and also when the card has none; `url` is then empty.
  // A link that fails is logged as an error under the same event and not thrown on, so the caller
  // can still close the dialog.
  const handleButtonPressed = async (uid: string, page: number, link?: string) => {
    const url = link ? buildTrackedUrl(link) : '';
    Analytics.walkthrough('welcomeModalCTAPressed', { page, url, uid });
    if (!link) return;
    try {
      await openContentLink(url);
    } catch (error) {
      const message = (error as Error).message;
      Analytics.walkthrough('welcomeModalCTAPressed', { page, message, url, uid }, Level.Error);
    }
  };

  const width = Math.min(CARD_WIDTHS[breakpoint], window.width - spacing[32]);
  const margins = { paddingTop: insets.top, paddingBottom: insets.bottom + VERSION_LINE };
  // What is left for the cards. In a window 800 high with insets of 40 and 20 it is 800 - 40 - (20
  // + 28) - 42 = 670.
  const maxHeight = window.height - margins.paddingTop - margins.paddingBottom - ROOM_FOR_DOTS;

  return (
    <DialogWindow
      transparent
      animationType="none"
      visible={visible}
      testID={testID}
      accessibilityLabel={OnboardingScreenStrings.accessibility.welcome}
      onShow={slideIn}
      onRequestClose={() => slideOut(onClose)}
    >
      <Backdrop testID="modalBackdrop" style={styles.backdrop} onPress={() => slideOut(onClose)} />
      <Animated.View style={[styles.container, margins, { transform: [{ translateY }] }]}>
        <WelcomeStack
          testID="WelcomeStack"
          content={content.map((card) => toDisplayCard(card, breakpoint))}
          breakpoint={breakpoint}
          width={width}
          maxHeight={maxHeight}
          onClose={() => slideOut(onClose)}
          onButtonPressed={async (id, page, link) => {
            // Waits for the link to open or fail before the dialog begins to slide away.
            await handleButtonPressed(id, page, link);
            slideOut(onButtonPressed);
          }}
        />
      </Animated.View>
    </DialogWindow>
  );
}

/**
 * The container covers the whole backdrop; `box-none` lets presses beside the cards through to it,
 * without which a tap outside would not close the dialog.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.overlaySolid, opacity: 0.6 },
  container: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
