/*
 * Drives `useLoaded` and `usePages` through small components, with a service whose answers the
 * tests hold back. Every question is kept in the order it was asked, and a test settles it by that
 * number, late or out of turn if need be. What is then on the screen shows which answers counted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, FlatList } from 'react-native';

import { Text } from '../texts/Text';
import { ifLoaded, Loaded } from './Loaded';
import { useLoaded } from './useLoaded';
import { usePages } from './usePages';

type Answer = { resolve(value: unknown): void; reject(error: Error): void };

/** Answers when the test says so. */
function slowService() {
  // A question keeps its number for good, so a retry gets a new one: if question 1 fails, asking
  // again makes question 2.
  const answers: Answer[] = [];
  const ask = jest.fn(
    (..._question: unknown[]) =>
      new Promise<never>((resolve, reject) => {
        answers.push({ resolve: resolve as Answer['resolve'], reject });
      }),
  );
  return {
    ask,
    // The async `act` lets the promise's followers and the drawing they cause run before the test
    // goes on.
    answer: (index: number, value: unknown) => act(async () => answers[index].resolve(value)),
    fail: (index: number) => act(async () => answers[index].reject(new Error('away'))),
  };
}

const refresh = () => fireEvent.press(screen.getByText('Refresh'));

describe('a page', () => {
  const { ask, answer, fail } = slowService();

  function Greeting({ id }: { id: string }) {
    // A filter is a record: it reads the same with every drawing, but is another object.
    const page = useLoaded(({ name }: { name: string }) => ask(name), { name: id });
    return (
      <Loaded of={page} placeholder={<Text>Wait</Text>}>
        {(greeting) => <Text>{greeting}</Text>}
      </Loaded>
    );
  }

  test('shows only what is asked for now, and fails in place until it is there', async () => {
    const { rerender } = render(<Greeting id="first" />);
    rerender(<Greeting id="second" />);
    // This answers the question for `first` after the key has become `second`, so it must not
    // appear.
    await answer(0, 'Hello first');
    expect(screen.getByText('Wait')).toBeOnTheScreen();

    await fail(1);
    expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
    refresh();
    await fail(2);
    refresh();
    // The second retry is still on its way here, and the failure stays in place until an answer
    // comes instead of giving way to the placeholder.
    expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
    await answer(3, 'Hello second');
    expect(screen.getByText('Hello second')).toBeOnTheScreen();

    rerender(<Greeting id="third" />);
    expect(screen.getByText('Wait')).toBeOnTheScreen();
    // Five questions in all: one for each key and two retries. The fresh but equal key objects of
    // the drawings in between asked nothing.
    expect(ask.mock.calls).toEqual([['first'], ['second'], ['second'], ['second'], ['third']]);
  });
});

test('what a page can do without stays away when it fails', async () => {
  const { ask, fail } = slowService();
  const Card = () => <Text>{ifLoaded(useLoaded(ask)) ?? 'Nothing'}</Text>;
  render(<Card />);
  await fail(0);
  expect(screen.getByText('Nothing')).toBeOnTheScreen();
});

describe('a list', () => {
  // `page(3)` holds the items 3 and 4; `isLast` tells that no page follows.
  const page = (from: number, isLast = false) => ({ items: [from, from + 1], isLast });

  function show() {
    const service = slowService();
    let renew = () => {};
    function Numbers({ order }: { order: string }) {
      const pages = usePages(service.ask as () => Promise<ReturnType<typeof page>>, order);
      // Each drawing hands out its own `renew`, so the tests call the one that belongs to what is
      // shown.
      renew = pages.renew;
      return (
        <Loaded of={pages}>
          {({ list }) => (
            <FlatList testID="list" {...list} renderItem={({ item }) => <Text>{item}</Text>} />
          )}
        </Loaded>
      );
    }
    const { rerender } = render(<Numbers order="up" />);
    return {
      ...service,
      renew: () => act(() => renew()),
      order: (order: string) => rerender(<Numbers order={order} />),
    };
  }
  // Nothing is laid out or scrolled in a test, so the event is sent by hand.
  const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
  const shown = () => screen.getByTestId('list').props.data;

  test('grows by one page at a time, to the last one', async () => {
    const { ask, answer } = show();
    await answer(0, page(1));
    expect(screen.queryByRole('progressbar')).toBeNull();
    reachEnd();
    // The end is reached twice while page 2 is on its way, and once more after the last page. Only
    // pages 1 and 2 may have been asked for by then.
    reachEnd();
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    await answer(1, page(3, true));
    reachEnd();
    expect(shown()).toEqual([1, 2, 3, 4]);
    expect(ask.mock.calls.map(([number]) => number)).toEqual([1, 2]);
  });

  test('keeps its items when the next page fails, and offers it again', async () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
    const { answer, fail } = show();
    await answer(0, page(1));
    reachEnd();
    await fail(1);
    expect(shown()).toEqual([1, 2]);
    // Compares the whole list of calls, so a failure that is announced twice would not pass.
    expect(announce.mock.calls).toEqual([['Unable to load.', { queue: true }]]);
    refresh();
    expect(screen.queryByText('Unable to load.')).toBeNull();
    // Number 2 is the retry: 0 was the first page and 1 the failed one.
    await answer(2, page(3, true));
    expect(shown()).toEqual([1, 2, 3, 4]);
  });

  test('that is renewed keeps its items, and the offer of the page that failed', async () => {
    const { answer, fail, renew } = show();
    await answer(0, page(1));
    reachEnd();
    await fail(1);
    renew();
    expect(shown()).toEqual([1, 2]);
    // The renewal is the third question. Its items 0 and 1 take the place of 1 and 2, while the
    // failure of the next page remains on offer.
    await answer(2, page(0));
    expect(shown()).toEqual([0, 1]);
    expect(screen.getByText('Refresh')).toBeOnTheScreen();
  });

  test('in another order begins anew, without the late page of the old one', async () => {
    const { answer, order } = show();
    await answer(0, page(1));
    reachEnd();
    order('down');
    expect(screen.queryByTestId('list')).toBeNull();
    // The new order is answered first and the old second page after it. Were that one still
    // wanted, 3 and 4 would turn up in the list.
    await answer(2, page(8));
    await answer(1, page(3));
    expect(shown()).toEqual([8, 9]);
  });
});
