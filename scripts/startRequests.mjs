import { setTimeout } from 'node:timers/promises';

import { findRepeated, untilQuiet } from '../e2e/start.mjs';
import { PATHS } from '../sandbox/settings.mjs';
import { waitUntilSeen } from './startTimes.mjs';

/** Much longer than the app works on an answer, so that its own time adds no round. */
const DELAY_MS = 1000;

/** Android sends no more requests at once to one host. */
const CONNECTIONS = 5;

/** Gives what holds a request back as a slow network would, and tells when it was on its way. */
function slowNetwork() {
  const calls = {};
  const send = async (turn) => {
    await turn;
    const start = performance.now();
    await setTimeout(DELAY_MS);
    return { start, end: performance.now() };
  };
  return (url) => {
    const { pathname } = new URL(url);
    // Outside the sandbox each service has a host of its own.
    const service = Object.values(PATHS).find((path) => pathname.startsWith(path));
    const earlier = (calls[service] ??= []);
    // All take equally long, so that they end in their order.
    const call = send(earlier.at(-CONNECTIONS));
    earlier.push(call);
    return call;
  };
}

/** A request that starts after one of the current round has ended begins the next round. */
function countRounds(calls) {
  let rounds = 0;
  let firstEnd = 0;
  for (const { start, end } of calls.toSorted((one, other) => one.start - other.start)) {
    const isNext = start >= firstEnd;
    if (isNext) rounds += 1;
    firstEnd = isNext ? end : Math.min(firstEnd, end);
  }
  return rounds;
}

/**
 * Opens the app and gives the requests that ask once more for the same, and the rounds that went by
 * until the text was seen. Reports of events count in neither: nobody waits for them.
 */
export async function readStartRequests(context, url, text, sandbox) {
  const page = await context.newPage();
  const answered = [];
  const holdBack = slowNetwork();
  // Held back here, because to the browser all services are one host. Pictures are not: a phone has
  // them from the start before.
  await page.route(`${sandbox.site}/**`, async (route) => {
    const request = route.request();
    if (['xhr', 'fetch'].includes(request.resourceType())) {
      const call = await holdBack(request.url());
      if (!request.url().includes('/analytics/')) answered.push(call);
    }
    // The page may be closed by now.
    await route.continue().catch(() => {});
  });
  const earlier = sandbox.requests.length;
  await page.goto(url);
  await page.evaluate(waitUntilSeen, text);
  const rounds = countRounds(answered);
  await untilQuiet(sandbox.requests);
  await page.close();
  return { rounds, repeated: findRepeated(sandbox.requests.slice(earlier)) };
}
