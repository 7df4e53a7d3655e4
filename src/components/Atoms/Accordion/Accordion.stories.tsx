/*
 * Shows accordion items alone, grouped and with content of their own, and a reveal driven by a
 * shared value. Item takes its props from args, drawn once when the module loads, while the others
 * build their elements as they render and so draw new sample words each time. The names in order
 * repeat those of the exports, so a story that is renamed has to be renamed there too.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { action, inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { noun, paragraph, pictureUrl, words } from '@/catalogue/sampleData';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { PromoCard } from '@/components/cards/PromoCard';
import { Accordion } from '@/components/lists/Accordion';
import { AccordionItem } from '@/components/lists/AccordionItem';
import { RevealItem } from '@/components/lists/RevealItem';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { spacing } from '@/theme';
import { QBYLOGO } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Atoms/Accordion',
  component: AccordionItem,
  order: ['Item', 'WithWrapper', 'WithWrapperCustomItemContent', 'Reveal'],
  decorators: [inFrame({ width: '100%' })],
} satisfies Presentation<typeof AccordionItem>;

export const Item: Story<typeof AccordionItem> = {
  args: { title: 'How does it work?', description: paragraph(5), viewKey: noun() },
};

/**
 * The viewKey doubles as the React key, so it has to differ between the three siblings. words(3)
 * takes its middle word from the nouns, as in "warm library opens", and paragraph(5) gives five
 * sentences of 6 to 12 words.
 */
export const WithWrapper: Story = {
  render: () => (
    <Accordion>
      {['test-1', 'test-2', 'test-3'].map((viewKey) => (
        <AccordionItem
          key={viewKey}
          viewKey={viewKey}
          title={words(3)}
          description={paragraph(5)}
          onPress={action('onPress')}
        />
      ))}
    </Accordion>
  ),
};

/**
 * Passes children in place of a description: text with a picture in one item, a link in the other.
 */
export const WithWrapperCustomItemContent: Story = {
  render: () => (
    <Accordion>
      <AccordionItem viewKey="test-1" title={words(3)} onPress={action('onPress')}>
        <View>
          <Text>{paragraph(5)}</Text>
          <Image source={QBYLOGO} />
        </View>
      </AccordionItem>
      <AccordionItem viewKey="test-2" title={words(3)} onPress={action('onPress')}>
        <Link
          text="This Is Link Component"
          textStyle={[globalStyles.tinyLightFont, globalStyles.colorSemanticInformation]}
          onPress={action('onLinkPress')}
        />
      </AccordionItem>
    </Accordion>
  ),
};

/**
 * Written as a component because it calls a hook. A press writes the shared value, which causes no
 * new render, so the sample text in the card stays as it is.
 */
export const Reveal: Story = () => {
  // May hold a number as well as a boolean. The press stores the negation, so false and 0 become
  // true, while true and 1 become false.
  const open = useSharedValue<boolean | number>(false);
  return (
    <SafeAreaView style={styles.column}>
      <Button text="Reveal any content" onPress={() => open.set(!open.get())} />
      <RevealItem open={open} style={styles.wide}>
        <PromoCard
          renderMediaComponent={(width) => (
            <Picture source={{ uri: pictureUrl() }} style={{ width, height: '100%' }} />
          )}
          title={words(3)}
          paragraph={paragraph(5)}
        />
      </RevealItem>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', gap: spacing[8] },
  wide: { width: '100%' },
});
