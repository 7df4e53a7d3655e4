/*
 * Checks the carousels and the tabs by what stands on the screen and what the callbacks were told,
 * on a fake clock that moves only through pass. No real layout happens here, so scroll events are
 * made by hand, with offsets and widths that fit each case. Swipes go through the helper that
 * plays the responder calls of a finger.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions, FlatList } from 'react-native';

import { PaginatedCarousel } from './PaginatedCarousel';
import { SequenceMessage } from './SequenceMessage';
import { TabCarousel } from './TabCarousel';
import { swipe } from './testing';
import { Text } from '../texts/Text';

jest.useFakeTimers();

/**
 * The async act lets promises settle and their redraws finish before the next line. That is the
 * whole use of pass(0), which moves no time.
 */
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
/**
 * Counted from 1. The query throws unless exactly one progress bar is drawn.
 */
const activeDot = () => screen.getByRole('progressbar').props['aria-valuenow'];

test('the texts of a sequence step through it and end it', async () => {
  const calls: string[] = [];
  render(
    <SequenceMessage
      sequenceDataArray={[{ title: 'First' }, { title: 'Second' }]}
      backText="Back"
      nextText="Next"
      finishText="Finish"
      onBackPress={() => calls.push('back')}
      onNextPress={() => calls.push('next')}
      onFinishTextPress={() => calls.push('finish')}
    />,
  );
  await pass(0);
  fireEvent.press(screen.getByText('Back'));
  fireEvent.press(screen.getByText('Next'));
  // Next has led to the second of two pages, which is the last, so Finish stands where Next was.
  expect(activeDot()).toBe(2);
  expect(screen.queryByText('Next')).toBeNull();
  fireEvent.press(screen.getByText('Finish'));
  fireEvent.press(screen.getByText('Back'));
  expect(activeDot()).toBe(1);
  // The first press on Back is missing because it came on the first page. Finish did not turn the
  // page, so the last Back leads from 2 to 1.
  expect(calls).toEqual(['next', 'finish', 'back']);
});

test('a page has a header only with a title, and a button only with its label', async () => {
  // It has a press handler but no label, and the handler alone must not bring up a button.
  const page = { title: 'Title', onButtonPress: () => {}, media: <Text>Media</Text> };
  render(<SequenceMessage sequenceDataArray={[page]} />);
  await pass(0);
  expect(screen.getByText('Title')).toBeOnTheScreen();
  expect(screen.queryByTestId('Button')).toBeNull();
  screen.rerender(<SequenceMessage sequenceDataArray={[page]} withHeader={false} />);
  expect(screen.queryByText('Title')).toBeNull();
  expect(screen.getByText('Media')).toBeOnTheScreen();
});

describe('a carousel that turns by itself', () => {
  const show = async (reducesMotion: boolean) => {
    // Set before drawing, so that a carousel that asks while it mounts gets this answer.
    jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(reducesMotion);
    render(
      <PaginatedCarousel
        testID="list"
        data={['a', 'b']}
        renderItem={({ item }) => <Text>{item}</Text>}
        autoLoopEnabled
        autoLoopDelay={6000}
      />,
    );
    await pass(0);
  };

  test('begins again after its last page, until it is touched', async () => {
    await show(false);
    await pass(6000);
    expect(activeDot()).toBe(2);
    await pass(6000);
    expect(activeDot()).toBe(1);
    fireEvent(screen.getByText('a'), 'touchStart');
    fireEvent(screen.getByText('a'), 'touchEnd');
    // Time enough for three more turns of 6000 ms, which would end on page 2. An even number of
    // turns would land on page 1 again and prove nothing.
    await pass(20000);
    expect(activeDot()).toBe(1);
  });

  test('goes on from its last page to its first, and back by hand', async () => {
    const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    const { width } = Dimensions.get('window');
    // In window widths, so that an offset reads as a place in the row.
    const offsets = () => scroll.mock.calls.map(([{ offset }]) => offset / width);
    await show(false);
    await pass(6000);
    await pass(6000);
    // The two pages lie at places 1 and 2, between a copy of the last at 0 and a copy of the first
    // at 3. The second turn thus goes forward to 3 and not back to 1.
    expect(offsets()).toEqual([2, 3]);

    const rest = (place: number) =>
      fireEvent.scroll(screen.getByTestId('list'), {
        nativeEvent: {
          contentOffset: { x: place * width },
          contentSize: { width: 4 * width },
          layoutMeasurement: { width },
        },
      });
    // Coming to rest on a copy moves the list to the real page: 3 becomes 1, and below 0 becomes
    // 2.
    rest(3);
    expect(offsets().at(-1)).toBe(1);
    rest(0);
    expect(offsets().at(-1)).toBe(2);
    expect(activeDot()).toBe(2);
  });

  test('stands still for whoever reduces motion', async () => {
    await show(true);
    // Three turns would fit in here and leave the dot on 2.
    await pass(20000);
    expect(activeDot()).toBe(1);
  });
});

test('the page on view stays while a window widens around pages of the old width', () => {
  render(
    <PaginatedCarousel
      testID="list"
      data={['a', 'b', 'c']}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  const scroll = (x: number, pageWidth: number, width: number) =>
    fireEvent.scroll(screen.getByTestId('list'), {
      nativeEvent: {
        contentOffset: { x },
        contentSize: { width: 3 * pageWidth },
        layoutMeasurement: { width },
      },
    });
  scroll(600, 600, 600);
  expect(activeDot()).toBe(2);
  // The window is already 1300 wide but the pages still 600. By the window, 500 / 1300 rounds to
  // the first page; by the pages, 500 / 600 rounds to the second, which is right.
  scroll(500, 600, 1300);
  expect(activeDot()).toBe(2);
  scroll(2600, 1300, 1300);
  expect(activeDot()).toBe(3);
});

test('tabs change by tap and by swipe, within the first and the last', () => {
  const onIndexChange = jest.fn();
  render(
    <TabCarousel
      tabs={[
        { key: 'a', title: 'About' },
        { key: 'b', title: 'More' },
      ]}
      tabContent={{ a: <Text>About it</Text>, b: <Text>More of it</Text> }}
      onIndexChange={onIndexChange}
    />,
  );
  // To the right there is no tab before the first, so nothing may be reported.
  swipe('tabCarouselContent', 100);
  expect(onIndexChange).not.toHaveBeenCalled();
  swipe('tabCarouselContent', -100);
  expect(screen.getByText('More of it')).toBeOnTheScreen();
  expect(screen.queryByText('About it')).toBeNull();
  swipe('tabCarouselContent', -100);
  // The role is button because tabRole answers here as on an iPhone.
  fireEvent.press(screen.getByRole('button', { name: 'About' }));
  expect(screen.getByText('About it')).toBeOnTheScreen();
  expect(onIndexChange.mock.calls).toEqual([[1], [0]]);
});

test('a swipe over the pages of a carousel leaves the tabs around it alone', () => {
  const cards = (
    <PaginatedCarousel
      data={['a', 'b']}
      renderItem={({ item }) => <Text testID={item}>{item}</Text>}
    />
  );
  const more = { key: 'more', title: 'More' };
  render(<TabCarousel tabs={[{ key: 'cards', title: 'Cards' }, more]} tabContent={{ cards }} />);
  swipe('a', -100);
  expect(screen.getByTestId('a')).toBeOnTheScreen();
  // The same distance over the content itself does change the tab, so the first swipe was ignored
  // for where it began and not for its length.
  swipe('tabCarouselContent', -100);
  expect(screen.queryByTestId('a')).toBeNull();
});
