import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { Loader } from './Loader';

/** The spinner in the middle of a page that has nothing to show yet. */
export const LoadingContainer = () => (
  <View testID="LoadingContainer" style={styles.page}>
    <Loader color={colors.primary} size={48} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
