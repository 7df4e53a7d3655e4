/*
 * Puts the sandbox together: services mounted by path, one router and server in front of them, and
 * a context that all handlers share. The server must listen before the world is made, because the
 * world needs the site's address and port 0 is settled only then. A reset runs the same `fill` as
 * the start.
 */
import { controlPanel } from './control.mjs';
import { createFaults } from './faults.mjs';
import { createRouter, serve, ServiceError } from './http.mjs';
import { pictures } from './pictures.mjs';
import { api } from './services/api.mjs';
import { content, storedContent } from './services/content.mjs';
import { flags, TOGGLES } from './services/flags.mjs';
import { graphql } from './services/graphql.mjs';
import { instoreApi, instoreLogin } from './services/instore.mjs';
import { stamps } from './services/rewards.mjs';
import { search } from './services/search.mjs';
import {
  causeStats,
  marketing,
  marketingProxy,
  referrals,
  summaryPlayback,
  supporterList,
} from './services/statistics.mjs';
import { helpCentre, joinSite, shareImages, website } from './services/website.mjs';
import { PATHS } from './settings.mjs';
import { createContent } from './world/content.mjs';
import { createWorld } from './world/index.mjs';

const KEPT_REQUESTS = 2000;

/** Starts the stand-ins of every outside service on one loopback port. Port 0 takes a free one. */
export async function startSandbox({ port = 4010, edition = 'quillbury', now, slowMs } = {}) {
  const requests = [];
  const faults = createFaults({ ServiceError, slowMs });
  // The server spreads this object into each call, so the world, content and reset added further
  // down reach the handlers. The toggles are copied to keep `TOGGLES` as the defaults for a reset.
  const context = { toggles: { ...TOGGLES }, requests, faults };

  const mounts = {
    [PATHS.api]: api,
    [PATHS.search]: search,
    [PATHS.referrals]: referrals,
    [PATHS.support]: helpCentre,
    [PATHS.contentCacheV1]: storedContent,
    [PATHS.contentCacheV2]: content,
    [PATHS.contentGraphql]: graphql,
    [PATHS.featureFlags]: flags,
    [PATHS.stamps]: stamps,
    [PATHS.supporterList]: supporterList,
    [PATHS.causeStats]: causeStats,
    [PATHS.marketingProxy]: marketingProxy,
    [PATHS.marketing]: marketing,
    [PATHS.instoreLogin]: instoreLogin,
    [PATHS.instoreApi]: instoreApi,
    [PATHS.summaryPlayback]: summaryPlayback,
    [PATHS.pictures]: pictures,
    [PATHS.join]: joinSite,
    [PATHS.shareImages]: shareImages,
    '/sandbox': controlPanel,
    '/': website,
  };

  const server = await serve({
    port,
    route: createRouter(mounts),
    context,
    faults: faults.apply,
    record(call) {
      requests.push(call);
      // Drops the oldest request, so the log never holds more than 2000.
      if (requests.length > KEPT_REQUESTS) requests.shift();
    },
  });

  const site = `http://localhost:${server.address().port}`;
  // The world and content are replaced, but the toggles and requests are changed in place: the
  // caller and the context hold references to them, which a new object or array would leave stale.
  const fill = () => {
    context.world = createWorld({ site, edition, now });
    context.content = createContent(context.world);
    Object.assign(context.toggles, TOGGLES);
    faults.clear();
    requests.length = 0;
  };
  context.reset = fill;
  context.services = Object.values(mounts).map(({ name }) => name);
  fill();

  return {
    site,
    requests,
    faults,
    // A getter, because a reset puts a new world in the context; a plain property would go on
    // showing the first.
    get world() {
      return context.world;
    },
    toggles: context.toggles,
    reset: fill,
    close: () =>
      new Promise((resolve) => {
        // Without this, a request left hanging by the "silent" fault would keep `close` from ever
        // finishing.
        server.closeAllConnections();
        server.close(resolve);
      }),
  };
}
