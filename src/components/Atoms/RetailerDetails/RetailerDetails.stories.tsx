/*
 * Shows the name and information of a retailer as text in the catalogue. The frame adds padding of
 * `spacing[16]` around it.
 */
import { about, controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { RetailerDetailsText } from '@/screens/retailers/RetailerDetailsText';
import { spacing } from '@/theme';

export default {
  title: 'Atoms/RetailerDetails',
  component: RetailerDetailsText,
  parameters: about('A details display for retailers'),
  decorators: [inFrame({ padding: spacing[16] })],
  argTypes: controls(
    property('name', 'The name of the retailer'),
    property('information', 'The information about the retailer'),
    property('type', 'The alignment of the title', { options: ['centered', 'notCentered'] }),
  ),
} satisfies Presentation<typeof RetailerDetailsText>;

/**
 * `type` takes one of the two options listed above, and the story starts with the title not
 * centred; the control switches it to `centered`.
 */
export const Basic: Story<typeof RetailerDetailsText> = {
  args: { name: 'Tesco Groceries', information: 'up to 7.5% donation', type: 'notCentered' },
};
