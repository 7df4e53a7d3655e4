import { ServiceError } from '../http.mjs';
import { startSession } from './sessions.mjs';
import { page } from './website.mjs';

/** A phone opens the app's own links; in a browser the app takes them from its address. */
const linkIntoApp = (link, { referer }) =>
  referer ? `${new URL(referer).origin}/?link=${encodeURIComponent(link)}` : link;

/** Stands for Apple's page and the way back from it. "returnTo" is Base64 of a link into the app. */
export const appleSignInRoutes = [
  [
    'GET auth/apple-id/login',
    ({ world, query, headers }) => {
      const returnTo = Buffer.from(query.returnTo ?? '', 'base64').toString('latin1');
      if (!returnTo.startsWith('qby://')) throw new ServiceError(400, 'returnTo names no app link');
      const [member] = world.members;
      const { fingerprint } = startSession(world, member);
      const way = (fp, text) =>
        `<li><a href="${linkIntoApp(returnTo.replace('[FP]', fp), headers)}">${text}</a></li>`;
      return page(
        'Sign in with Apple',
        `<p>A pretend Apple page.</p><ul>${way(fingerprint, `Continue as ${member.user.firstName}`)}${way(
          '',
          'Continue with an Apple ID that has no account',
        )}</ul>`,
      );
    },
  ],
];
