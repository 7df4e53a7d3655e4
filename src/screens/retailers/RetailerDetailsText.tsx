/*
 * Shows a retailer's name above a piece of information, each cut off after two lines. `type`
 * affects the name alone.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type RetailerDetailsTextProps = {
  name: string;
  information: string;
  /** Of the name. */
  type?: 'centered' | 'notCentered';
};

export function RetailerDetailsText({
  name,
  information,
  type = 'notCentered',
}: RetailerDetailsTextProps) {
  // In a style array the later entry wins, so `centered` overrides the left alignment in
  // `styles.name`. For `notCentered` the entry is `false`, which React Native skips.
  return (
    <View testID="Retailer Card Information">
      <Text numberOfLines={2} style={[styles.name, type === 'centered' && styles.centered]}>
        {name}
      </Text>
      <Text numberOfLines={2} style={styles.information}>
        {information}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  name: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    textAlign: 'left',
    marginBottom: spacing[2],
  },
  centered: { textAlign: 'center' },
  information: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
});
