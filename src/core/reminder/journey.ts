/** The pages of the journey that asks a new member to switch the reminder on. */
import { queryContent } from '../api/queryContent';
import { isIOS } from '../config/device';
import { useExperiment } from '../flags/features';

/**
 * Spliced into the query wherever a picture is selected. readPicture relies on this shape, so the
 * two change together.
 */
const PICTURE = `{
  phoneConnection { edges { node { url } } }
  tabletConnection { edges { node { url } } }
}`;

/**
 * Unlike PICTURE, a step's image also brings its dimensions, and there is one image rather than
 * one for phones and one for tablets.
 */
const STEP = `{
  title
  description
  imageConnection { edges { node { url dimension { height width } } } }
}`;

/**
 * Fetches the three pages in one request, each filtered by its own reference. The field names are
 * repeated in the types below, and since the query is a string, the compiler does not notice when
 * they drift apart.
 */
export const GET_MANDATORY_DONATION_REMINDER_PAGES = `
  query GetMandatoryDonationReminderPages(
    $welcomePageReference: String!
    $enablePageReference: String!
    $infoPageReference: String!
  ) {
    all_mandatory_dr_welcome_page(where: { content_reference: $welcomePageReference }) {
      items {
        background_image ${PICTURE}
        cta { label url }
        heading_text
        subheading_text
      }
    }
    all_mandatory_dr_enable_page(where: { content_reference: $enablePageReference }) {
      items {
        subheading_text
        heading_text
        cta { label url }
        background_image ${PICTURE}
        heading_image ${PICTURE}
        link { label url }
      }
    }
    all_mandatory_dr_info_page(where: { content_reference: $infoPageReference }) {
      items {
        cta { label url }
        modal_title
        heading_text
        subheading_text
        guide {
          step_one ${STEP}
          step_two ${STEP}
          step_three ${STEP}
        }
      }
    }
  }
`;

type Text = string | null;
/**
 * Both a null connection and an empty edges list stand for no node; firstNode treats them alike.
 */
type Connection<Node> = { edges: { node: Node }[] } | null;
type Picture = Record<'phoneConnection' | 'tabletConnection', Connection<{ url: string }>> | null;

export type JourneyLink = { label: Text; url: Text } | null;

type WelcomePage = {
  heading_text: Text;
  subheading_text: Text;
  cta: JourneyLink;
  background_image: Picture;
};

/**
 * Includes all the fields of WelcomePage, which lets readWelcomePage read the shared part of both
 * pages.
 */
type EnablePage = WelcomePage & { heading_image: Picture; link: JourneyLink };

type GuideStep = {
  title: Text;
  description: Text;
  imageConnection: Connection<{ url: string; dimension: { height: number; width: number } }>;
};

type InfoPage = {
  cta: JourneyLink;
  modal_title: Text;
  heading_text: Text;
  subheading_text: Text;
  guide: Record<'step_one' | 'step_two' | 'step_three', GuideStep>;
};

type Items<Page> = { items: Page[] };

type Answer = {
  all_mandatory_dr_welcome_page: Items<WelcomePage>;
  all_mandatory_dr_enable_page: Items<EnablePage>;
  all_mandatory_dr_info_page: Items<InfoPage>;
};

/**
 * Takes the first node and ignores further ones. Edges of [{ node: { url: 'logo' } }] give { url:
 * 'logo' }; an empty list, null or undefined gives undefined.
 */
const firstNode = <Node>(connection?: Connection<Node>) => connection?.edges[0]?.node;

/**
 * A picture that is null still gives an object, with phone and tablet undefined, so users of it
 * need no null check on the object itself.
 */
const readPicture = (picture: Picture) => ({
  phone: firstNode(picture?.phoneConnection)?.url,
  tablet: firstNode(picture?.tabletConnection)?.url,
});

export type JourneyPicture = ReturnType<typeof readPicture>;

const readWelcomePage = (page: WelcomePage) => ({
  headingText: page.heading_text,
  subheadingText: page.subheading_text,
  cta: page.cta,
  backgroundImage: readPicture(page.background_image),
});

/**
 * The picture is required here, whereas a page's pictures may be absent. One step without it makes
 * loadJourney reject as a whole.
 */
function readStep({ title, description, imageConnection }: GuideStep) {
  const image = firstNode(imageConnection);
  if (!image) throw new Error(`The step "${title}" has no picture`);
  return { title, description, image };
}

/**
 * The three named steps become an array in the order in which they are to be followed.
 */
const readInfoPage = ({ guide, ...page }: InfoPage) => ({
  modalTitle: page.modal_title,
  headingText: page.heading_text,
  subheadingText: page.subheading_text,
  cta: page.cta,
  steps: [guide.step_one, guide.step_two, guide.step_three].map(readStep),
});

/**
 * Items beyond the first are ignored. An empty list throws, so no journey is built from only some
 * of its pages.
 */
function first<Page>({ items: [page] }: Items<Page>) {
  if (!page) throw new Error('A page is missing');
  return page;
}

/** Which pages they are depends on the member's variant; who is in none has no journey. */
export async function loadJourney(memberId: string) {
  // Awaited like an ordinary async function, despite a name that reads like a React hook.
  const variant = await useExperiment('mandatory-donation-reminder-flow-experiment', memberId, {
    isIOS: isIOS(),
  });
  // The empty object keeps the destructuring from throwing when there is no variant; all three
  // references are then undefined.
  const { welcomePageReference, enablePageReference, infoPageReference } =
    variant?.variantData ?? {};
  // The query declares its variables as String!, so under the GraphQL rules a request that leaves
  // one out is an error. That is how a member without a variant ends up with a rejected promise.
  const answer = await queryContent<Answer>(GET_MANDATORY_DONATION_REMINDER_PAGES, {
    welcomePageReference,
    enablePageReference,
    infoPageReference,
  });
  const enablePage = first(answer.all_mandatory_dr_enable_page);
  // The enable page is read as a welcome page first and then gets its own two fields. Of its link
  // only the label is passed on, not the url.
  return {
    welcomePage: readWelcomePage(first(answer.all_mandatory_dr_welcome_page)),
    enablePage: {
      ...readWelcomePage(enablePage),
      headingImage: readPicture(enablePage.heading_image),
      linkLabel: enablePage.link?.label,
    },
    infoPage: readInfoPage(first(answer.all_mandatory_dr_info_page)),
  };
}

/**
 * Follows what loadJourney returns, so the screens' type needs no upkeep of its own.
 */
export type MDRJourneyData = Awaited<ReturnType<typeof loadJourney>>;
