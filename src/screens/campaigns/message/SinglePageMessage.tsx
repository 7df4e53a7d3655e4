/*
 * Loads a message by its reference, fills in what is known of the member and shows it over the
 * app. The load ends in one of three ways: content to draw, null when data for the texts are
 * lacking, or an error; the last two close the page by themselves. Message owns the ways out and
 * hands them down as callbacks, so the parts that draw do not navigate on their own.
 */
import { useIsFocused, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';

import { CloseButton } from '@/components/buttons/CloseButton';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { useLayout } from '@/components/layout/useLayout';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { MediaComponent } from '@/components/pictures/MediaComponent';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { adobeTrackState } from '@/core/analytics/tracking';
import { expireInterstitial } from '@/core/home/interstitial';
import { dismissStartMessage } from '@/core/home/startMessage';
import { isFailedRequest } from '@/core/http/httpClient';
import { processDestinationUrl } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { tellUnopenedPage } from '@/core/ports';
import { useAppDispatch, type RootState } from '@/core/store';
import type { AppState } from '@/core/store/slices/appState';
import { storage } from '@/platform/storage';
import { spacing } from '@/theme';

import { loadMessageContent, type SinglePageMessageContent } from './content';
import { checkForDynamicContent, setSPMContent, swapVariables } from './memberData';
import { SinglePageMessageLayout } from './SinglePageMessageLayout';

type MessageParams = {
  reference?: string;
  /** The member's data have put it in front of home: it stays away once it is dismissed. */
  isProductInterstitial?: boolean;
  /** Where to keep that the member has seen it. Without one it may come again. */
  onceKey?: string;
};

type SinglePageMessageProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: MessageParams };
};

/** Gives null for a message whose texts need more than is known of the member. */
async function loadMessage(reference: string, member: AppState) {
  const content = await loadMessageContent(reference, member);
  const texts = checkForDynamicContent(content);
  // Without variables in the texts the member's data are not requested, so such a message cannot
  // fail for want of them.
  if (Object.keys(texts).length === 0) return content;

  const dataFields = await setSPMContent().catch((error: unknown) => {
    // Reported here and then thrown on, so that Message still learns of the failure and can tell
    // whether a retry makes sense.
    reportFailure('failed to load SPM content', error);
    throw error;
  });
  const { filled, missingVariables } = swapVariables(dataFields, texts);
  // A single text left empty turns the whole message down. Otherwise the filled texts replace
  // those of the same name and the rest of the content stays.
  if (Object.values(filled).every(Boolean)) return { ...content, ...(filled as typeof texts) };
  Analytics.monitoring(Level.Warn, {
    message: 'Missing or no content from Iterable',
    reference,
    userId: member.user.id,
    dynamicContentLoaded: filled,
    missingVariables,
  });
  return null;
}

/** A link can give an open message another reference: that is another message. */
export function SinglePageMessage({ navigation, route }: SinglePageMessageProps) {
  const { reference = '', isProductInterstitial = false, onceKey } = route.params ?? {};
  return <Message key={reference} {...{ navigation, reference, isProductInterstitial, onceKey }} />;
}

type MessageProps = Pick<SinglePageMessageProps, 'navigation'> & {
  reference: string;
  isProductInterstitial: boolean;
  onceKey?: string;
};

function Message({ navigation, reference, isProductInterstitial, onceKey }: MessageProps) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // A ref will do, since it is set before the error is passed on and read only on the way out. It
  // stays false for a null message, which is an answer and not a failed request.
  const canRetry = useRef(false);
  const message = useLoaded(() =>
    loadMessage(reference, store.getState().appState).catch((error: unknown) => {
      canRetry.current = isFailedRequest(error);
      throw error;
    }),
  );

  useEffect(() => {
    adobeTrackState('singlePageMessage', { reference });
  }, [reference]);

  const leave = () => {
    // The message may be the only page in the stack, and then there is nothing to go back to.
    if (navigation.canGoBack()) navigation.goBack();
  };
  // Closing during the wait comes straight here, so no dismissal is reported for a message that
  // was not shown.
  const giveUp = () => {
    dispatch(dismissStartMessage());
    leave();
  };
  /** Nobody waits for a message that the start has chosen. */
  const excuse = () => {
    // The override still has to name this message, so the check must run before giveUp dismisses
    // the start message.
    if (store.getState().appState.singlePageMessageOverride === reference) return;
    tellUnopenedPage(canRetry.current);
  };
  const excuseAndGiveUp = () => {
    excuse();
    giveUp();
  };
  const dismiss = () => {
    Analytics.singlePageMessage('singlePageMessageDismissed', { reference });
    // Only a dismissal expires the interstitial; following the button or a link does not.
    if (isProductInterstitial) expireInterstitial(reference);
    giveUp();
  };
  const open = (destination: string) => {
    const { id } = store.getState().appState.user;
    // An empty destination is passed on as it is, without tracking added.
    const url = destination && buildTrackedUrl(destination, id);
    // First, or going back would close what has just been opened.
    leave();
    processDestinationUrl(url);
    return url;
  };
  // Links inside the texts call open directly, so just the button is reported as tapped.
  const follow = (destination: string) => {
    const url = open(destination);
    Analytics.singlePageMessage('singlePageMessageTapped', { reference, url });
  };

  return (
    <Loaded
      of={message}
      placeholder={<Waiting onClose={giveUp} />}
      failure={<Leaving leave={excuseAndGiveUp} />}
    >
      {(content) =>
        content ? (
          // What an editor got wrong must not stand in the way of the app.
          <ErrorHandler
            subject={content}
            onError={(error) => {
              // A drawing error comes after a successful load, so canRetry is still false and the
              // member is not offered another try.
              reportFailure('The message cannot be drawn', error, { reference });
              excuseAndGiveUp();
            }}
          >
            <ReadyMessage
              reference={reference}
              onceKey={onceKey}
              content={content}
              onButtonPress={() => follow(content.buttonCta)}
              onDismissPress={dismiss}
              onLinkPress={open}
            />
          </ErrorHandler>
        ) : (
          <Leaving
            leave={() => {
              // Leaves without giving up, so the start message is not marked as dismissed by a
              // message that lacked data.
              excuse();
              leave();
            }}
          />
        )
      }
    </Loaded>
  );
}

/** Nobody is kept from the app by a message that is slow to come. */
function Waiting({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.fill}>
      <FullScreenSpinner />
      <CloseButton onPress={onClose} containerStyle={[styles.close, { marginTop: top }]} />
    </View>
  );
}

/** Closes the message as soon as nothing lies above it. */
function Leaving({ leave }: { leave: () => void }) {
  const isFocused = useIsFocused();
  // The callback is new on each render. As an effect event the latest one is called without being
  // a dependency, so closing is tried only when the focus changes.
  const close = useEffectEvent(leave);
  useEffect(() => {
    if (isFocused) close();
  }, [isFocused]);
  return <FullScreenSpinner />;
}

type ReadyMessageProps = {
  reference: string;
  onceKey?: string;
  content: SinglePageMessageContent;
  onButtonPress: () => void;
  onDismissPress: () => void;
  onLinkPress: (href: string) => void;
};

function ReadyMessage({ reference, onceKey, content, ...presses }: ReadyMessageProps) {
  const { width, isTabletDevice, isLandscape } = useLayout();
  const { isCentred, isLogoVisible, mainButton, dismissButton, ...looks } = content;
  // The margin lies on both sides, hence the doubling.
  const centredWidth = width - 2 * (isTabletDevice ? spacing[40] : spacing[16]);
  const fullWidth = isCentred ? centredWidth : width;
  // Runs only once there is content to draw, so a message that is still loading or has failed does
  // not count as seen. If the key cannot be saved the error is dropped, and the message may come
  // again.
  useEffect(() => {
    Analytics.singlePageMessage('singlePageMessageImpression', {
      reference,
      message: 'Page loaded successfully',
    });
    if (onceKey) storage.setItem(onceKey, 'true').catch(() => {});
  }, [reference, onceKey]);
  return (
    <SinglePageMessageLayout
      {...looks}
      {...presses}
      isTablet={isTabletDevice}
      isLandscape={isLandscape}
      isCentredMedia={isCentred}
      logoVisible={isLogoVisible}
      mainButtonText={mainButton}
      dismissButtonText={dismissButton}
      mediaComponent={
        <MediaComponent
          mediaType={content.mediaType}
          mediaWidth={isTabletDevice && isLandscape ? width / 2 : fullWidth}
          image={content.image}
          lottie={content.lottie}
          videoUrl={content.videoUrl}
          videoAutoPlay={false}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { alignSelf: 'flex-end', marginVertical: 0, padding: spacing[16] },
});
