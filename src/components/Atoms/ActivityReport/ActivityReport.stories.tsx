import { View } from 'react-native';

import type { Presentation, Story } from '@/catalogue/framework';
import { ActivityReport } from '@/components/buttons/ActivityReport';
import { spacing } from '@/theme';

export default {
  title: 'Atoms/ActivityReport',
  component: ActivityReport,
} satisfies Presentation<typeof ActivityReport>;

export const Basic: Story<typeof ActivityReport> = (args) => (
  <View style={{ padding: spacing[16] }}>
    <ActivityReport {...args} onPress={() => {}} />
  </View>
);
