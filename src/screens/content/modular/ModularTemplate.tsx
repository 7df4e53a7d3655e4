import type { ComponentType } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Animation } from '@/components/pictures/Animation';
import { ModularVideo } from '@/components/pictures/ModularVideo';
import { Spacer } from '@/components/layout/Spacer';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { replaceVars, type PlaceholderValues } from '@/core/helpers/text';
import type { ModularBlock } from '@/core/api/ContentCacheClient';
import { spacing } from '@/theme';

import { CallToAction, LinkButton, Share } from './actions';
import type { BlockProps, ModularPlatform } from './blocks';
import { GeneralImage, ImageColumns, LogoImage } from './images';
import { ModularCarousel } from './ModularCarousel';
import { BodyText, HorizontalLine, Subtitle, Title } from './texts';

/** What draws each kind of block. A kind that the app does not know yet is left out. */
const BLOCKS = new Map<string, ComponentType<BlockProps<never>>>(
  Object.entries({
    title: Title,
    subtitle: Subtitle,
    bodyText: BodyText,
    callToAction: CallToAction,
    horizontalLine: HorizontalLine,
    share: Share,
    linkButton: LinkButton,
    spacer: Spacer,
    logoImage: LogoImage,
    generalImage: GeneralImage,
    imageColumns: ImageColumns,
    carousel: ModularCarousel,
    video: ModularVideo,
    animation: Animation,
  }),
);

type Entry = { text?: string };
type DrawableBlock = { Block: ComponentType<BlockProps<never>>; entry: Entry };

/** A block's first key names its kind; of the entries below it only the first one is drawn. */
function readBlock(block: ModularBlock | null): DrawableBlock | [] {
  const [kind] = Object.keys(block ?? {});
  const entries = block?.[kind]?.[kind];
  const Block = BLOCKS.get(kind);
  return Block && Array.isArray(entries) && entries[0] ? { Block, entry: entries[0] } : [];
}

function FilledBlock({ Block, entry, ...props }: DrawableBlock & Omit<BlockProps<never>, 'data'>) {
  const { substitutions } = props;
  const data =
    entry.text && substitutions
      ? { ...entry, text: replaceVars(entry.text, substitutions) }
      : entry;
  return <Block {...props} data={data as never} />;
}

type ModularTemplateProps = {
  modularBlocks: ModularBlock[];
  platform: ModularPlatform;
  /** Stand in place of "{{causeName}}" and its like. */
  substitutions?: PlaceholderValues;
};

/** Draws the blocks of a page of the content service, one below the other. */
export function ModularTemplate({ modularBlocks, platform, substitutions }: ModularTemplateProps) {
  return (
    <FlatList
      data={modularBlocks.flatMap(readBlock)}
      renderItem={({ item }) => (
        // What an editor got wrong costs its block alone.
        <ErrorHandler subject={item.entry}>
          <View style={styles.block}>
            <FilledBlock {...item} platform={platform} substitutions={substitutions} />
          </View>
        </ErrorHandler>
      )}
      keyExtractor={(_, position) => String(position)}
      // The page opens with its first blocks. The others follow, and all stay: none is loaded twice.
      initialNumToRender={8}
      windowSize={201}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { maxWidth: platform.width }]}
    />
  );
}

const styles = StyleSheet.create({
  // One column, in the middle of a page that has more room than the blocks may use.
  content: { flexGrow: 1, width: '100%', alignSelf: 'center', paddingBottom: spacing[16] },
  // A text is as wide as its words, a button as the page.
  block: { alignItems: 'flex-start', marginBottom: spacing[16] },
});
