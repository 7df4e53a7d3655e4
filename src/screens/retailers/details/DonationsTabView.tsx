/*
 * Lists the rates of a retailer, one DonationItem for each, or says in a sentence that it takes no
 * donations at present.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/texts/Text';
import { sanitiseString } from '@/core/helpers/text';
import type { RetailerDetailsRecord } from '@/core/store/slices/retailerDetails';
import { RetailerStrings } from '@/strings/retailers';

import { DonationItem } from './DonationItem';
import { tabText } from './tabText';

type DonationsTabViewProps = {
  details: Partial<RetailerDetailsRecord>;
  panelStyle: StyleProp<ViewStyle>;
};

const { donationItemRate, donationsNotCurrentlyAvailableFor } = RetailerStrings;

export function DonationsTabView({
  details: { name = '', donationsAvailable, rates },
  panelStyle,
}: DonationsTabViewProps) {
  // Details are partial, so the flag may be undefined. Anything but true gives the sentence, and
  // rates that are present anyway stay hidden.
  if (donationsAvailable !== true) {
    return (
      <View style={panelStyle}>
        <Text style={tabText.body}>{donationsNotCurrentlyAvailableFor(name)}</Text>
      </View>
    );
  }
  // Rates carry no id, so their position serves as the key; two equal rates thus remain separate
  // items.
  return (
    <View style={panelStyle}>
      {/* The service may leave out the list or a text in it. */}
      {(rates ?? []).map(({ rate, description }, index) => (
        <DonationItem
          key={`rate_${index}`}
          rate={donationItemRate(rate ?? '')}
          description={sanitiseString(description ?? '')}
        />
      ))}
    </View>
  );
}
