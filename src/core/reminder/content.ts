/** Texts and pictures of the Android reminder's screens. Experiments may name an entry of their own. */
import { deviceInfo } from '@/platform/deviceInfo';

import { reportFailure } from '../analytics/reportFailure';
import { ContentCacheClient } from '../api/ContentCacheClient';
import { isAndroid } from '../config/device';
import { findVariant } from '../flags/variant';

/**
 * Entry is the shape as stored and Content what the screens get. read turns one into the other and
 * may throw when a required part is absent.
 */
type Source<Entry, Content> = {
  experiment: string;
  type: string;
  defaultId: string;
  read: (entry: Entry) => Content;
};

/**
 * A failed request, null and an empty string all end as undefined, so the loader can go on to the
 * default entry with a plain ||.
 */
async function findEntry<Entry>(type: string, id: string) {
  try {
    return (await ContentCacheClient.getContentByTypeAndId<Entry | null>(type, id)) || undefined;
  } catch {
    return undefined;
  }
}

/**
 * Builds a loader for one kind of entry: it asks for the member's variant, fetches the entry that
 * the variant names or else the default, and passes it through read. The returned function rejects
 * when neither entry can be had or read throws.
 */
const loader =
  <Entry, Content>({ experiment, type, defaultId, read }: Source<Entry, Content>) =>
  async (memberId: string) => {
    const variant = await findVariant(experiment, memberId, {
      manufacturer: deviceInfo.getBrand(),
      platform: isAndroid() ? 'Android' : 'iOS',
    });
    // Without a variant or a reference this is undefined, and the default entry is asked for
    // straight away.
    const chosenId = variant?.variantData?.reference as string | undefined;
    // The requests run one after the other, and the second is made only if the first yields
    // nothing. With the reference 'own' and no such entry, 'own' is requested and then defaultId.
    const entry =
      (chosenId && (await findEntry<Entry>(type, chosenId))) ||
      (await findEntry<Entry>(type, defaultId));
    if (!entry) throw new Error(`There is no entry of the type ${type}`);
    try {
      // read has to stay synchronous: the promise of an async one would be returned without being
      // awaited, and its failure would bypass the catch below.
      return read(entry);
    } catch (error) {
      reportFailure('Error fetching Android DR settings', error);
      // Thrown again so that the caller learns of the failure instead of getting undefined as
      // content.
      throw error;
    }
  };

type Address = { url?: string };

type ReminderBenefit = {
  mediaType?: string;
  image?: { phone?: Address; tabletPortrait?: Address; tabletLandscape?: Address };
  lottie?: { file?: { url?: string; uid?: string } };
  carouselTitle?: string;
  description?: string;
};

/**
 * tab1 and its two description holders are required, so an entry without them fails to load. tab2
 * may be absent.
 */
type SettingsEntry = {
  tab1: {
    tabContent?: ReminderBenefit[] | null;
    drEnableContent: { description?: string };
    drDisableContent: { description?: string };
  };
  tab2?: { title?: string; description?: string; videoContentReference?: string } | null;
};

export const loadReminderSettings = loader({
  experiment: 'android-donation-reminder-setting',
  type: 'android_dr_setting',
  defaultId: 'dr-android-setting-default',
  // Missing benefits become an empty list and missing texts of tab2 become '', while enabledText
  // and disabledText may stay undefined.
  read: ({ tab1, tab2 }: SettingsEntry) => ({
    benefits: tab1.tabContent ?? [],
    enabledText: tab1.drEnableContent.description,
    disabledText: tab1.drDisableContent.description,
    moreInfo: {
      title: tab2?.title ?? '',
      content: tab2?.description ?? '',
      videoRefernce: tab2?.videoContentReference ?? '',
    },
  }),
});

type SuccessEntry = {
  headerTitle?: string;
  contentTitle?: string;
  contentText?: string;
  retailersList?:
    { image: { url: string }; retailerLink: { href?: string; title?: string } }[] | null;
  callToAction?: { ctaText?: string } | null;
};

export const loadReminderSuccess = loader({
  experiment: 'android-donation-reminder-success',
  type: 'android_dr_success_screen',
  defaultId: 'android-dr-success-default',
  // Plain texts fall back to ''. A retailer needs both image and retailerLink: one without either
  // makes the whole load fail, not just its own row.
  read: (entry: SuccessEntry) => ({
    headerTitle: entry.headerTitle ?? '',
    contentTitle: entry.contentTitle ?? '',
    contentText: entry.contentText ?? '',
    retailers: (entry.retailersList ?? []).map(({ image, retailerLink }) => ({
      imageUrl: image.url,
      linkUrl: retailerLink.href ?? '',
      linkText: retailerLink.title ?? '',
    })),
    buttonText: entry.callToAction?.ctaText ?? '',
  }),
});

/**
 * Derived from read, so a field added there shows up here by itself.
 */
export type ReminderSuccess = Awaited<ReturnType<typeof loadReminderSuccess>>;

type PermissionEntry = {
  termsTitle?: string;
  lessInfoContent?: string;
  moreInfoContent?: string;
  agreeButtonText?: string;
  disagreeButtonText?: string;
};

/** What the accessibility permission is used for. Asking for it does not depend on these texts. */
export async function loadReminderPermission(): Promise<PermissionEntry> {
  try {
    const entry = await ContentCacheClient.getContentByTypeAndId<PermissionEntry | null>(
      'android_dr_permissions',
      'android_dr_accessibility_permissions',
    );
    // An entry that is null gives the same empty object as a failed request, so callers handle one
    // case: each text may be undefined.
    return entry || {};
  } catch (error) {
    reportFailure('Error fetching android dr permission from content stack', error);
    return {};
  }
}
