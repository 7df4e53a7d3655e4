/*
 * Draws the retailer's description as HTML under a heading made from its name, in the panel style
 * the caller gives. An undefined name or description becomes an empty string; null does not get
 * this default.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/texts/Text';
import { RetailerStrings } from '@/strings/retailers';

import { RetailerHtml } from './RetailerHtml';
import { tabText } from './tabText';

type AboutTabViewProps = {
  name?: string;
  description?: string;
  panelStyle: StyleProp<ViewStyle>;
};

const { aboutTitle } = RetailerStrings;

export function AboutTabView({ name = '', description = '', panelStyle }: AboutTabViewProps) {
  return (
    <View style={panelStyle}>
      <Text role="heading" style={tabText.title}>
        {aboutTitle(name)}
      </Text>
      <RetailerHtml html={description} />
    </View>
  );
}
