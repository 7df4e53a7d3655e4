/*
 * Fills a screen with an icon, two lines of explanation and a button to try again. It keeps no
 * state: the caller starts the new load in `onPress` and reports it through `isLoading`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ErrorStrings } from '@/strings/shared';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { RetryButton } from '../buttons/RetryButton';
import { useLayout } from '../layout/useLayout';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

/**
 * `isLoading` goes to the button alone, so the icon and texts stay in place during a new try.
 */
type FullScreenErrorRetryProps = { onPress?: () => void; isLoading?: boolean };

/** What a screen shows in place of its content when that could not be loaded. */
export function FullScreenErrorRetry({ onPress, isLoading = false }: FullScreenErrorRetryProps) {
  // Depends on the layout, so it is set while drawing and not in the style sheet.
  const { pageMargin } = useLayout();
  return (
    <View testID="FullScreenErrorView" style={[styles.view, { paddingHorizontal: pageMargin }]}>
      {/* Large letters need more than a small phone has. */}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Icon
          iconSet="zuny-icons"
          name="refresh-app-page"
          size={height[40]}
          color={colors.ink300}
          style={styles.icon}
        />
        <Text style={[globalStyles.tinyRegularFont, styles.text, styles.title]}>
          {ErrorStrings.unableLoadPage}
        </Text>
        <Text style={[globalStyles.tinyLightFont, styles.text, styles.description]}>
          {ErrorStrings.unableLoadPageDescription}
        </Text>
        <RetryButton text={ErrorStrings.refreshPage} isLoading={isLoading} onPress={onPress} />
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` in `content` makes short content as high as the view, so that it can be centred, and
 * still lets taller content run on and scroll.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing[16],
  },
  icon: { marginBottom: spacing[16] },
  text: { color: colors.ink400, textAlign: 'center' },
  title: { marginBottom: spacing[4] },
  description: { marginBottom: spacing[32] },
});
