import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { setInitialNavigationState } from '@/core/appState/actions';
import { useAppDispatch } from '@/core/store';
import { ErrorStrings } from '@/strings';
import { spacing } from '@/theme';

import { getBlankTokens, saveTokens } from '../startup';
import { failureText, FailureLayout } from './FailureLayout';

/** Shown after an error that leaves the app unusable. Its only way out starts at the sign-in. */
export function ErrorScreen() {
  const dispatch = useAppDispatch();

  const resetToLoginScreen = async () => {
    await dispatch(saveTokens(getBlankTokens()));
    dispatch(
      setInitialNavigationState({ appIsLoading: false, fatalError: false, isAuthenticated: false }),
    );
  };

  return (
    <FailureLayout glyph="refresh-app-page" title={ErrorStrings.title}>
      <View style={styles.text}>
        <Text style={[failureText, styles.description]}>{ErrorStrings.description}</Text>
        <Text style={failureText}>{ErrorStrings.issueContinues}</Text>
        <Text style={failureText} selectable>
          {Analytics.getInstallId()}
        </Text>
      </View>
      <Button
        text={ErrorStrings.refreshPage}
        hugType="mini"
        accessibilityLabel={ErrorStrings.accessibility.tryAgainButton}
        onPress={resetToLoginScreen}
      />
    </FailureLayout>
  );
}

const styles = StyleSheet.create({
  // The code is one long word: in a browser it would reach beyond a small screen.
  text: { maxWidth: '100%', marginBottom: spacing[32] },
  description: { marginBottom: spacing[16] },
});
