/*
 * Shows the illustration component in the catalogue, with a choice of drawing and two objects for
 * adjusting it.
 */
import { about, choice, controls, object } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SVG, SvgType } from '@/components/illustrations';

/**
 * The choices are read from `SvgType` itself, so a drawing added there appears in the control
 * without a change here.
 */
export default {
  title: 'Atoms/Svg',
  component: SVG,
  parameters: about('An svg component used within mobile applications'),
  argTypes: controls(
    choice('type', Object.values(SvgType), 'The type of SVG to display', { summary: 'SvgType' }),
    object('svgProps', 'Properties for editing the SVG', { summary: 'SvgProps' }),
    object('customProps', 'Custom properties for editing the SVG', { summary: 'CustomProps' }),
  ),
} satisfies Presentation<typeof SVG>;

export const Basic: Story<typeof SVG> = { args: { type: SvgType.WaveFilled } };
