/*
 * Answers content queries by running them with the graphql library against a schema read from a
 * file. For each request a new root value is built from the world, with one property per list.
 * Some properties are finished values and others are functions, which the library calls with the
 * arguments of the field. The library then picks the requested fields out of the result, so the
 * property names here have to match those in the schema.
 */
import { readFileSync } from 'node:fs';
import { format } from 'date-fns/format';
import { buildSchema, graphql as answerQuery } from 'graphql';

import { Reply, ServiceError, withHeader } from '../http.mjs';
import { KEYS } from '../settings.mjs';
import { createJourneyPages } from '../world/reminder.mjs';

/**
 * Read and parsed once, when the module loads, so a change to the schema needs a restart. The path
 * is relative to this module and not to the working directory.
 */
const schema = buildSchema(
  readFileSync(new URL('../world/content.graphql', import.meta.url), 'utf8'),
);

/** Every day is a day of the egg hunt, at one shop. */
function eggHunt({ site, retailers, now }) {
  // The world must have a retailer of this name. The hunt is built for every request, whatever it
  // asks for, so without that shop even unrelated queries would fail on shop.name.
  const shop = retailers.find(({ name }) => name === 'Petalpost');
  const picture = (name) => ({
    fileConnection: {
      totalCount: 1,
      edges: [{ node: { url: `${site}/pictures/campaign/${name}.svg` } }],
    },
  });
  // An empty connection stands for a picture that is not there, so that a reader finds the same
  // shape with no edges.
  const none = { fileConnection: { totalCount: 0, edges: [] } };
  const today = {
    title: 'Egg hunt',
    campaign_date: format(now(), 'yyyy-MM-dd'),
    day_number: 1,
    modal_prize_heading: '<p>You found the egg!</p>',
    modal_prize_content:
      '<p>You are in the draw for a <b>£50 donation</b> to your cause. Come back tomorrow for the next egg.</p>',
    modal_card_heading: `<p>Today's egg was hidden by ${shop.name}</p>`,
    modal_card_content: '<p>Shop with them now and raise a donation as well.</p>',
    retailer_hash: shop.hash,
    retailer_name: shop.name,
    clicked_image: picture('egg-found'),
    static_image: picture('egg'),
    hover_image: none,
    retailer_logo: none,
    __typename: 'CampaignDailyParams',
  };
  // The day is dated by the world's clock and is the only edge, so day_number stays 1 whatever the
  // date.
  return {
    app_modal_cta_text: 'Shop now',
    content_reference: 'egg-hunt',
    event_name: 'Egg hunt',
    daily_campaign_paramsConnection: { edges: [{ node: today }] },
  };
}

/** Administrators invite in the name of their cause. */
const createInvitations = ({ site }) => {
  // Both invitations spread these fields first, so one of them can override a shared field by
  // naming it again afterwards.
  const shared = {
    terms_conditions: { href: `${site}/terms/referral/` },
    app_referral_cta_text: 'Invite supporters',
  };
  return {
    'app-cause-to-supporter-referral': {
      ...shared,
      heading: 'Grow your supporters',
      paragraph: '<p>Invite people to raise for your cause. It costs them nothing.</p>',
      email_text: 'Support our cause and raise free donations:',
    },
    'app-supporter-to-supporter-referral': {
      ...shared,
      heading: 'Invite supporters',
      paragraph: '<p>Invite friends to raise donations with you. It costs them nothing.</p>',
      email_text: 'Join me and raise free donations:',
    },
  };
};

/**
 * The total is taken from the items themselves, so the two cannot disagree; without arguments this
 * is an empty list with total 0.
 */
const list = (...items) => ({ total: items.length, items });

/** A list of the one entry that the query names. */
const named =
  (entries) =>
  ({ where }) => {
    // A query without a "where", or with an unknown reference, finds undefined here and gets the
    // empty list, not an error.
    const entry = entries[where?.content_reference];
    return entry ? list(entry) : list();
  };

/** What `content.graphql` promises. */
const createLists = (world) => ({
  all_mandatory_dr_welcome_page: named(createJourneyPages(world)),
  all_mandatory_dr_enable_page: named(createJourneyPages(world)),
  all_mandatory_dr_info_page: named(createJourneyPages(world)),
  all_referral_section: named(createInvitations(world)),
  all_campaign_support: list(eggHunt(world)),
  // As a function this runs only when a query asks for the field, so other queries do not pay for
  // filtering the retailers three times.
  all_guided_favourites_retailer_category: () => {
    // The path is compared with the retailer's own category, while the title and the icon are only
    // for display. A category without retailers stays in the list with no hashes.
    const category = (category_title, icon_name, path) => ({
      category_title,
      icon_name,
      retailer_hashes: world.retailers
        .filter((retailer) => retailer.category === path)
        .map(({ hash }) => hash),
    });
    return list(
      category('Fashion', 'DecoratedFashion', 'fashion'),
      category('Groceries', 'DecoratedGroceries', 'groceries'),
      category('Travel', 'DecoratedTravel', 'travel'),
    );
  },
  all_mobile_donation_confirmation: () => {
    const status = (status_key, main_title, status_title, text, reward_title) => ({
      status_key,
      main_title,
      status_title,
      status_description: `<p>${text}</p>`,
      reward_title,
    });
    // One entry carries the texts for all three statuses, and a reader picks its own by
    // status_key.
    return list({
      title: 'Donation confirmation',
      content_reference: 'donation-confirmation',
      donation_status: [
        status(
          'Pending',
          'Your donation is pending',
          'Why is it pending?',
          'The shop <b>checks</b> each purchase first.',
          'You may have earned a stamp',
        ),
        status(
          'Confirmed',
          'Your donation is confirmed',
          'What happens next?',
          'It is paid out with the next payment.',
          'You have earned a stamp',
        ),
        status(
          'Declined',
          'Your donation was declined',
          'Why was it declined?',
          'The shop told us that the order was returned.',
          'Keep collecting stamps',
        ),
      ],
      eligible_amount: {
        title: 'Eligible amount spent',
        description: '<p>Without VAT and delivery.</p>',
      },
      system: {
        branch: 'main',
        created_at: '2024-01-01T00:00:00.000Z',
        updated_at: '2024-01-01T00:00:00.000Z',
        created_by: 'u1',
        updated_by: 'u1',
        uid: 'dc1',
        version: 1,
        content_type_uid: 'mobile_donation_confirmation',
        locale: 'en-gb',
      },
    });
  },
});

export const graphql = {
  name: 'content GraphQL',
  routes: withHeader('access_token', KEYS.CONTENT_STACK_ACCESS_TOKEN, [
    [
      'POST stacks/:key',
      async ({ world, body, params }) => {
        if (params.key !== KEYS.CONTENT_STACK_API_KEY) throw new ServiceError(404, 'No such stack');
        // The library reports a faulty query in "errors" and does not throw. A query that cannot
        // be parsed or does not fit the schema yields no data and so status 400, while one that
        // fails in a nullable field keeps its remaining data and is answered with 200 and the
        // errors beside it.
        const { data, errors } = await answerQuery({
          schema,
          source: body?.query ?? '',
          variableValues: body?.variables,
          rootValue: createLists(world),
        });
        return new Reply(data ? 200 : 400, { data, errors });
      },
    ],
  ]),
};
