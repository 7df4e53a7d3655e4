import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { reportFailure } from '@/core/analytics/reportFailure';

import { InAppBrowser } from './InAppBrowser';
import { generateInAppBrowserUrl, type RetailerModalParams } from './visits';

type RetailerWebViewScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params: RetailerModalParams };
};

/** The app's own browser, in which members shop. */
export function RetailerWebViewScreen({ navigation, route }: RetailerWebViewScreenProps) {
  const { uri, uuid = '', deepLinkedUrl } = route.params;
  const isDeepLinked = deepLinkedUrl !== undefined;
  const [url, setUrl] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    let isNewest = true;
    const build = async () => {
      try {
        const built = isDeepLinked ? uri : await generateInAppBrowserUrl(uri, uuid);
        if (!isNewest) return;
        if (built) setUrl(built);
        else setHasFailed(true);
      } catch (error) {
        reportFailure('Failed to build the address of a shop visit', error);
        if (isNewest) setHasFailed(true);
      }
    };
    build();
    return () => {
      isNewest = false;
      // The next shop must not open on the page of this one.
      setUrl(undefined);
    };
  }, [uri, uuid, isDeepLinked]);

  if (hasFailed) return <FullScreenErrorRetry onPress={() => navigation.goBack()} />;
  if (!url) return <FullScreenSpinner />;
  return <InAppBrowser uri={url} navigation={navigation} deeplinkedUrl={isDeepLinked} />;
}
