/** Reads the content service's entries from the cache that the fundraising service keeps of them. */
import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { httpClient } from '../http/httpClient';

/** A picture or file of the content service. */
export type ContentAsset = { uid: string; filename: string };

/** `{[kind]: {[kind]: entries}}`: the first key names the block's kind. */
export type ModularBlock = Record<string, Record<string, unknown>>;

/** The picture's record, its address or its id. */
export type PagePicture = ContentAsset | { url?: string } | string | null;

export type ModularPageSettings = {
  backgroundColour?: string;
  backgroundImagePhone?: PagePicture;
  backgroundImageTablet?: PagePicture;
  closeIconColour?: string;
  campaignTag?: string;
};

/** An entry of the content type "mobile_app_modular_template". */
export type ModularTemplateEntry = {
  contentReference?: string;
  page?: ModularPageSettings;
  modularBlocks: ModularBlock[];
};

export type DonationConfirmationCopy = {
  header: string;
  body: string;
  footer: string;
  button: string;
  messageTitle: string;
  messageBody: string;
  addLink: boolean;
};

/** An answer to a request for an entry of one content type; only the first item counts. */
type StoredItems = { Items: { payload: { S: string } }[] };

type StoredCopy = Pick<DonationConfirmationCopy, 'header' | 'body' | 'footer' | 'button'> & {
  message_title: string;
  message_body: string;
  add_link: boolean;
};

type StoredCause = {
  cause_name: string;
  cause_description: string;
  cause_hash: string;
  cause_logo: ContentAsset | null;
  cause_image: ContentAsset | null;
};

export type FeaturedCauseRecord = {
  name: string;
  description: string;
  causeHash: string;
  logo: ContentAsset | null;
  image: ContentAsset | null;
};

type Options = { headers?: Record<string, string>; params?: object };

const request = async <Answer>(url: string, options: Options) =>
  (await httpClient.get<Answer>(url, { ...options, timeout: AppConfig.apiTimeoutMs })).data;

const requestStored = (url: string, headers: { uid: string } | { content_reference: string }) =>
  request<StoredItems>(url, { headers });

const readPayload = <Entry>({ Items }: StoredItems): { entry?: Entry } =>
  JSON.parse(Items[0].payload.S);

function readEntry<Entry>(answer: StoredItems): Entry {
  const { entry } = readPayload<Entry>(answer);
  if (!entry) throw new Error('The stored record has no entry');
  return entry;
}

/** Runs one step and reports its failure, under a message of its own, before it goes on. */
async function reportedAs<Result>(
  message: string,
  step: () => Result | Promise<Result>,
): Promise<Result> {
  try {
    return await step();
  } catch (error) {
    reportFailure(message, error);
    throw error;
  }
}

/** Tells a failed request and an unreadable answer apart in its reports. */
async function readStored<Result>(
  reader: string,
  ask: () => Promise<StoredItems>,
  read: (answer: StoredItems) => Result,
) {
  const answer = await reportedAs(`${reader} threw an error`, ask);
  return reportedAs(`${reader} JSON parse threw an error`, () => read(answer));
}

const getContentByTypeAndId = <Entry = unknown>(type: string, id: string): Promise<Entry> =>
  request(AppConfig.v2ContentCacheEndpoint, { params: { type, id } });

/** Gives an entry, or the record of a picture or file. */
const getContentByUid = <Entry = unknown>(uid: string): Promise<Entry> =>
  request(`${AppConfig.v2ContentCacheEndpoint}uid`, { params: { uid } });

export const ContentCacheClient = {
  getContentByTypeAndId,
  getContentByUid,

  /** Gives nothing for a uid without an entry. */
  getContentStackContent: <Entry = unknown>(url: string, uid: string) =>
    readStored(
      'getContentStackContent',
      () => requestStored(url, { uid }),
      (answer) => readPayload<Entry>(answer).entry,
    ),

  getOnboardingData: <Card = unknown>() =>
    reportedAs('getOnboardingData threw an error', async () => {
      const answer = await requestStored(AppConfig.onboardingContentUrl, {
        content_reference: AppConfig.onboardingContentReference,
      });
      const { carousel } = readEntry<{ carousel?: Card[] }>(answer);
      if (!carousel) throw new Error('The entry has no carousel');
      return carousel;
    }),

  getDonationConfirmationCopy: () =>
    readStored(
      'getDonationConfirmationCopy',
      () =>
        requestStored(AppConfig.donationConfirmationUrl, {
          content_reference: 'donation-confirmation-content',
        }),
      (answer): DonationConfirmationCopy => {
        const entry = readEntry<StoredCopy>(answer);
        return {
          header: entry.header,
          body: entry.body,
          footer: entry.footer,
          button: entry.button,
          messageTitle: entry.message_title,
          messageBody: entry.message_body,
          addLink: entry.add_link,
        };
      },
    ),

  /** An unreadable answer is reported twice: for itself and for the whole operation. */
  getFeaturedCauses: () =>
    reportedAs('getFeaturedCauses threw an error', async () => {
      const answer = await requestStored(AppConfig.featuredCauseUrl, {
        content_reference: 'mobile_app_featured_cause_list',
      });
      return reportedAs('getFeaturedCauses JSON parse threw an error', () =>
        readEntry<{ featured_causes: StoredCause[] }>(answer).featured_causes.map(
          (cause): FeaturedCauseRecord => ({
            name: cause.cause_name,
            description: cause.cause_description,
            causeHash: cause.cause_hash,
            logo: cause.cause_logo,
            image: cause.cause_image,
          }),
        ),
      );
    }),

  /** Gives null when there is no referral content. */
  getReferralContent: <Entry = unknown>() =>
    readStored(
      'getReferralContent',
      () =>
        requestStored(AppConfig.referralContentUrl, {
          content_reference: 'mobile_app_supporter_referral',
        }),
      (answer) => (answer.Items.length === 0 ? null : readEntry<Entry>(answer)),
    ),

  /** The next payment date as cause administrators are told it. */
  getCauseNextPaymentDate: <Entry = unknown>() =>
    reportedAs('getCauseNextPaymentDate threw an error', () =>
      getContentByUid<Entry>(AppConfig.causeNextPaymentContentId),
    ),

  /** A header that cannot be read has no content; the home screen does without it. */
  getHomePageHeader: async <Entry = unknown>(id: string) => {
    const type = AppConfig.contentStackTypes.homeHeader;
    try {
      const content = await getContentByTypeAndId<Entry>('home_header', id);
      return { type, content };
    } catch (error) {
      reportFailure('getHomePageHeader threw an error', error);
      return { type, content: null };
    }
  },
};
