/*
 * Draws the foot of a list from two flags its caller holds: a failure gives a message with a link
 * to try again, a load gives a spinner with a line of text. It keeps no state itself.
 */
import { StyleSheet } from 'react-native';

import { RetailerSearchStrings } from '@/strings/retailers';
import { ErrorStrings } from '@/strings/shared';
import { colors, height } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Link } from '../buttons/Link';
import { useAnnouncement } from '../messages/useAnnouncement';
import { Text } from '../texts/Text';
import { ListFoot } from './ListFoot';
import { Loader } from './Loader';

type NextPageProps = { isLoading: boolean; hasFailed: boolean; onRetry: () => void };

/** Tells at the foot of a list that its next page is on its way, or that it has failed. */
export function NextPage({ isLoading, hasFailed, onRetry }: NextPageProps) {
  // A hook may not stand behind a condition, so it runs in every drawing and gets `undefined`
  // while nothing has failed.
  useAnnouncement(hasFailed ? ErrorStrings.unableLoadPage : undefined);
  // The flags are checked apart from each other: with both true, the link and the spinner would
  // stand together.
  return (
    <ListFoot>
      {hasFailed && (
        <>
          <Text style={styles.text}>{ErrorStrings.unableLoadPage}</Text>
          <Link text={ErrorStrings.refreshPage} onPress={onRetry} />
        </>
      )}
      {isLoading && (
        <>
          <Loader color={colors.ink500} size={height[24]} />
          <Text style={styles.text}>{RetailerSearchStrings.loadingMore}</Text>
        </>
      )}
    </ListFoot>
  );
}

const styles = StyleSheet.create({
  text: { ...globalStyles.miniMediumFont, ...globalStyles.colorInk500 },
});
