import { StyleSheet, View } from 'react-native';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { GlyphName } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

type ListEmptyComponentProps = {
  iconName: GlyphName<'zuny-icons'>;
  text: string;
};

/** What a list shows when it has nothing to show. */
export function ListEmptyComponent({ iconName, text }: ListEmptyComponentProps) {
  return (
    <View testID="ListEmptyContainer" style={styles.container}>
      <Icon iconSet="zuny-icons" name={iconName} size={48} color={colors.ink300} />
      <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk400, styles.message]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: spacing[8], textAlign: 'center' },
});
