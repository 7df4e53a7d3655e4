/*
 * Opens a shop in the in-app browser. A deep link's uri is used as it came, while any other visit
 * first has its address generated from uri and uuid. The browser gets its url from that loaded
 * result.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';

import { InAppBrowser } from './InAppBrowser';
import { generateInAppBrowserUrl, type RetailerModalParams } from './visits';

type RetailerWebViewScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params: RetailerModalParams };
};

async function buildAddress(uri: string, alertId: string) {
  try {
    const address = await generateInAppBrowserUrl(uri, alertId);
    // An empty result takes the same way as a rejected call: reported once below, then thrown on
    // to useLoaded.
    if (!address) throw new Error('The retailer has no path');
    return address;
  } catch (error) {
    reportFailure('Failed to build the address of a shop visit', error);
    throw error;
  }
}

/** The app's own browser, in which members shop. */
export function RetailerWebViewScreen({ navigation, route }: RetailerWebViewScreenProps) {
  const { uri, uuid = '', deepLinkedUrl } = route.params;
  // Only the presence of deepLinkedUrl counts. The address that opens is uri, not this value.
  const isDeepLinked = deepLinkedUrl !== undefined;
  const address = useLoaded(
    async () => (isDeepLinked ? uri : buildAddress(uri, uuid)),
    [uri, uuid, isDeepLinked],
  );
  return (
    <Loaded of={address}>
      {(url) => <InAppBrowser uri={url} navigation={navigation} deeplinkedUrl={isDeepLinked} />}
    </Loaded>
  );
}
