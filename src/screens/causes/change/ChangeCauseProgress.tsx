/*
 * Waits a second, asks for the change of cause, and shows a progress bar until the outcome is
 * known. A success is written to the store before onComplete is called. A failure first runs
 * through the bar's error animation, and then the error text appears with a button to try again
 * and a link back. The attempt number ties this together, since raising it restarts both the wait
 * and the bar.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { RetryButton } from '@/components/buttons/RetryButton';
import { Icon } from '@/components/pictures/Icon';
import { Link } from '@/components/buttons/Link';
import { ProgressBar } from '@/components/loading/ProgressBar';
import { useAnnouncement } from '@/components/messages/useAnnouncement';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { changeCause } from '@/core/causes/changeCause';
import { AppConfig } from '@/core/config/AppConfig';
import type { RootState } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { NonSupporterStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * As long as this wait runs, unmounting the component still prevents the request.
 */
const WAIT_MS = 1000;

const { changingTo, errorText, errorButtonText, errorBackText } = NonSupporterStrings.changeCause;

type ChangeCauseProgressProps = { onPressBack: () => void; onComplete: () => void };

/** Moves the member to the edition's cause. Leaving before the request is sent calls it off. */
export function ChangeCauseProgress({ onPressBack, onComplete }: ChangeCauseProgressProps) {
  // The store itself is needed, not a selected value: the member's id is read again after the
  // request, when a value from the render could be out of date.
  const store = useStore<RootState>();
  const [attempt, setAttempt] = useState(1);
  // Stays undefined while an attempt runs. It is kept apart from isErrorShown because the bar
  // needs to know of a failure before the text may appear.
  const [outcome, setOutcome] = useState<'changed' | 'failed'>();
  const [isErrorShown, setIsErrorShown] = useState(false);
  useAnnouncement(isErrorShown ? errorText : undefined);

  // As an effect event it uses the latest onComplete without making the effect below depend on it,
  // so a new callback from the parent does not restart the wait.
  const attemptChange = useEffectEvent(async () => {
    const { defaultCauseId } = AppConfig;
    const getMemberId = () => store.getState().appState.user.id;
    try {
      // Throwing here sends a missing id down the same path as a refused request, error text
      // included.
      if (defaultCauseId == null) throw new Error('Default cause Id is not defined');
      const memberId = getMemberId();
      const cause = await changeCause(defaultCauseId);
      setOutcome('changed');
      // Somebody else may have signed in since.
      if (getMemberId() !== memberId) return;
      // Comes before onComplete, because the parent's next stage takes the logo from the cause in
      // the store.
      store.dispatch({ type: ACTIONS.UpdateUserCause, payload: cause });
      onComplete();
    } catch (failure) {
      // Also reached when the dispatch or onComplete throws, in which case it replaces the outcome
      // "changed".
      setOutcome('failed');
      const error = (failure as Error).message;
      Analytics.coBrandNonSupporter('displayedChangeCauseError', { error });
    }
  });

  useEffect(() => {
    const wait = setTimeout(() => attemptChange(), WAIT_MS);
    // Stops a wait that is still running. A request already sent goes on, which is why its answer
    // is checked against the member's id.
    return () => clearTimeout(wait);
  }, [attempt]);

  // Going from attempt 1 to 2 reruns the effect and, as the bar's key, mounts a new bar that
  // starts from the beginning.
  const tryAgain = () => {
    Analytics.coBrandNonSupporter('changeCauseErrorClickedTryAgain');
    setOutcome(undefined);
    setIsErrorShown(false);
    setAttempt(attempt + 1);
  };
  const goBack = () => {
    Analytics.coBrandNonSupporter('changeCauseErrorClickedBack');
    onPressBack();
  };

  return (
    <View style={styles.screen}>
      <View style={styles.content} aria-live="polite">
        {isErrorShown ? (
          <>
            <Icon iconSet="zuny-icons" name="cause-change" size={42} color={colors.ink300} />
            <Text style={[globalStyles.tinyRegularFont, styles.text]}>{errorText}</Text>
            <RetryButton text={errorButtonText} onPress={tryAgain} />
            <Link text={errorBackText} onPress={goBack} />
          </>
        ) : (
          <View>
            <Text style={[globalStyles.tinyLightFont, styles.text]}>{changingTo}</Text>
            <Text style={[globalStyles.zunyXlRegularFont, styles.text]}>
              {AppConfig.defaultCauseName}
            </Text>
          </View>
        )}
      </View>
      <ProgressBar
        key={attempt}
        color={colors.semanticSuccess}
        containerColor={colors.monoCanvas}
        errorColor={colors.semanticError}
        completeAnimation={outcome !== undefined}
        errored={outcome === 'failed'}
        onErrorCompleted={() => setIsErrorShown(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[24],
    padding: spacing[24],
  },
  text: { ...globalStyles.colorInk500, textAlign: 'center' },
});
