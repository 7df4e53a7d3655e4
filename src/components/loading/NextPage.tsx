import { StyleSheet, View } from 'react-native';

import { RetailerSearchStrings } from '@/strings/retailers';
import { ErrorStrings } from '@/strings/shared';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Link } from '../buttons/Link';
import { useAnnouncement } from '../messages/useAnnouncement';
import { Text } from '../texts/Text';
import { Loader } from './Loader';

type NextPageProps = { hasFailed: boolean; onRetry: () => void };

/**
 * The foot of a list that goes on. It is always equally high: a list that grows and shrinks at its
 * end would ask for the page again.
 */
export function NextPage({ hasFailed, onRetry }: NextPageProps) {
  useAnnouncement(hasFailed ? ErrorStrings.unableLoadPage : undefined);
  return (
    <View style={styles.foot} aria-live="polite">
      {hasFailed ? (
        <>
          <Text style={styles.text}>{ErrorStrings.unableLoadPage}</Text>
          <Link text={ErrorStrings.refreshPage} onPress={onRetry} />
        </>
      ) : (
        <>
          <Loader color={colors.ink500} size={height[24]} />
          <Text style={styles.text}>{RetailerSearchStrings.loadingMore}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { height: 96, alignItems: 'center', justifyContent: 'center', gap: spacing[8] },
  text: { ...globalStyles.miniMediumFont, ...globalStyles.colorInk500 },
});
