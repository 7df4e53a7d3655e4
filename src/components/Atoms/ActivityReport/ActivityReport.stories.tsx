/*
 * Shows the report button inside a padded frame, with a handler that does nothing when the button
 * calls it.
 */
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { ActivityReport } from '@/components/buttons/ActivityReport';
import { spacing } from '@/theme';

export default {
  title: 'Atoms/ActivityReport',
  component: ActivityReport,
  decorators: [inFrame({ padding: spacing[16] })],
} satisfies Presentation<typeof ActivityReport>;

export const Basic: Story<typeof ActivityReport> = { args: { onPress: () => {} } };
