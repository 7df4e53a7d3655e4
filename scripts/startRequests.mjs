import { REST_MS } from './startScript.mjs';

/** Without a delay, requests that don't wait for one another would still seem to. */
const LATENCY_MS = 200;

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
 * Opens the app and counts the requests to the services, without the reports that nobody waits for:
 * the rounds until the text shows, and until the screen is at rest those that ask once more for the
 * same.
 */
export async function readStartRequests(context, url, text) {
  const page = await context.newPage();
  const calls = [];
  page.on('requestfinished', (request) => {
    if (!['xhr', 'fetch'].includes(request.resourceType())) return;
    if (request.url().includes('/analytics/')) return;
    const { startTime, responseEnd } = request.timing();
    const question = [request.method(), request.url(), request.postData()].join(' ');
    calls.push({ question, start: startTime, end: startTime + responseEnd });
  });
  const session = await context.newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: LATENCY_MS,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
  await page.goto(url);
  await page.getByText(text).first().waitFor();
  const rounds = countRounds(calls);
  await page.waitForTimeout(REST_MS);
  await page.close();

  const asked = new Set();
  const repeated = calls
    .map(({ question }) => question)
    .filter((question) => asked.size === asked.add(question).size);
  return { rounds, count: calls.length, repeated };
}
