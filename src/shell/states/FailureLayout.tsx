import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/pictures/glyphMaps';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type Props = { glyph: GlyphName<'zuny-icons'>; title: string; children: ReactNode };

/**
 * What the offline and the error screen share: a glyph, a title and what can be done about it. It
 * scrolls, since with large texts the only way out may lie below the screen's edge.
 */
export function FailureLayout({ glyph, title, children }: Props) {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.column}>
        <Icon
          name={glyph}
          iconSet="zuny-icons"
          size={36}
          color={colors.ink300}
          style={styles.glyph}
        />
        <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk400, styles.title]}>
          {title}
        </Text>
        {children}
      </View>
    </ScrollView>
  );
}

export const failureText = [
  globalStyles.tinyLightFont,
  globalStyles.colorInk400,
  { textAlign: 'center' as const },
];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing[24],
  },
  column: { width: 320, maxWidth: '100%', alignItems: 'center', paddingHorizontal: spacing[16] },
  glyph: { marginBottom: spacing[16] },
  title: { marginBottom: spacing[4], textAlign: 'center' },
});
