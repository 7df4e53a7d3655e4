/*
 * Shows a retailer's terms under a heading, or one sentence with the retailer's name when there
 * are none. The terms are HTML and go through RetailerHtml, while the sentence is plain Text in
 * the same body style.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/texts/Text';
import type { RetailerDetailsRecord } from '@/core/store/slices/retailerDetails';
import { RetailerStrings } from '@/strings/retailers';

import { RetailerHtml } from './RetailerHtml';
import { tabText } from './tabText';

type TermsTabViewProps = {
  details: Partial<RetailerDetailsRecord>;
  panelStyle: StyleProp<ViewStyle>;
};

const { noSpecificTermsFor, termsTitle } = RetailerStrings;

/**
 * An empty string of terms counts as none. A missing name becomes '', so the sentence never
 * contains "undefined".
 */
export function TermsTabView({ details: { name = '', terms }, panelStyle }: TermsTabViewProps) {
  return (
    <View style={panelStyle}>
      {terms ? (
        <>
          <Text role="heading" style={tabText.title}>
            {termsTitle}
          </Text>
          <RetailerHtml html={terms} />
        </>
      ) : (
        <Text style={tabText.body}>{noSpecificTermsFor(name)}</Text>
      )}
    </View>
  );
}
