/*
 * Shows the full-page campaign message in an area at least 640 high, with generated filler texts
 * and a picture behind or beside them as the layout decides. The controls cover its texts,
 * colours, logo variant and layout flags.
 */
import { StyleSheet } from 'react-native';

import { boolean, choice, controls, fn, other, text } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { paragraph, pictureUrl, words } from '@/catalogue/sampleData';
import { LogoWithTitleVariant } from '@/components/illustrations/LogoWithTitleVariant';
import { Picture } from '@/platform/picture';
import { SinglePageMessageLayout } from '@/screens/campaigns/message/SinglePageMessageLayout';

const { PrimaryInk, PrimaryWhite, Ink, White } = LogoWithTitleVariant;

/**
 * The description is the second argument of boolean, so logoVisible passes undefined there to
 * reach the options that hold its default.
 */
export default {
  title: 'Molecules/SinglePageMessage',
  component: SinglePageMessageLayout,
  decorators: [inFullArea({ style: { minHeight: 640 } })],
  argTypes: controls(
    other('mediaComponent', 'element'),
    text('title'),
    text('paragraph'),
    text('secondaryParagraph'),
    boolean('isCentredMedia'),
    boolean('isTablet'),
    boolean('isLandscape'),
    text('mainButtonText'),
    text('dismissButtonText'),
    text('dismissButtonColor'),
    boolean('logoVisible', undefined, { defaultValue: true }),
    choice('logoVariant', [PrimaryInk, PrimaryWhite, Ink, White]),
    text('backgroundColor'),
    text('titleColor'),
    text('paragraphColor'),
    text('secondaryParagraphColor'),
    fn('onButtonPress'),
    fn('onDismissPress'),
  ),
} satisfies Presentation<typeof SinglePageMessageLayout>;

/**
 * The filler texts are produced once, when the module loads, so they stay the same between
 * renders. The picture fills its nearest parent by absolute position, so the layout has to give
 * that parent a size; 'cover' crops the picture rather than distorting it.
 */
export const Basic: Story<typeof SinglePageMessageLayout> = {
  args: {
    title: words(4),
    paragraph: paragraph(2),
    secondaryParagraph: paragraph(1),
    mainButtonText: words(2),
    dismissButtonText: words(2),
    onButtonPress: () => {},
    onDismissPress: () => {},
    mediaComponent: (
      <Picture source={{ uri: pictureUrl() }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    ),
  },
};
