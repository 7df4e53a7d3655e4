/*
 * Describes the promo card's texts, colours and handlers, and shows it with a sample picture on
 * top. The card does not receive the picture as an element: it calls a function with the width it
 * has, and the story returns the media for that width.
 */
import { controls, fn, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { PromoCard } from '@/components/cards/PromoCard';
import { Picture } from '@/platform/picture';

/**
 * The render function gets an explicit undefined action, unlike the press handlers: it has to
 * return an element, so it is not an event to report.
 */
export default {
  title: 'Molecules/PromoCard',
  component: PromoCard,
  argTypes: controls(
    fn(
      'renderMediaComponent',
      'A function that takes available width and returns media component that will be displayed on the top of the body',
      { required: true, action: undefined },
    ),
    text('title', 'The text of the card title', { required: true }),
    text('paragraph', 'The main text of the card(could be a string or an html)', {
      required: true,
    }),
    fn('onCardPress', 'Used to determine the onPress action for the component itself', {
      action: 'onPress',
    }),
    fn('onClosePress', 'Used to determine the onPress action for the close icon', {
      action: 'onPress',
    }),
    text('testID', 'A test ID', { defaultValue: 'PromoCard' }),
    text('titleColor', 'Color of the title'),
    text('paragraphColor', 'Color of the paragraph'),
    text('contentBackgroundColor', 'Color of the body background'),
    text('closeIconColor', 'Color of the close icon'),
  ),
} satisfies Presentation<typeof PromoCard>;

export const Basic: Story<typeof PromoCard> = {
  args: {
    title: 'Get £10 off your next order',
    paragraph: 'Get £10 off your next order when you spend £60 or more',
    // Uses the width the card passes in. The percentage height resolves against the parent, so the
    // card's media area has to supply a height.
    renderMediaComponent: (width) => (
      <Picture source={{ uri: pictureUrl() }} style={{ width, height: '100%' }} />
    ),
  },
};
