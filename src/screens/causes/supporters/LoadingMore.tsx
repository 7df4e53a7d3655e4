import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/loading/Loader';
import { Text } from '@/components/texts/Text';
import { CauseSearchStrings } from '@/strings/causes';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/** The foot of a list that goes on. */
export const LoadingMore = () => (
  <View style={styles.foot}>
    <Loader testID="LoadingMoreLoader" size={height[24]} color={colors.secondary} />
    <Text style={[globalStyles.miniLightFont, globalStyles.colorInk400]}>
      {CauseSearchStrings.loadingMore}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  foot: { alignItems: 'center', gap: spacing[8], paddingTop: spacing[24] },
});
