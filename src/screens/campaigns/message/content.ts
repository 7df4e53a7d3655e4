/** A single-page message as the content service has it, and as the screen draws it. */
import { LogoWithTitleVariant } from '@/components/illustrations/LogoWithTitleVariant';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { contentColour } from '@/core/content/colours';
import { fetchMessageEntry } from '@/core/content/messages';
import type { AppState } from '@/core/store/slices/appState';
import { colors } from '@/theme';

type Pictures = Partial<
  Record<'phone' | 'tabletPortrait' | 'tabletLandscape', { url?: string } | null>
>;

/**
 * The shape is promised by a cast in loadMessageContent, not checked. Optional fields may be
 * missing, and makeMessageContent sets the defaults for the texts and the logo.
 */
type MessageEntry = {
  content: {
    imageStyle?: string;
    logo?: string;
    title?: string;
    paragraph?: string;
    secondaryParagraph?: string;
    htmlParagraph?: string;
    secondaryHtmlParagraph?: string;
    callToAction: {
      appLink?: string | null;
      link?: { title?: string; href?: string } | null;
    };
    dismissCtaText?: string;
    mediaType?: string;
    image?: Pictures | null;
    lottie?: { file?: { url?: string; uid?: string } | null } | null;
    video?: { embeddedYoutubeVideo?: { uid?: string }[] | null } | null;
  };
  colours?: {
    background?: string;
    title?: string;
    paragraph?: string;
    secondaryParagraph?: string;
    /** Names a colour of the theme. */
    dismiss?: string;
  } | null;
};

/** Texts that may hold placeholders for what the marketing platform knows of the member. */
export type MessageTexts = Record<
  'title' | 'paragraph' | 'secondaryParagraph' | 'htmlParagraph' | 'secondaryHtmlParagraph',
  string
>;

/**
 * The five texts, mainButton and dismissButton are empty strings when the entry lacks them, so
 * code such as checkForDynamicContent can search the texts without a check for undefined.
 */
export type SinglePageMessageContent = MessageTexts & {
  isCentred: boolean;
  isLogoVisible: boolean;
  logoVariant: LogoWithTitleVariant;
  mainButton: string;
  /** Where the main button leads. */
  buttonCta: string;
  dismissButton: string;
  backgroundColor?: string;
  titleColor?: string;
  paragraphColor?: string;
  secondaryParagraphColor?: string;
  /**
   * The theme colour of the name in the entry: 'ink400' when it names none, undefined for a name
   * that the theme lacks.
   */
  dismissButtonColor?: string;
  mediaType?: string;
  image?: Pictures | null;
  lottie?: MessageEntry['content']['lottie'];
  /**
   * Holds the embedId from the video's own entry. It is undefined unless mediaType is 'video' and
   * the first embedded video has a uid.
   */
  videoUrl?: string;
};

const LOGOS: Partial<Record<string, LogoWithTitleVariant>> = {
  '1': LogoWithTitleVariant.PrimaryInk,
  '2': LogoWithTitleVariant.PrimaryWhite,
  '3': LogoWithTitleVariant.Ink,
  '4': LogoWithTitleVariant.White,
};

/** A name may hold signs that HTML would take for its own. "&" stays: some names come encoded. */
export const escapeForHtml = (value: string) =>
  value.replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/** Each placeholder is filled once, at its first place. */
function fillInMember(html: string, { user, cause }: Pick<AppState, 'user' | 'cause'>) {
  const { amount, currency } = user.amountRaised ?? {};
  // The keys must match the names between the braces, with one space on each side. A member with
  // 12.5 raised in GBP gets "12.5 GBP", one without an amount "0 GBP".
  const values = {
    CAUSE_NAME: cause.name,
    FIRST_NAME: user.firstName,
    LAST_NAME: user.lastName,
    AMOUNT_RAISED: `${amount || 0} ${currency || 'GBP'}`,
  };
  // Placeholders of other names stay in the text, where checkForDynamicContent can still find
  // them.
  return Object.entries(values).reduce(
    // A function as replacement: "$&" in a name is text, not a reference to the match.
    (text, [name, value]) => text.replace(`{{ ${name} }}`, () => escapeForHtml(value ?? '')),
    html,
  );
}

async function findVideo({ mediaType, video }: MessageEntry['content']) {
  // Becomes false, undefined or the uid, so one falsy check covers a message of another kind and a
  // video that is not filled in.
  const uid = mediaType === 'video' && video?.embeddedYoutubeVideo?.[0]?.uid;
  if (!uid) return undefined;
  const entry = await ContentCacheClient.getContentByUid<{ embedId?: string } | null>(uid);
  return entry?.embedId;
}

/** The main button's destination: a place in the app wins over a web page. */
function readDestination({ appLink, link }: MessageEntry['content']['callToAction']) {
  // An empty appLink counts as none. A link without href gives an empty string, but with neither
  // appLink nor link the whole message fails to load.
  if (appLink) return appLink;
  if (!link) throw new Error('The message has no destination');
  return link.href ?? '';
}

/** Reports its failure. */
export async function loadMessageContent(
  reference: string,
  member: Pick<AppState, 'user' | 'cause'>,
): Promise<SinglePageMessageContent> {
  // The handler reports and throws again, so the await either gives an answer or leaves the
  // function. The cast adds no check.
  const entry = (await fetchMessageEntry(reference).catch(
    reportAs(reference),
  )) as MessageEntry | null;
  if (!entry) throw new Error(`There is no message ${reference}`);
  // makeMessageContent is async, so even the plain throw in readDestination arrives here as a
  // rejection and is reported.
  return makeMessageContent(entry, member).catch(reportAs(reference));
}

/**
 * Takes the reference first and returns the handler for catch. The throw at its end keeps the
 * promise rejected; without it a failed load would resolve to undefined.
 */
const reportAs = (reference: string) => (error: unknown) => {
  Analytics.submit(Category.Monitoring, 'monitoringEvent', Level.Error, {
    message: 'Error fetching Single Page Message',
    reference,
    error,
  });
  throw error;
};

async function makeMessageContent(
  { content, colours }: MessageEntry,
  member: Pick<AppState, 'user' | 'cause'>,
): Promise<SinglePageMessageContent> {
  const { callToAction, mediaType, image, lottie } = content;
  // A missing logo counts as '1', which is PrimaryInk. '0' hides the logo, and an unknown code
  // such as '7' shows it as PrimaryWhite.
  const logo = content.logo ?? '1';
  return {
    isCentred: content.imageStyle === 'centred',
    isLogoVisible: logo !== '0',
    logoVariant: LOGOS[logo] ?? LogoWithTitleVariant.PrimaryWhite,
    title: content.title ?? '',
    paragraph: content.paragraph ?? '',
    secondaryParagraph: content.secondaryParagraph ?? '',
    htmlParagraph: fillInMember(content.htmlParagraph ?? '', member),
    secondaryHtmlParagraph: fillInMember(content.secondaryHtmlParagraph ?? '', member),
    mainButton: callToAction.link?.title ?? '',
    buttonCta: readDestination(callToAction),
    dismissButton: content.dismissCtaText ?? '',
    backgroundColor: contentColour(colours?.background),
    titleColor: contentColour(colours?.title),
    paragraphColor: contentColour(colours?.paragraph),
    secondaryParagraphColor: contentColour(colours?.secondaryParagraph),
    dismissButtonColor: (colors as Record<string, string | undefined>)[
      colours?.dismiss || 'ink400'
    ],
    mediaType,
    image,
    lottie,
    videoUrl: await findVideo(content),
  };
}
