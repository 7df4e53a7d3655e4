/*
 * Checks several components from what they draw: the retry view, the survey, the step indicator
 * and the grid. The window is replaced where its width decides the layout, and the colours in the
 * step test are mere words that tell the two looks apart.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import * as windowFacts from '@/platform/windowFacts';

import { FullScreenErrorRetry } from './FullScreenErrorRetry';
import { GridListComponent } from '../lists/GridListComponent';
import { StepProgress } from '../carousels/StepProgress';
import { Survey } from '../forms/Survey';
import { Text } from '../texts/Text';

/**
 * Only the width differs between the tests that use this; the height stays at 800.
 */
const inWindow = (width: number) =>
  jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width, height: 800 });

test('the retry view names the trouble and tries again', () => {
  const onPress = jest.fn();
  inWindow(800);
  render(<FullScreenErrorRetry onPress={onPress} />);
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  expect(
    screen.getByText("We're temporarily unable to show this page. Try and refresh it."),
  ).toBeOnTheScreen();
  expect(screen.getByTestId('FullScreenErrorView')).toHaveStyle({ paddingHorizontal: 24 });
  fireEvent.press(screen.getByText('Refresh'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a survey takes an answer, and another one after it', () => {
  const calls: string[] = [];
  render(
    <Survey
      title="Was this helpful?"
      agreeText="Thank you"
      disagreeText="Sorry"
      disagreeLinkText="Tell us more"
      onDisagreeLinkPress={() => calls.push('link')}
      onAgreePress={() => calls.push('agree')}
      onDisagreePress={() => calls.push('disagree')}
    />,
  );
  // Before any answer the thumb is yellow. Once one is chosen it takes its own colour and the
  // other one turns grey.
  fireEvent.press(screen.getByTestId('YellowThumbsUp'));
  expect(screen.getByTestId('GreenThumbsUp')).toBeSelected();
  expect(screen.getByTestId('GreyThumbsDown')).toBeOnTheScreen();
  expect(screen.getByText('Thank you')).toBeOnTheScreen();

  // The grey thumb can still be pressed: the second answer replaces the first, and its thanks
  // disappear.
  fireEvent.press(screen.getByTestId('GreyThumbsDown'));
  expect(screen.getByTestId('GreyThumbsUp')).toBeOnTheScreen();
  expect(screen.getByTestId('RedThumbsDown')).toBeSelected();
  expect(screen.queryByText('Thank you')).toBeNull();
  fireEvent.press(screen.getByText('Tell us more'));
  // The order counts too: both answers are reported, not just the final one.
  expect(calls).toEqual(['agree', 'disagree', 'link']);
});

// Normally every step up to the active one is lit; with the third value true, only the active one
// is. An active step of 4 or 0 out of 3 lies outside the range and draws no steps at all.
it.each([
  [3, 2, false, ['active', 'active', 'rest']],
  [3, 2, true, ['rest', 'active', 'rest']],
  [3, 3, false, ['active', 'active', 'active']],
  [3, 4, false, []],
  [3, 0, false, []],
])('of %s steps at step %s (current one only: %s)', (total, step, currentOnly, looks) => {
  render(
    <StepProgress
      totalSteps={total}
      activeStep={step}
      highlightCurrentStepOnly={currentOnly}
      activeItemStyle={{ backgroundColor: 'active' }}
      inactiveItemStyle={{ backgroundColor: 'rest' }}
    />,
  );
  // The last two rows expect nothing, and a `getAll` query would throw there.
  const steps = screen.queryAllByTestId(/^StepProgressStep-/);
  // Needed beside the loop below, which would pass without checking anything if no step were
  // drawn.
  expect(steps).toHaveLength(looks.length);
  steps.forEach((item, index) => expect(item).toHaveStyle({ backgroundColor: looks[index] }));
});

describe('GridListComponent', () => {
  // The first two widths stand on either side of a change in the padding. In each row the right
  // side gets 16 less than the left: 24 and 8, 40 and 24, 64 and 48.
  it.each([
    [1023, 24, 8],
    [1024, 40, 24],
    [1336, 64, 48],
  ])('has equal margins in a window %s wide', (width, paddingLeft, paddingRight) => {
    inWindow(width);
    render(
      <GridListComponent
        testID="grid"
        items={['a']}
        numColumns={2}
        renderItem={(item) => <Text>{item}</Text>}
        outerContainerPadding1336={64}
        contentContainerStyle={{ paddingHorizontal: 8 }}
      />,
    );
    // The list's style is an array, and this entry has to be among its parts whatever else is
    // there.
    expect(screen.getByTestId('grid').props.contentContainerStyle).toEqual(
      expect.arrayContaining([{ paddingLeft, paddingRight }]),
    );
  });

  it('draws only the cells whose item changed', () => {
    const renderItem = jest.fn((item: { name: string }) => <Text>{item.name}</Text>);
    // Made once and used in both drawings, so `shoes` stays the same object while the array around
    // it is new.
    const [shoes, books, toys] = ['Shoes', 'Books', 'Toys'].map((name) => ({ name }));
    const grid = (items: { name: string }[]) => (
      <GridListComponent
        items={items}
        numColumns={2}
        renderItem={renderItem}
        keyExtractor={(_, index) => String(index)}
      />
    );
    render(grid([shoes, books]));
    // Forgets the calls of the first drawing, so that only those of the second are counted.
    renderItem.mockClear();
    screen.rerender(grid([shoes, toys]));
    // Keys are positions, so the second cell keeps its key and gets another item; the first has no
    // reason to be drawn again.
    expect(renderItem.mock.calls).toEqual([[toys, 1]]);
  });
});
