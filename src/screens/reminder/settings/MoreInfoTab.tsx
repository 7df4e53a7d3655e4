/*
 * Stacks an optional video above a title and a text, resolving the video's reference to an embed
 * id and leaving out the player and its spacing while there is none.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { ModularVideo } from '@/components/pictures/ModularVideo';
import { Text } from '@/components/texts/Text';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { useHowToVideo } from './useHowToVideo';

/**
 * The spelling of videoRefernce is part of the contract: callers build objects with this key and
 * it is spread into the tab as a prop.
 */
export type MoreInfo = { title: string; content: string; videoRefernce: string };

/** A film about the reminder: on a phone as wide as the window, in a tablet's tray as its texts. */
export function MoreInfoTab({
  title,
  content,
  videoRefernce,
  contentWidth,
}: MoreInfo & { contentWidth: number }) {
  // On a phone the film takes the full window width although the tab lies inside side padding;
  // alignSelf center in the style lets it overflow equally on both sides.
  const { width, isTabletDevice } = useLayout();
  const embedId = useHowToVideo(videoRefernce, false);
  return (
    <View testID="MoreInfoTab" style={styles.tab}>
      {embedId ? (
        <View style={styles.video}>
          <ModularVideo
            data={{ embedId }}
            platform={{ width: isTabletDevice ? contentWidth : width }}
          />
        </View>
      ) : null}
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.content}>{content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: spacing[8] },
  video: { alignSelf: 'center', marginBottom: spacing[16] },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  content: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500 },
});
