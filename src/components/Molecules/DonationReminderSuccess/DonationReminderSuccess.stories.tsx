/*
 * Catalogue entry for the screen shown after donation reminders are enabled, given a full area to
 * fill.
 */
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { DonationReminderSuccess } from '@/screens/reminder/success/DonationReminderSuccess';
import { DR_SUCCESS_IOS } from '@/theme/assets';

export default {
  title: 'Molecules/DonationReminderSuccess',
  component: DonationReminderSuccess,
  decorators: [inFullArea()],
} satisfies Presentation<typeof DonationReminderSuccess>;

/**
 * The picture is a bundled theme asset handed over directly, not wrapped in a { uri } object.
 */
export const Basic: Story<typeof DonationReminderSuccess> = {
  args: {
    heading: 'All set!',
    subheading: 'Donation Reminder now enabled',
    onPress: () => {},
    buttonText: 'Continue',
    imageSource: DR_SUCCESS_IOS,
  },
};
