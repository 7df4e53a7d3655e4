/*
 * Adapts the site's header menu to the visitor, working on copies. With causes to administer,
 * `myCauses` is shown and filled, and `missingDonations` is dropped; without any, `myCauses` is
 * hidden and `bigDonations` moves up. Items are found by id, so one that the menu lacks is passed
 * over.
 */
import type { Member } from '../clients/fetchUser';
import { makeCauseMenuItem } from './menuItems';

type MenuItem = { id: string; hidden?: boolean; categories?: { items: object[] } };

/** The site's own has more fields, which it gets back. */
export type NavData = { nav: { items: MenuItem[] } };

const SHOWN_CAUSES = 4;

const changeMyCauses = (items: MenuItem[], change: (item: MenuItem) => Partial<MenuItem>) =>
  items.map((item) => (item.id === 'myCauses' ? { ...item, ...change(item) } : item));

/**
 * Takes the item out and puts it behind the first of the rest: `a, b, c` with `c` becomes `a, c,
 * b`. An unknown id leaves the order alone.
 */
function moveToSecondPlace(items: MenuItem[], id: string) {
  const [first, ...rest] = items.filter((item) => item.id !== id);
  const moved = items.filter((item) => item.id === id);
  // `first` is missing when the menu is empty or holds nothing but the moved item.
  return first ? [first, ...moved, ...rest] : moved;
}

/** The site's menu, made for who administers causes and who does not. The site's own stays as it is. */
export const processCauseLinksCurrier =
  <Site extends NavData>({ navData, user }: { navData: Site; user?: Member | false }) =>
  (): Site => {
    const { items } = navData.nav;
    const withItems = (changed: MenuItem[]) => ({
      ...navData,
      nav: { ...navData.nav, items: changed },
    });

    const causes = (user && user.adminCauses) || [];
    if (!causes.length) {
      const withoutCauses = changeMyCauses(items, () => ({ hidden: true }));
      return withItems(moveToSecondPlace(withoutCauses, 'bigDonations'));
    }

    const entries = causes.slice(0, SHOWN_CAUSES).map(makeCauseMenuItem);
    return withItems(
      changeMyCauses(
        items.filter(({ id }) => id !== 'missingDonations'),
        ({ categories }) => ({ hidden: false, categories: { ...categories, items: entries } }),
      ),
    );
  };
