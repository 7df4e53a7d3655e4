/*
 * Builds menu entries from links and causes. The public page of a cause is addressed by its `uri`,
 * its settings pages by its `id`; both pass through a helper for paths first, as they come from
 * data.
 */
import { addressPart, pathSegment } from '../../core/http/paths';
import type { AdminCause } from '../clients/fetchUser';

export const makeLink = (title: string, href: string) => ({ title, href });

/**
 * Taken from the function, so a change to what it returns changes the type too.
 */
export type CauseMenuItem = ReturnType<typeof makeCauseMenuItem>;

/** What the menu offers for a cause that the member administers. */
export function makeCauseMenuItem({ name, uri, id, logoHttps }: AdminCause) {
  // For the id 2 this is `/settings/cause/2`, with which each settings link below begins.
  const settings = `/settings/cause/${pathSegment(id)}`;
  return {
    header: name,
    title: name,
    href: `/causes/${addressPart(uri)}/`,
    thumbnail: logoHttps || '/images/no-image.svg',
    subcategories: [
      makeLink('View/edit my page', `${settings}/cause-page/`),
      makeLink('Manage my cause info', `${settings}/cause-information/`),
      makeLink('View donations and reports', `${settings}/transactions/`),
    ],
    more: {
      title: 'Tools and guides',
      links: [
        makeLink('Refer a friend', '/referrals/'),
        makeLink('Raise more', '/raisemore'),
        makeLink('Manage Supporter Communications', `${settings}/supporter-communications/`),
        makeLink('Invite a Promoter', `${settings}/roles/`),
      ],
    },
  };
}
