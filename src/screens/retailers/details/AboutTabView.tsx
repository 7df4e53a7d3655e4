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

const { aboutTitle, accessibility } = RetailerStrings;

export function AboutTabView({ name = '', description = '', panelStyle }: AboutTabViewProps) {
  return (
    <View accessibilityLabel={accessibility.aboutInfo(name)} style={panelStyle}>
      <Text
        role="heading"
        style={tabText.title}
        accessibilityLabel={accessibility.aboutTitle(name)}
      >
        {aboutTitle(name)}
      </Text>
      <RetailerHtml html={description} />
    </View>
  );
}
