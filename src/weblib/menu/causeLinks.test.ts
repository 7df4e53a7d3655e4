/*
 * Checks the menu made for a member with six causes, for a stranger and for a member with none.
 * Each case starts from a fresh menu and compares it at the end with another fresh one, so a
 * change to the site's own data would show.
 */
import { processCauseLinksCurrier } from './causeLinks';
import type { CauseMenuItem } from './menuItems';

/**
 * `bigDonations` stands last, so its move to second place can be seen.
 */
const ids = ['home', 'missingDonations', 'myCauses', 'offers', 'bigDonations'];
const makeNavData = () => ({
  nav: {
    items: ids.map((id) => ({
      id,
      hidden: id === 'myCauses',
      categories: { items: [] as CauseMenuItem[] },
    })),
  },
});
const causes = [1, 2, 3, 4, 5, 6].map((id) => ({ id, name: `Cause ${id}`, uri: `cause-${id}` }));

test('who administers causes finds the first four in the menu', () => {
  const navData = makeNavData();
  const adminCauses = [
    { ...causes[0], uri: 'a/b?c' },
    { ...causes[1], uri: 'caf%C3%A9' },
    ...causes.slice(2),
  ];
  const process = processCauseLinksCurrier({ navData, user: { id: 42, adminCauses } });
  const { items } = process().nav;
  expect(items.map(({ id }) => id)).toEqual(['home', 'myCauses', 'offers', 'bigDonations']);

  const { hidden, categories } = items[1];
  expect(hidden).toBe(false);
  // A slash or question mark within a `uri` is escaped, while `caf%C3%A9`, escaped already, is not
  // escaped twice.
  expect(categories?.items.map(({ href }) => href)).toEqual([
    '/causes/a%2Fb%3Fc/',
    '/causes/caf%C3%A9/',
    '/causes/cause-3/',
    '/causes/cause-4/',
  ]);
  expect(categories?.items[1]).toMatchObject({ thumbnail: '/images/no-image.svg' });
  expect(categories?.items[1].subcategories[0].href).toBe('/settings/cause/2/cause-page/');

  // The function can be called again and gives the same menu.
  expect(process().nav.items).toEqual(items);
  expect(navData).toEqual(makeNavData());
});

test.each([
  ['a stranger', false as const],
  ['a member without causes', { id: 42, adminCauses: [] }],
])('%s finds the big donations second', (_, user) => {
  const navData = makeNavData();
  const changed = processCauseLinksCurrier({ navData, user })();
  expect(changed.nav.items.map(({ id }) => id)).toEqual([
    'home',
    'bigDonations',
    'missingDonations',
    'myCauses',
    'offers',
  ]);
  expect(changed.nav.items[3].hidden).toBe(true);
  // Feeding the result back in changes nothing: what is already second is taken out and put back
  // there.
  expect(processCauseLinksCurrier({ navData: changed, user })()).toEqual(changed);
  expect(navData).toEqual(makeNavData());
});
