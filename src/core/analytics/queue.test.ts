import type { SentRequest } from '../http/testing';
import type { AnalyticRecord } from './posting';

/**
 * Has to be the key under which the queue saves, or the tests would look at the wrong entry.
 */
const SAVED = '@qbyEventQueue';
const navigation = { navigate: jest.fn() };

/**
 * Without an `isBulkEvent` field, such a record is posted as a single event.
 */
const record = (event: string, retryCount = 1) => ({ event, retryCount }) as AnalyticRecord;

/** A fresh run of the app on a device whose storage holds the given queue. */
async function launch(savedText?: string) {
  // The queue keeps its state in module variables, so only a reset gives an empty one. The modules
  // are required after it, so that the test and the queue share the same storage and service.
  jest.resetModules();
  const { storage } = require('@/platform/storage') as typeof import('@/platform/storage');
  const { fakeService, OFFLINE } = require('../http/testing') as typeof import('../http/testing');
  const queue = require('./queue') as typeof import('./queue');
  if (savedText === undefined) await storage.removeItem(SAVED);
  else await storage.setItem(SAVED, savedText);

  // Read anew for each request, so a test can change it between posts.
  const network = { isUp: false, delay: 0 };
  const sent = fakeService(async () => {
    if (network.delay) await new Promise((resolve) => setTimeout(resolve, network.delay));
    return network.isUp ? {} : OFFLINE;
  });
  return {
    ...queue,
    network,
    /** What has been posted since the last look, with the number of the attempt. */
    posted: () =>
      sent.splice(0).map(({ body }: SentRequest) => {
        // Taking the entries out with `splice(0)` means that the next call shows only later posts.
        const { event, retryCount } = body as { event: string; retryCount: number };
        return `${event} ${retryCount}`;
      }),
    saved: async () =>
      (JSON.parse((await storage.getItem(SAVED)) ?? 'null') as AnalyticRecord[] | null)?.map(
        (entry) => `${(entry as { event: string }).event} ${entry.retryCount}`,
      ),
  };
}

/**
 * Even with 0 ms this lets pending promises settle, which saves and posts need.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a failed event is saved and posted again, later after each failure', async () => {
  const app = await launch();
  app.initializeEventQueue(null, navigation, true);
  app.queueFailedEvent(record('a'));
  await pass();
  expect(await app.saved()).toEqual(['a 2']);
  expect(app.posted()).toEqual([]);

  // The first wait is 10 seconds. The failure doubles it to 20, hence nothing after 19,999 ms and
  // a post 1 ms later.
  await pass(10_000);
  expect(app.posted()).toEqual(['a 2']);
  expect(await app.saved()).toEqual(['a 3']);

  await pass(19_999);
  expect(app.posted()).toEqual([]);
  app.network.isUp = true;
  await pass(1);
  expect(app.posted()).toEqual(['a 3']);
  expect(await app.saved()).toEqual([]);

  // The success has set the wait back to 10 seconds.
  app.queueFailedEvent(record('b'));
  await pass(10_000);
  expect(app.posted()).toEqual(['b 2']);
});

test('the events of a start are safe until it is over, and then leave one at a time', async () => {
  const savedText = JSON.stringify([record('earlier', 3)]);
  const app = await launch(savedText);
  Object.assign(app.network, { isUp: true, delay: 3000 });
  app.holdEvents();
  app.sendRecord(record('a'));
  app.initializeEventQueue(savedText, navigation, true);
  app.sendRecord(record('b'));
  // Three timed passes come due in this time, and each only sets the timer again because events
  // are held.
  await pass(30_000);
  expect(app.posted()).toEqual([]);
  expect(await app.saved()).toEqual(['earlier 3', 'a 1', 'b 1']);

  app.releaseEvents();
  // Sent while the first post is under way, so it joins the running pass as a new record.
  app.sendRecord(record('c'));
  // Each row starts with the record being posted; the rest is what storage still holds, since a
  // record leaves the queue before its post.
  for (const [posted, ...waiting] of [
    ['earlier 3', 'a 1', 'b 1', 'c 1'],
    ['a 1', 'b 1', 'c 1'],
    ['b 1', 'c 1'],
    ['c 1'],
  ]) {
    await pass();
    expect(app.posted()).toEqual([posted]);
    expect(await app.saved()).toEqual(waiting);
    await pass(3000);
  }
});

test('a record is posted 25 times at most, over all launches', async () => {
  const app = await launch(JSON.stringify([record('a', 24), record('b', 25)]));
  app.initializeEventQueue(JSON.stringify([record('a', 24), record('b', 25)]), navigation, true);
  await pass();
  // Both posts fail. 24 is below the limit and returns as 25, while 25 has reached it and is
  // dropped.
  expect(app.posted()).toEqual(['a 24', 'b 25']);
  expect(await app.saved()).toEqual(['a 25']);

  await pass(20_000);
  expect(app.posted()).toEqual(['a 25']);
  expect(await app.saved()).toEqual([]);
  expect(app.queueFailedEvent(record('c', 25))).toBe(false);
});

test('everything is dropped after four days without a connection', async () => {
  const app = await launch();
  app.initializeEventQueue(null, navigation, true);
  app.queueFailedEvent(record('a'));
  await pass(10_000);
  // The waits run from 20,000 ms to 327,680,000 ms, which makes 15 passes after the first. The
  // next doubling gives 655,360,000 ms, beyond the maximum, so the queue is emptied although the
  // record is only at attempt 17.
  for (let wait = 20_000; wait < 345_600_000; wait *= 2) await pass(wait);
  expect(app.posted()).toHaveLength(16);
  expect(await app.saved()).toEqual([]);
});

test('an event that fails before the start-up has read the queue joins what was saved', async () => {
  const savedText = JSON.stringify([record('earlier', 4)]);
  const app = await launch(savedText);
  app.queueFailedEvent(record('new'));
  await pass();
  expect(await app.saved()).toEqual(['earlier 4', 'new 2']);

  // The start-up read the storage before the new event reached it.
  app.network.isUp = true;
  // The first save has already merged the stored records, so this older text is ignored and
  // 'earlier' is not added twice.
  app.initializeEventQueue(savedText, navigation, true);
  await pass();
  expect(app.posted()).toEqual(['earlier 4', 'new 2']);
  expect(await app.saved()).toEqual([]);
});

test('starting again while a pass is under way neither doubles nor loses events', async () => {
  const savedText = JSON.stringify([record('a', 2)]);
  const app = await launch(savedText);
  app.initializeEventQueue(savedText, navigation, true);
  // Finds a post under way, so it only sets a timer, which the end of the running pass replaces.
  app.initializeEventQueue(savedText, navigation, true);
  app.queueFailedEvent(record('b'));
  await pass();
  expect(app.posted()).toEqual(['a 2']);
  // 'b 2' is neither new nor part of the running batch, so it waits; 'a' fails and lines up behind
  // it.
  expect(await app.saved()).toEqual(['b 2', 'a 3']);

  await pass(20_000);
  expect(app.posted()).toEqual(['b 2', 'a 3']);
});

// The first text is broken JSON; the other two parse, but not to a list.
test.each(['{"a":', '{"a":1}', 'null'])(
  'the unreadable queue %s fails one launch only',
  async (text) => {
    const app = await launch(text);
    expect(() => app.initializeEventQueue(text, navigation, true)).toThrow();
    await pass();
    expect(await app.saved()).toEqual([]);

    app.initializeEventQueue(null, navigation, true);
    app.queueFailedEvent(record('a'));
    app.network.isUp = true;
    await pass(10_000);
    expect(app.posted()).toEqual(['a 2']);
  },
);

test('several events of one post go to the address for them and count as one', async () => {
  const app = await launch();
  const bulk: AnalyticRecord = {
    isBulkEvent: true,
    retryCount: 1,
    events: [record('a'), record('b')] as never,
  };
  app.queueFailedEvent(bulk);
  // No reset has happened since the launch, so this is the same module that the queue posts
  // through.
  const { fakeService } = require('../http/testing') as typeof import('../http/testing');
  const sent = fakeService(() => ({}));
  await app.postExistingAnalyticEvents();
  expect(sent).toEqual([
    expect.objectContaining({
      url: expect.stringMatching(/analytics\/event\/bulk$/),
      body: { ...bulk, retryCount: 2 },
    }),
  ]);
});
