/*
 * Shows the supporters tab to a signed-in member and checks how its list is read, extended,
 * renewed and retried. Both leaderboard requests are mocks that each test answers for itself.
 * Nothing really scrolls here, so the end of the list is told by hand, through its event or its
 * `onEndReached` prop. Lengths are read from the `data` of the list, as a `FlatList` need not draw
 * all its rows.
 */
import {
  act,
  fireEvent,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { receivedUserData } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { Text } from '@/components/texts/Text';

import { CAUSE, showAsMember } from '../testing';
import { TopSupportersTabView } from './TopSupportersTabView';

const getLeaderboard = jest.spyOn(ApiClient, 'getLeaderboard');
const getLeaderboardMe = jest.spyOn(ApiClient, 'getLeaderboardMe');

/**
 * The ids start at 1 on each page while names and places run on: `page(16, 2)` has ids 1 and 2,
 * places 16 and 17, and amounts 1984 and 1983.
 */
const page = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    name: `Supporter ${from + index}`,
    avatar: AppConfig.noImage,
    amountRaised: 2000 - from - index,
    position: from + index,
  }));

const OWN = {
  supporter: {
    user: { name: 'Ada', avatar: null },
    leaderboard: { amountRaised: 4.5, position: 1234 },
  },
};

beforeEach(() => {
  // A reset also drops answers queued by an earlier test and never used.
  getLeaderboard.mockReset();
  getLeaderboardMe.mockReset().mockResolvedValue(OWN);
});

const show = (adminCauseId?: number) =>
  showAsMember(<TopSupportersTabView adminCauseId={adminCauseId} spinner={<Text>Loading</Text>} />);

const reachEnd = () => fireEvent(screen.getByTestId('TopSupportersList'), 'endReached');

test('reads the supporters page by page until a page is empty', async () => {
  getLeaderboard
    .mockResolvedValueOnce(page(1, 15))
    .mockResolvedValueOnce(page(16, 2))
    .mockResolvedValue([]);
  const { events } = show();
  expect(screen.getByText('Loading')).toBeTruthy();
  expect(await screen.findByText('1,234')).toBeTruthy();
  expect(screen.getByText('You')).toBeTruthy();
  expect(screen.getByText('£1,999.00')).toBeTruthy();

  // The list tells more than once that its end is near.
  reachEnd();
  reachEnd();
  await waitFor(() => expect(screen.getByTestId('TopSupportersList').props.data).toHaveLength(17));
  reachEnd();
  await waitForElementToBeRemoved(() => screen.queryByText('loading more results...'));
  reachEnd();
  // The offset is the number of rows read: 0, 15, then 17 after a page of only 2. That short page
  // does not end the list; the empty one does, so the last `reachEnd` adds no call. Nor does the
  // doubled one, which finds a page on its way.
  expect(getLeaderboard.mock.calls).toEqual([
    [15, 0, 15],
    [15, 15, 15],
    [15, 17, 15],
  ]);
  await waitFor(() => expect(events('cause')).toEqual(['leaderboardShowMore']));
});

test('who comes back finds the list anew as far as it was read, and as it was when that fails', async () => {
  getLeaderboard.mockResolvedValueOnce(page(1, 15)).mockResolvedValueOnce(page(16, 2));
  const { comeBack, events } = show();
  await screen.findByText('Supporter 1');
  await act(async () => reachEnd());

  // The new answers start at place 101, so old rows cannot pass for new ones.
  getLeaderboard.mockReset();
  getLeaderboard.mockResolvedValueOnce(page(101, 15)).mockResolvedValueOnce(page(116, 3));
  await comeBack();
  const rows = () => screen.getByTestId('TopSupportersList').props.data;
  // There were 17 rows, so 15 are too few and a second page is read; 18 are enough, which makes
  // two calls. Renewing is not reported as showing more.
  expect(rows()).toEqual([...page(101, 15), ...page(116, 3)]);
  expect(getLeaderboard).toHaveBeenCalledTimes(2);
  expect(events('cause')).toEqual(['leaderboardShowMore']);

  getLeaderboard.mockRejectedValue(new Error('500'));
  await comeBack();
  expect(rows()).toHaveLength(18);
});

test('a failure of either request can be tried again', async () => {
  getLeaderboard.mockResolvedValue(page(1, 3));
  // Only the member's own entry fails, yet the list that did arrive is not shown either.
  getLeaderboardMe.mockRejectedValueOnce(new Error('500'));
  const { events } = show();
  expect(await screen.findByText('There was an issue fetching the supporter list')).toBeTruthy();
  expect(screen.queryByText('Supporter 1')).toBeNull();
  fireEvent.press(screen.getByText('Retry'));
  expect(await screen.findByText('Supporter 1')).toBeTruthy();
  expect(events('cause')).toEqual([
    'monitoringEvent: There was an issue fetching the supporter list',
  ]);
});

test('after a failed page only the member asks again', async () => {
  getLeaderboard.mockResolvedValueOnce(page(1, 15)).mockRejectedValueOnce(new Error('500'));
  show();
  await screen.findByText('Supporter 1');
  // Taken beforehand, because the list leaves the screen once the page has failed and can then no
  // longer be found.
  const { onEndReached } = screen.getByTestId('TopSupportersList').props;
  await act(async () => onEndReached());
  expect(screen.getByText('Retry')).toBeTruthy();
  // The list goes on telling of its end while it leaves.
  await act(async () => onEndReached());
  expect(getLeaderboard).toHaveBeenCalledTimes(2);
});

test.each([
  ['nothing', null],
  ['no member', { supporter: null }],
  ['a member without a place', { supporter: { ...OWN.supporter, leaderboard: null } }],
])('when the service knows %s, the list stands by itself', async (_, answer) => {
  getLeaderboard.mockResolvedValue(page(1, 3));
  getLeaderboardMe.mockResolvedValue(answer);
  show();
  expect(await screen.findByText('Supporter 1')).toBeTruthy();
  expect(screen.queryByText('You')).toBeNull();
});

test('the list of another cause has no place for the member', async () => {
  getLeaderboard.mockResolvedValue([]);
  // Stands for a cause the member does not support.
  show(99);
  expect(await screen.findByText('No supporters yet')).toBeTruthy();
  expect(screen.queryByText('Your position')).toBeNull();
  expect(getLeaderboardMe).not.toHaveBeenCalled();
});

test('a late page never joins the list of the next cause', async () => {
  let answerLate = (_: ReturnType<typeof page>) => {};
  // The second page stays open until the test calls `answerLate`.
  getLeaderboard.mockResolvedValueOnce(page(1, 15)).mockReturnValueOnce(
    new Promise((resolve) => {
      answerLate = resolve;
    }),
  );
  const { store, events } = show();
  await screen.findByText('Supporter 1');
  reachEnd();

  getLeaderboard.mockResolvedValue(page(501, 2));
  const { user } = store.getState().appState;
  act(() => void store.dispatch(receivedUserData({ user, cause: { ...CAUSE, id: 16 } })));
  expect(screen.queryByText('Supporter 1')).toBeNull();
  await screen.findByText('Supporter 501');
  // Fifteen rows for the old cause arrive after the new list of two. They must neither be added
  // nor be reported as shown.
  await act(async () => answerLate(page(16, 15)));
  expect(screen.getByTestId('TopSupportersList').props.data).toHaveLength(2);
  expect(events('cause')).toEqual([]);
});
