/*
 * Shows a three-page carousel in a full area at least 480 high. Page contents are constants built
 * from shared pieces, while texts, styles and colour come from the args; the story itself adds the
 * pages and a container width that follows the window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { array, controls, fn, text } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { SequenceMessage, type SequenceMessageItem } from '@/components/carousels/SequenceMessage';
import { SVG } from '@/components/illustrations';
import { isTablet } from '@/core/config/device';
import { Picture } from '@/platform/picture';
import { colors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Molecules/SequenceMessage',
  component: SequenceMessage,
  decorators: [inFullArea({ style: { minHeight: 480 } })],
  argTypes: controls(
    array('sequenceDataArray', 'Array that contains sequence data', {
      required: true,
      control: false,
    }),
    text('backText', 'back text in slider of carousel'),
    text('nextText', 'Next Text in slider of carousel'),
    text('finishText', 'Finish Text on slider of carousel'),
    fn('onFinishTextPress', 'on press function on clicking finish text of carousel', {
      action: undefined,
    }),
    text('backgroundColor', 'background color for container'),
  ),
} satisfies Presentation<typeof SequenceMessage>;

/**
 * The same element serves all three pages, which is fine because React elements are immutable
 * descriptions.
 */
const media = <Picture source={{ uri: pictureUrl() }} style={{ width: 440, height: 552 }} />;
const headerIcon = <SVG type="DecoratedStopwatch" />;
const description =
  'Link your credit or debit card to the app to start raising donations when you’re shopping on the high-street.';
const button = { buttonLabel: 'Add card', onButtonPress: () => {} };

/**
 * The pages differ on purpose in their optional parts: the first has icon, button and centred
 * media, the second drops the icon, and the third has an icon but no button and centres its
 * header.
 */
const pages: SequenceMessageItem[] = [
  {
    title: 'Raise in-store donations title 1',
    description,
    headerIcon,
    ...button,
    headerAlign: 'left',
    media: <View style={{ alignItems: 'center' }}>{media}</View>,
  },
  { title: 'Raise in-store title 2', description, ...button, headerAlign: 'left', media },
  { title: 'Raise in-store  title 3', description, headerIcon, headerAlign: 'center', media },
];

export const Basic: Story<typeof SequenceMessage> = (args) => {
  // The hook renders the story again when the window changes size. The container is 32 narrower
  // than the window: 390 gives 358. It and the pages follow the spread, so args cannot override
  // them.
  const { width } = useWindowDimensions();
  return (
    <SequenceMessage {...args} sequenceDataArray={pages} containerStyle={{ width: width - 32 }} />
  );
};
// Flattening merges each style list into one plain object, later entries winning. The tablet check
// runs once, when the module loads, so it does not follow later changes.
Basic.args = {
  nextText: 'Next',
  backText: 'Back',
  finishText: 'Finish',
  onFinishTextPress: () => {},
  titleStyle: StyleSheet.flatten([globalStyles.colorInk500, globalStyles.baseSemiBoldFont]),
  descriptionStyle: StyleSheet.flatten([globalStyles.colorInk500, globalStyles.tinyRegularFont]),
  isTablet: isTablet(),
  backgroundColor: colors.white,
};
