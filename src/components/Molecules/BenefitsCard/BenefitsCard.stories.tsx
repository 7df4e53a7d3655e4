import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SamplePicture } from '@/catalogue/SamplePicture';
import { BenefitsCard } from '@/components/cards/BenefitsCard';

export default {
  title: 'Molecules/BenefitsCard',
  component: BenefitsCard,
  argTypes: controls(
    text('title', 'Title for benefits card', { required: true }),
    text('subTitle', 'subtitle for benefits card', { required: true }),
    text('align', 'align for benefits card'),
  ),
} satisfies Presentation<typeof BenefitsCard, 'align'>;

export const Basic: Story<typeof BenefitsCard, 'align'> = {
  args: { title: 'Title', subTitle: 'Long SubTtile....', align: 'center' },
  // The picture is an element, which no control here describes, so it is supplied at render. The
  // args are spread after it and would win if they held a `mediaComponent`.
  render: (args) => <BenefitsCard mediaComponent={<SamplePicture size={56} />} {...args} />,
};
