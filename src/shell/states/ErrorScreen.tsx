/*
 * Puts the install id on view after a failed start, as text that can be selected and passed on,
 * and offers a button that runs `retryFailedStart`. The first press repeats the start with the
 * session kept; a press after that try has failed too goes to the sign-in instead.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { RetryButton } from '@/components/buttons/RetryButton';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { useAppDispatch, type RootState } from '@/core/store';
import { ErrorStrings } from '@/strings/shared';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { retryFailedStart } from '../startup';
import { failureText, FailureLayout } from './FailureLayout';

/** Shown when a start cannot go on. */
export function ErrorScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // Reads the store when called, not when rendered. `retryFailedStart` asks only after its pass
  // has ended: by then `beginStart` has cleared the flag and a failure has set it again, while a
  // value from the render would still be the one from before the press.
  const hasFailed = () => store.getState().appState.initialNavigationState.fatalError;
  return (
    <FailureLayout glyph="refresh-app-page" title={ErrorStrings.title}>
      <View style={styles.text}>
        <Text style={[failureText, styles.description]}>{ErrorStrings.description}</Text>
        <Text style={failureText}>{ErrorStrings.issueContinues}</Text>
        <Text style={[failureText, globalStyles.preminiRegularFont, styles.code]} selectable>
          {Analytics.getInstallId()}
        </Text>
      </View>
      <RetryButton
        text={ErrorStrings.refreshPage}
        onPress={() => dispatch(retryFailedStart(hasFailed))}
      />
    </FailureLayout>
  );
}

const styles = StyleSheet.create({
  // The code is one long word: in a browser it would reach beyond a small screen.
  text: { maxWidth: '100%', marginBottom: spacing[32] },
  description: { marginBottom: spacing[16] },
  // Small enough for one line.
  code: { marginTop: spacing[8] },
});
