/*
 * Feeds makeYearlyData small answers of the service and checks the pages and the overview that
 * come out, or that it throws. The helper `year` fills in what a test leaves out, so each test
 * names only the part it is about.
 */
import type { SummaryPlaybackYearlyStats } from '@/core/api/playback';

import { makeYearlyData } from './yearlySummary';

const overview = { page_title: 'Your year' } as SummaryPlaybackYearlyStats['wrappedSummaryData'];
/**
 * The given lists replace the empty defaults, even with undefined or null. `general` has no
 * default. To leave out the overview a test must pass null, since undefined would bring the
 * default back.
 */
const year = (lists: object, wrappedSummaryData = overview) =>
  ({ wrappedData: { personal: [], cause: [], ...lists }, wrappedSummaryData }) as never;

test('every list that has pages opens with a welcome of its own', () => {
  const item = { screen_type: 'cause tb percent', big_number: '38%' };
  const data = makeYearlyData(year({ cause: [item, {}], general: [{}] }), 'Owls');
  expect(data.personalStats).toEqual([]);
  expect(data.causeStats).toHaveLength(3);
  expect(data.causeStats[0]).toMatchObject({
    pageId: 'welcome page cause',
    title: 'Owls \nhas been paid this Donation\u00a0Day',
    background: '#C6FFF7',
    isWelcomeScreen: true,
  });
  expect(data.causeStats[1]).toMatchObject({ pageId: 'cause tb percent', titleAmount: '38%' });
  // An item without any fields still makes a page, with empty texts.
  expect(data.causeStats[2]).toMatchObject({ titleAmount: '', title: '', shareCopy: '' });
  expect(data.generalStats[0]).toMatchObject({ pageId: 'welcome page general' });
});

test("without the cause's name its pages stand by themselves", () => {
  const { causeStats } = makeYearlyData(year({ cause: [{ big_number: '38%' }] }), '');
  expect(causeStats.map(({ titleAmount }) => titleAmount)).toEqual(['38%']);
});

test('an overview without lists shows none', () => {
  // The single personal item keeps the answer from failing for want of pages, and a `general` that
  // is no list counts as empty.
  const { wrappedSummaryData } = makeYearlyData(year({ personal: [{}], general: 'none' }), '');
  expect(wrappedSummaryData).toMatchObject({ statsCards: [], bulletPoints: [] });
});

// Only the first case reaches the check for pages. The others throw earlier, when a property of
// undefined or null is read.
test.each([
  ['no page at all', year({ general: [] })],
  ['no list for the member', year({ personal: undefined, cause: [{}] })],
  ['no list for the cause', year({ personal: [{}], cause: null })],
  ['no overview', year({ personal: [{}] }, null as never)],
  ['nothing', {} as never],
])('an answer with %s is a failure', (_, stats) => {
  expect(() => makeYearlyData(stats, 'Owls')).toThrow();
});
