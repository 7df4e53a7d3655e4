import { format } from 'date-fns/format';

import { Reply, ServiceError, withHeader } from '../http.mjs';
import { KEYS } from '../settings.mjs';
import { createJourneyPages } from '../world/reminder.mjs';

/** Every day is a day of the egg hunt, at one shop. */
function eggHunt({ site, retailers, now }) {
  const shop = retailers.find(({ name }) => name === 'Petalpost');
  const picture = (name) => ({
    fileConnection: {
      totalCount: 1,
      edges: [{ node: { url: `${site}/pictures/campaign/${name}.svg` } }],
    },
  });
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
  return {
    app_modal_cta_text: 'Shop now',
    content_reference: 'egg-hunt',
    event_name: 'Egg hunt',
    daily_campaign_paramsConnection: { edges: [{ node: today }] },
    __typename: 'CampaignSupport',
  };
}

/** The pages of the reminder's journey, each list asked for one of them. */
const journeyLists = Object.fromEntries(
  ['welcome', 'enable', 'info'].map((name) => [
    `all_mandatory_dr_${name}_page`,
    (variables, world) => {
      const page = createJourneyPages(world)[variables[`${name}PageReference`]];
      return { items: page ? [page] : [] };
    },
  ]),
);

/** Administrators invite in the name of their cause. */
const INVITATIONS = {
  'app-cause-to-supporter-referral': {
    heading: 'Grow your supporters',
    paragraph: '<p>Invite people to raise for your cause. It costs them nothing.</p>',
    email_text: 'Support our cause and raise free donations:',
  },
  'app-supporter-to-supporter-referral': {
    heading: 'Invite supporters',
    paragraph: '<p>Invite friends to raise donations with you. It costs them nothing.</p>',
    email_text: 'Join me and raise free donations:',
  },
};

/** The lists are answered whole, with the type names that clients add. */
const lists = ({ site, retailers, now }) => ({
  ...journeyLists,
  all_campaign_support: () => ({ total: 1, items: [eggHunt({ site, retailers, now })] }),
  all_guided_favourites_retailer_category: () => {
    const category = (category_title, icon_name, path) => ({
      category_title,
      icon_name,
      retailer_hashes: retailers
        .filter((retailer) => retailer.category === path)
        .map(({ hash }) => hash),
      __typename: 'GuidedFavouritesRetailerCategory',
    });
    const items = [
      category('Fashion', 'DecoratedFashion', 'fashion'),
      category('Groceries', 'DecoratedGroceries', 'groceries'),
      category('Travel', 'DecoratedTravel', 'travel'),
    ];
    return { total: items.length, items };
  },
  all_referral_section: ({ causeReferralDetailsReference: reference }) => {
    const texts = INVITATIONS[reference];
    const section = {
      ...texts,
      terms_conditions: { href: `${site}/terms/referral/`, __typename: 'Link' },
      app_referral_cta_text: 'Invite supporters',
      __typename: 'ReferralSection',
    };
    return { items: texts ? [section] : [] };
  },
  all_mobile_donation_confirmation: () => {
    const status = (status_key, main_title, status_title, text, reward_title) => ({
      status_key,
      main_title,
      status_title,
      status_description: `<p>${text}</p>`,
      reward_title,
      __typename: 'DonationStatus',
    });
    return {
      total: 1,
      items: [
        {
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
            __typename: 'EligibleAmount',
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
            __typename: 'System',
          },
          __typename: 'MobileDonationConfirmation',
        },
      ],
    };
  },
});

export const graphql = {
  name: 'content GraphQL',
  routes: withHeader('access_token', KEYS.CONTENT_STACK_ACCESS_TOKEN, [
    [
      'POST stacks/:key',
      ({ world, body }) => {
        const { query = '', variables = {} } = body ?? {};
        const known = lists(world);
        const names = Object.keys(known).filter((list) => query.includes(list));
        if (names.length === 0) throw new ServiceError(400, 'The sandbox does not know this query');

        const required = [...query.matchAll(/\$(\w+): String!/g)].map(([, name]) => name);
        const missing = required.find((name) => variables[name] === undefined);
        if (missing) {
          const message = `Variable "$${missing}" of required type "String!" was not provided.`;
          return new Reply(400, { errors: [{ message }] });
        }
        const answer = (name) => ({ ...known[name](variables, world), __typename: 'List' });
        return { data: Object.fromEntries(names.map((name) => [name, answer(name)])) };
      },
    ],
  ]),
};
