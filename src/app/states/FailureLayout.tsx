/*
 * Centres one narrow column on a white screen: a glyph, the title under it, then whatever the
 * caller passes as children. The children are drawn as given, without the title's styles, and
 * bring their own texts and buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/glyphMaps';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type Props = { glyph: GlyphName<'zuny-icons'>; title: string; children: ReactNode };

/** What the offline and the error screen share: a glyph, a title and what can be done about it. */
export function FailureLayout({ glyph, title, children }: Props) {
  return (
    <View style={styles.screen}>
      <View style={styles.column}>
        <Icon
          name={glyph}
          iconSet="zuny-icons"
          size={36}
          color={colors.ink300}
          style={styles.glyph}
        />
        <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk300, styles.title]}>
          {title}
        </Text>
        {children}
      </View>
    </View>
  );
}

/**
 * `as const` keeps the type at the literal 'center'. In a plain array, outside
 * `StyleSheet.create`, it would widen to `string`, which a text style does not accept.
 */
export const failureText = [
  globalStyles.tinyLightFont,
  globalStyles.colorInk300,
  { textAlign: 'center' as const },
];

/**
 * The column is 320 wide where there is room, and `maxWidth` lets it shrink: in a window of 280 it
 * takes 280, padding included.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  column: { width: 320, maxWidth: '100%', alignItems: 'center', paddingHorizontal: spacing[16] },
  glyph: { marginBottom: spacing[16] },
  title: { marginBottom: spacing[4], textAlign: 'center' },
});
