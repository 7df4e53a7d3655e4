/*
 * Holds the title and body text styles in one place, so that the tabs sharing them look alike.
 */
import { StyleSheet } from 'react-native';

import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

export const tabText = StyleSheet.create({
  title: {
    ...globalStyles.tinySemiBoldFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[8],
  },
  body: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
});
