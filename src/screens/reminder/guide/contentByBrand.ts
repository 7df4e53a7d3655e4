/*
 * Picks the texts and pictures of the guide's three steps, finding, switching on and allowing, by
 * the brand of the phone. Each branch returns the same three parts, so a caller need not ask for
 * the brand again, but must cope with a missing find picture and with one or two switch-on
 * pictures.
 */
import { DRGuideStrings as strings } from '@/strings/reminder';
import {
  OTHER_SETTINGS_ALLOW,
  OTHER_SETTINGS_DR_ENABLE,
  PIXEL_SETTINGS_ALLOW,
  PIXEL_SETTINGS_APPS,
  PIXEL_SETTINGS_DR_ENABLE,
  SAMSUNG_SETTINGS_ALLOW,
  SAMSUNG_SETTINGS_APPS,
  SAMSUNG_SETTINGS_DR,
  SAMSUNG_SETTINGS_DR_ENABLE,
} from '@/theme/assets';

/** What the three steps look like in the settings of this phone. */
export function contentByBrand(brand: string) {
  // Matched exactly and in lower case: 'Samsung' would land in the default branch.
  switch (brand) {
    case 'samsung':
      return {
        find: { text: strings.tapInstalledAppsSamsung, picture: SAMSUNG_SETTINGS_APPS },
        switchOn: {
          text: strings.tapDonationReminderSamsung,
          pictures: [SAMSUNG_SETTINGS_DR, SAMSUNG_SETTINGS_DR_ENABLE],
        },
        allow: { text: strings.tapAllowSecond, picture: SAMSUNG_SETTINGS_ALLOW, height: 48 },
      };
    case 'google':
      return {
        find: { text: strings.tapInstalledAppsPixel, picture: PIXEL_SETTINGS_APPS },
        switchOn: {
          text: strings.tapDonationReminderPixel,
          pictures: [PIXEL_SETTINGS_DR_ENABLE],
        },
        allow: { text: strings.tapAllowSecond, picture: PIXEL_SETTINGS_ALLOW, height: 144 },
      };
    // An unknown or empty brand ends here, with text alone for the first step.
    default:
      return {
        find: { text: strings.tapIntalledAppsOther, picture: undefined },
        switchOn: {
          text: strings.tapDonationReminderOther,
          pictures: [OTHER_SETTINGS_DR_ENABLE],
        },
        allow: { text: strings.tapAllowSecondOther, picture: OTHER_SETTINGS_ALLOW, height: 96 },
      };
  }
}
