import { makeCauses } from './causes.mjs';
import { addSampleMembers } from './members.mjs';
import { makeRetailers } from './retailers.mjs';

/** One world for all services: the same members, causes, retailers and donations everywhere. */
export function createWorld({ site, edition, now = () => new Date() }) {
  let lastId = 9000;
  const world = {
    site,
    edition,
    now,
    nextId: () => ++lastId,
    retailers: makeRetailers(site),
    causes: makeCauses(site),
    members: [],
    transactions: [],
    visits: [],
    sessions: new Map(),
  };
  addSampleMembers(world);
  return world;
}
