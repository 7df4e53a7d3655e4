/*
 * Checks the two things the grid works out for itself: the side padding for the width of the
 * window, and which cells are drawn again when the items change.
 */
import { render, screen } from '@testing-library/react-native';

import * as windowFacts from '@/platform/windowFacts';

import { Text } from '../texts/Text';
import { GridListComponent } from './GridListComponent';

describe('GridListComponent', () => {
  // Each cell brings the default spacing of 16 on its right, so the list's right padding is that
  // much smaller: 24 - 16 = 8, 40 - 16 = 24, 64 - 16 = 48.
  it.each([
    [1023, 24, 8],
    [1024, 40, 24],
    [1336, 64, 48],
  ])('has equal margins in a window %s wide', (width, paddingLeft, paddingRight) => {
    jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width, height: 800 });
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
    expect(screen.getByTestId('grid').props.contentContainerStyle).toEqual(
      expect.arrayContaining([{ paddingLeft, paddingRight }]),
    );
  });

  it('draws only the cells whose item changed', () => {
    const renderItem = jest.fn((item: { name: string }) => <Text>{item.name}</Text>);
    const [shoes, books, toys] = ['Shoes', 'Books', 'Toys'].map((name) => ({ name }));
    const grid = (items: { name: string }[]) => (
      <GridListComponent
        items={items}
        numColumns={2}
        renderItem={renderItem}
        keyExtractor={(_, index) => String(index)}
      />
    );
    // Keys by index keep the second cell mounted when its item changes. The first cell gets equal
    // props and is skipped by `memo`.
    render(grid([shoes, books]));
    renderItem.mockClear();
    screen.rerender(grid([shoes, toys]));
    expect(renderItem.mock.calls).toEqual([[toys, 1]]);
  });
});
