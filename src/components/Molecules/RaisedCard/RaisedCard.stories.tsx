/*
 * Shows the raised amount card with an info icon and a link as its footer. The args hold the plain
 * values, while the render function adds the footer, which has no control because it is an
 * element.
 */
import { StyleSheet } from 'react-native';

import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Link } from '@/components/buttons/Link';
import { RaisedCard } from '@/screens/causeAdmin/money/RaisedCard';

export default {
  title: 'Molecules/RaisedCard',
  component: RaisedCard,
  argTypes: controls(
    property('headerText', 'Heading text of the card'),
    property('currencyText', 'The amount to be displayed'),
    property('showInfoIcon', 'Should the info icon be displayed?'),
    property('infoTitle', 'Optional title for the info modal'),
    property('infoBody', 'Optional body text for the info modal'),
    property('infoLinkText', 'Optional link text for the info modal'),
    property('infoLink', 'onPress handler for the link on the info modal'),
    property('showFooter', 'Should the footer be displayed?'),
    property('footer', 'The element to display in the footer', { control: false }),
  ),
} satisfies Presentation<typeof RaisedCard>;

/**
 * Shared by the info link and the footer link, so both write the same line to the console.
 */
const logPress = () => console.log('pressed');

export const Basic: Story<typeof RaisedCard> = {
  args: {
    headerText: 'Paid to your cause',
    currencyText: '£1.00',
    showInfoIcon: true,
    infoTitle: 'Some info',
    infoBody: 'some description of the information',
    infoLinkText: 'See more',
    infoLink: logPress,
    showFooter: false,
  },
  // The footer stands before the spread, so a footer in the args would replace it. It is handed
  // over even while showFooter is false; turning that control on needs no other change.
  render: (args) => (
    <RaisedCard
      footer={
        <Link
          text="View all statements"
          iconName="search-populate"
          iconAlign="right"
          iconStyle={styles.icon}
          textStyle={{ color: 'blue' }}
          onPress={logPress}
        />
      }
      {...args}
    />
  ),
};

/**
 * Declared below its use, which works because render runs after the whole module has loaded. The
 * absolute position takes the icon out of the link's text flow.
 */
const styles = StyleSheet.create({
  icon: { position: 'absolute', right: 0, transform: [{ rotate: '90deg' }] },
});
