/*
 * Connects the self-running chat to this app: it supplies the script, the buttons, the member's
 * avatar and the reporting. `ChatContainer` decides when a round ends and when the next one
 * starts. This screen only reacts, by sending an event for each finished round and by navigating
 * away from the last button or to a picture.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Analytics } from '@/core/analytics/Analytics';
import { pictureAt } from '@/core/helpers/pictureAt';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { IOSDRSuccessOnboardingStrings as strings } from '@/strings/reminder';
import { colors } from '@/theme';

import { ChatContainer } from './ChatContainer';
import { messageScript, type PictureSource } from './messageScript';

/**
 * The keys are the rounds that `ChatContainer` counts from 1 and have to match those of
 * `messageScript`; a round without an entry here would end without a button. The first two buttons
 * only report, because the container goes on to the next round itself. The third leaves the chat.
 */
const BUTTONS = {
  1: {
    text: strings.chatOneCTA,
    onPress: () => Analytics.experimentAction('iOSBackToAppChat1CTATapped'),
  },
  2: {
    text: strings.chatTwoCTA,
    onPress: () => Analytics.experimentAction('iOSBackToAppChat2CTATapped'),
  },
  3: {
    text: strings.chatThreeCTA,
    onPress: () => {
      Analytics.experimentAction('iOSBackToAppChat3CTATapped');
      navigate(ROUTES.HomeMainPage);
    },
  },
};

/**
 * The picture travels as the route parameter `image`, the name under which `FullScreenImage` reads
 * it.
 */
const openImage = (image: PictureSource) => {
  Analytics.experimentAction('iOSBackToAppChat1OpenImageTapped');
  navigate(ROUTES.DonationReminderSuccessOnboardingImage, { image });
};

/** Explains the reminder in a chat, once it is on. */
export function DRSuccessOnboarding() {
  const avatar = useAppSelector((state) => state.appState.user.avatar);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <SafeAreaView edges={['bottom']} style={styles.chat}>
        <ChatContainer
          messageScript={messageScript}
          buttonConfig={BUTTONS}
          imageLinkText={strings.openImageLink}
          avatarUrl={pictureAt(avatar)}
          onOpenImage={openImage}
          onFinishedDisplayingMessages={(round) =>
            Analytics.experimentAction(`iOSBackToAppChat${round}Displayed`)
          }
        />
      </SafeAreaView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // Each end of the screen has the colour of what stands there.
  screen: { flex: 1, backgroundColor: colors.ink500 },
  chat: { flex: 1, backgroundColor: colors.canvas },
});
