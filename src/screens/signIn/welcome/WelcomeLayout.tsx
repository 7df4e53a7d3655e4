/*
 * Frames a welcome screen: a centred column with an optional error above the screen's own content,
 * build information outside production, and the carousel on top. The message, from the props or
 * the route, also holds the carousel back, so the dialog can't cover the reason. The carousel
 * loads its cards once and keeps its own record of whether it is still wanted.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Breakpoint } from '@/components/layout/Breakpoint';
import { useLayout } from '@/components/layout/useLayout';
import { BuildInformation } from '@/components/texts/BuildInformation';
import { Button } from '@/components/buttons/Button';
import { FormError } from '@/components/forms/FormError';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import {
  dismissWelcomeCarousel,
  getWelcomeCarousel,
  type WelcomeCarouselCard,
} from '@/core/content/welcomeCarousel';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { WelcomeModal } from './WelcomeModal';

/** `isHeldBack` while the screen itself has something to say. */
function WelcomeCarousel({ isHeldBack }: { isHeldBack: boolean }) {
  const { isWide } = useLayout();
  const isFocused = useIsFocused();
  // Null until the cards have arrived. Null and an empty list are treated alike: nothing is
  // rendered.
  const [cards, setCards] = useState<WelcomeCarouselCard[] | null>(null);
  // Starts as true and is never set back to true, so a carousel once closed stays away while this
  // screen remains mounted.
  const [isWanted, setIsWanted] = useState(true);

  useEffect(() => {
    getWelcomeCarousel().then(setCards);
  }, []);

  if (!cards?.length) return null;
  // Losing focus only hides the dialog; `isWanted` is untouched, so it shows again when the
  // visitor comes back without having closed it.
  return (
    <WelcomeModal
      testID="WelcomeModal"
      breakpoint={isWide ? Breakpoint.Breakpoint768 : Breakpoint.Breakpoint375}
      visible={isWanted && isFocused && !isHeldBack}
      content={cards}
      onClose={() => {
        // Closing also records the dismissal, whereas the card's button merely hides the carousel.
        // A failure to record it is swallowed, as the dialog is already on its way out.
        Analytics.walkthrough('welcomeModalDismissed');
        setIsWanted(false);
        dismissWelcomeCarousel().catch(() => {});
      }}
      onButtonPressed={() => setIsWanted(false)}
    />
  );
}

type WelcomeLayoutProps = {
  /** Why the visitor is still here. */
  errorMessage?: string;
  children: ReactNode;
};

/** What the welcome screens of all editions have in common. */
export function WelcomeLayout({ errorMessage, children }: WelcomeLayoutProps) {
  const insets = useSafeAreaInsets();
  // A link that led here in place of its own page brings the reason along.
  const { params } = useRoute();
  // The screen's own message wins over the one from the route, which counts only if the prop is
  // null or undefined.
  const message = errorMessage ?? (params as { errorMessage?: string } | undefined)?.errorMessage;
  useScreenDisplayedEvent('walkthrough');
  return (
    <View style={styles.screen}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.scroll, { paddingTop: insets.top + spacing[24] }]}
      >
        <View style={styles.column}>
          {message && <FormError text={message} containerStyle={styles.message} />}
          {children}
        </View>
      </ScrollView>
      {!AppConfig.IS_PRODUCTION && (
        <BuildInformation style={{ marginBottom: insets.bottom + spacing[8] }} />
      )}
      <WelcomeCarousel isHeldBack={Boolean(message)} />
    </View>
  );
}

export const LogInButton = ({ text }: { text: string }) => (
  <Button
    type="secondary"
    hugType="centered"
    text={text}
    onPress={() => {
      Analytics.walkthrough('tappedLoginButton');
      navigate(ROUTES.Login);
    }}
  />
);

/**
 * The column's limit is 375 less the padding on both sides, so it exactly fills a window 375 wide
 * and stays centred in a wider one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, ...globalStyles.whiteBackgroundColor },
  scroll: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing[24],
    paddingHorizontal: spacing[16],
  },
  message: { marginBottom: spacing[24] },
  column: { width: '100%', maxWidth: 375 - 2 * spacing[16], gap: spacing[16] },
});
