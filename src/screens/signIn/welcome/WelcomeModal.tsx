import { useEffect, useState } from 'react';
// The app's own dialogs cannot vanish at once, as this one does when another screen is opened.
// eslint-disable-next-line no-restricted-imports
import { Animated, Easing, Modal, StyleSheet } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Backdrop } from '@/components/overlays/Backdrop';
import { Breakpoint } from '@/components/layout/Breakpoint';
import { enterCurve, useNativeDriver } from '@/components/layout/motion';
import { useWindowInsets } from '@/components/layout/windowInsets';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import type { WelcomeCarouselCard } from '@/core/content/welcomeCarousel';
import { isAndroid } from '@/core/config/device';
import { openContentLink } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { borderRadius, colors, spacing } from '@/theme';

import { WelcomeStack, type DisplayCard } from './WelcomeStack';

type WelcomeModalProps = {
  breakpoint: Breakpoint.Breakpoint375 | Breakpoint.Breakpoint768;
  visible: boolean;
  onClose: () => void;
  onButtonPressed: () => void;
  content: WelcomeCarouselCard[];
  testID?: string;
};

const CARD_SIZES = {
  [Breakpoint.Breakpoint375]: { width: 343, height: 604 },
  [Breakpoint.Breakpoint768]: { width: 640, height: 648 },
};

/** The dots below the card, with some air around them. */
const ROOM_FOR_DOTS = 42;

function toDisplayCard(card: WelcomeCarouselCard, breakpoint: Breakpoint): DisplayCard {
  const { cardImage, imageLg, callToAction } = card;
  const widePicture = breakpoint === Breakpoint.Breakpoint768 ? imageLg?.url : undefined;
  const picture = cardImage?.type === 'image' ? cardImage.file?.url : undefined;
  const closeColour = widePicture
    ? card.tabletCloseColour
    : picture
      ? card.phoneCloseColour
      : undefined;
  return {
    id: card._metadata.uid,
    title: card.heading,
    description: card.content,
    imageSource: widePicture || picture,
    lottieSource: cardImage?.type === 'lottie' ? (cardImage.file ?? undefined) : undefined,
    buttonText: callToAction?.title || undefined,
    buttonLink: callToAction?.href || undefined,
    closeColor: closeColour === 'light' ? colors.white : colors.ink500,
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
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (visible) Analytics.walkthrough('welcomeModalDisplayed');
  }, [visible]);

  const openModalContent = () =>
    Animated.timing(progress, {
      toValue: 1,
      duration: 350,
      easing: enterCurve,
      useNativeDriver,
    }).start();

  const closeModalContent = (callback: () => void) =>
    Animated.timing(progress, {
      toValue: 0,
      duration: 300,
      easing: Easing.cubic,
      useNativeDriver,
    }).start(callback);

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

  const size = CARD_SIZES[breakpoint];
  const width = Math.min(size.width, window.width - spacing[32]);
  const height = Math.min(size.height, window.height - insets.top - insets.bottom - ROOM_FOR_DOTS);
  const systemBar = isAndroid() ? 26 : 0;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [window.height, 0] });

  return (
    <Modal
      transparent
      animationType="none"
      visible={visible}
      testID={testID}
      onShow={openModalContent}
      onRequestClose={() => closeModalContent(onClose)}
    >
      <Backdrop
        testID="modalBackdrop"
        style={styles.backdrop}
        onPress={() => closeModalContent(onClose)}
      />
      <Animated.View
        style={[
          styles.container,
          {
            height,
            top: Math.max((window.height - systemBar - height) / 2, 0),
            left: Math.max((window.width - width) / 2, 0),
            transform: [{ translateY }],
          },
        ]}
      >
        <WelcomeStack
          testID="WelcomeStack"
          content={content.map((card) => toDisplayCard(card, breakpoint))}
          breakpoint={breakpoint}
          height={height}
          width={width}
          onClose={() => closeModalContent(onClose)}
          onButtonPressed={async (id, page, link) => {
            await handleButtonPressed(id, page, link);
            closeModalContent(onButtonPressed);
          }}
        />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.overlaySolid, opacity: 0.6 },
  container: { position: 'absolute', borderRadius: borderRadius[8] },
});
