/*
 * Renders the message components and the portal, and checks what a member would see or what the
 * owner is told. Time is faked: a test changes the props or fires an event, moves the clock by
 * hand and looks at the screen part-way through a motion or after it. The waits are therefore tied
 * to the components' durations, 350 ms for one slide of `Snackbar` and 3900 ms for the whole run
 * of `DismissibleSnackbar`, and have to change with them.
 */
import '../testing';

import { NavigationContext, type NavigationProp } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { swipe } from '../carousels/testing';
import { DismissibleSnackbar } from './DismissibleSnackbar';
import { MessageBar } from './MessageBar';
import { Portal, PortalHost } from '../overlays/Portal';
import { Snackbar } from './Snackbar';

jest.useFakeTimers();

/**
 * Wrapped in `act`, because a finished animation sets state and the screen has to be up to date
 * before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

describe('MessageBar', () => {
  // `as const` keeps the icon's name a literal type; as a plain string it would not fit
  // `iconName`.
  const bar = { text: 'Saved', iconName: 'semantic-success' } as const;

  it('offers an action only with its text and its handler', () => {
    const undo = jest.fn();
    render(
      <MessageBar
        {...bar}
        firstActionText="Undo"
        firstActionOnPress={undo}
        secondActionText="See all"
      />,
    );
    fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
    expect(undo).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('See all')).toBeNull();
  });
});

describe('DismissibleSnackbar', () => {
  // The test renderer measures nothing, so the height that sets the toast in motion has to be sent
  // by hand.
  const layOut = () =>
    fireEvent(screen.getByTestId('DismissibleSnackbar'), 'layout', {
      nativeEvent: { layout: { height: 42 } },
    });

  it('is gone 3900 ms after it was laid out, and says so once', () => {
    const onDismiss = jest.fn();
    render(<DismissibleSnackbar text="Copied" onDismiss={onDismiss} />);
    // No layout yet, so this time must not count towards the 3900 ms.
    pass(5000);
    layOut();
    pass(3850);
    expect(onDismiss).not.toHaveBeenCalled();
    // Now 4050 ms after the layout, past the end. The wait after it would reveal a second call.
    pass(200);
    pass(5000);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  it('closes at once, and then stays silent', () => {
    const onDismiss = jest.fn();
    render(<DismissibleSnackbar text="Copied" onDismiss={onDismiss} />);
    layOut();
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(onDismiss).toHaveBeenCalledTimes(1);
    // Does the owner's part. The unmount stops the motion, whose end then must not count as a
    // dismissal.
    screen.unmount();
    pass(5000);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });
});

describe('Snackbar', () => {
  const hideSnackBar = jest.fn();
  // Shared by the tests of this group, so its calls are cleared before each of them.
  beforeEach(() => hideSnackBar.mockClear());

  const bar = (text: string) => (
    <Snackbar snackBarVisible={text !== ''} snackBarText={text} hideSnackBar={hideSnackBar} />
  );

  it('keeps its message until it has slid out', () => {
    // Starts hidden on purpose: the bar only notes its first props and slides in when they change.
    render(bar(''));
    screen.rerender(bar('Added'));
    pass(400);
    screen.rerender(bar(''));
    // 200 of the 350 ms of the slide out, so the old text is still there although the props are
    // already empty.
    pass(200);
    expect(screen.getByText('Added')).toBeOnTheScreen();
    expect(hideSnackBar).not.toHaveBeenCalled();
    pass(300);
    expect(screen.queryByText('Added')).toBeNull();
    expect(hideSnackBar).toHaveBeenCalledTimes(1);
  });

  it('changes its message out of view', () => {
    render(bar(''));
    screen.rerender(bar('Added'));
    pass(400);
    screen.rerender(bar('Removed'));
    pass(200);
    expect(screen.getByText('Added')).toBeOnTheScreen();
    // 800 ms since the change: 350 out, the new text, 350 in.
    pass(600);
    expect(screen.getByText('Removed')).toBeOnTheScreen();
    expect(hideSnackBar).not.toHaveBeenCalled();
  });

  it('offers the undo that belongs to its message', () => {
    const failed = { snackBarVisible: true, snackBarText: 'Not changed', hideSnackBar };
    // Differs from `failed` in its undo handler, so the bar's link shows which message's props it
    // is drawing.
    const changed = { ...failed, snackBarText: 'Added', onLinkPress: jest.fn() };
    render(bar(''));
    screen.rerender(<Snackbar {...failed} />);
    pass(400);
    screen.rerender(<Snackbar {...changed} />);
    pass(200);
    // The new props bring an undo, but the bar still shows the failure on its way out.
    expect(screen.queryByText('Undo')).toBeNull();
    pass(600);
    screen.rerender(<Snackbar {...failed} />);
    pass(200);
    expect(screen.getByText('Undo')).toBeOnTheScreen();
  });

  it('can be called back while it leaves', () => {
    render(bar(''));
    screen.rerender(bar('Added'));
    pass(400);
    screen.rerender(bar(''));
    pass(100);
    // Only 100 ms into the slide out. The slide in takes over the same value, so the first motion
    // ends unfinished and must not ask for hiding.
    screen.rerender(bar('Removed'));
    pass(1000);
    expect(screen.getByText('Removed')).toBeOnTheScreen();
    expect(hideSnackBar).not.toHaveBeenCalled();
  });

  it.each([
    [-120, 1],
    [120, 0],
  ])('asks to be hidden after a swipe by %s: %s times', (distance, times) => {
    render(bar(''));
    screen.rerender(bar('Added'));
    pass(400);
    // To the left the bar slides out first and then asks, hence the 400 ms after it. To the right
    // nothing happens.
    swipe('FavouriteSnackbarContainer', distance);
    pass(400);
    expect(hideSnackBar).toHaveBeenCalledTimes(times);
  });

  it('is hidden at once when its screen is left', () => {
    let leave = () => {};
    // Has only what the bar uses. `addListener` must return a function, since the effect hands it
    // to React as its cleanup.
    const navigation = {
      addListener: (event: string, listener: () => void) => {
        if (event === 'blur') leave = listener;
        return () => {};
      },
    } as unknown as NavigationProp<ReactNavigation.RootParamList>;
    render(
      <NavigationContext.Provider value={navigation}>{bar('Added')}</NavigationContext.Provider>,
    );
    act(() => leave());
    expect(hideSnackBar).toHaveBeenCalledTimes(1);
  });
});

test('what is in a portal lies above the app, follows its data and leaves with its owner', () => {
  function Screen() {
    const [count, setCount] = useState(1);
    return (
      <View>
        {count < 3 && (
          <Portal>
            <Text>Toast {count}</Text>
          </Portal>
        )}
        <Text onPress={() => setCount(count + 1)}>Page</Text>
      </View>
    );
  }
  render(
    <PortalHost>
      <Screen />
    </PortalHost>,
  );
  // `Toast {count}` has an array as its children, such as `['Toast ', 1]`, while `Page` is a
  // single string. Flattening and joining gives plain text for both.
  const texts = () =>
    screen.getAllByText(/Toast|Page/).map(({ props }) => [props.children].flat().join(''));
  // In the source the toast stands before the page; coming after it here means it is drawn on top.
  expect(texts()).toEqual(['Page', 'Toast 1']);
  fireEvent.press(screen.getByText('Page'));
  expect(texts()).toEqual(['Page', 'Toast 2']);
  fireEvent.press(screen.getByText('Page'));
  expect(texts()).toEqual(['Page']);
});
