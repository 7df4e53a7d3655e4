/*
 * Shows a web page above a toolbar with back, forward and reload. The web view reports each change
 * of navigation; that report feeds `canGo`, which enables the buttons and decides whether
 * Android's back button is intercepted, and for deep links it also sets the header title. The
 * buttons act on the page through a ref, and the new state returns by the same report. A spinner
 * covers the page until enough of the first load has arrived.
 */
import type { NavigationProp, NavigationState, ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import type { GlyphName } from '@/components/pictures/glyphMaps';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { isOwnWebsite } from '@/core/links/fingerprint';
import { systemBack } from '@/platform/systemBack';
import { hostOf, WebView, type WebViewHandle, type WebViewNavigation } from '@/platform/webView';
import { InAppBrowserStrings } from '@/strings/retailers';
import { colors, height, spacing } from '@/theme';

type ToolProps = {
  icon: GlyphName<'zuny-icons'>;
  label: string;
  isDisabled?: boolean;
  onPress: () => void;
};

/**
 * `isDisabled` both blocks the press and greys the glyph, so the look cannot part from the
 * behaviour.
 */
const Tool = ({ icon, label, isDisabled = false, onPress }: ToolProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={isDisabled}
    onPress={onPress}
    activeOpacity={0.5}
    style={styles.tool}
  >
    <Icon
      iconSet="zuny-icons"
      name={icon}
      size={height[24]}
      color={isDisabled ? colors.ink200 : colors.ink500}
    />
  </Pressable>
);

/** The end of a host tells whose it is, so that a long one loses its beginning. */
const HostTitle: StackNavigationOptions['headerTitle'] = ({ children, style }) => (
  <Text role="heading" numberOfLines={1} ellipsizeMode="head" style={style as TextStyle}>
    {children}
  </Text>
);

/**
 * `uri` is what the web view is given to load; moving on within the page does not change it.
 */
type InAppBrowserProps = {
  uri: string;
  /**
   * Narrowed to the two methods used here, so a caller need not supply a whole navigation object.
   */
  navigation: Pick<
    NavigationProp<ParamListBase, string, string, NavigationState, StackNavigationOptions>,
    'setOptions' | 'isFocused'
  >;
  /** Makes the header tell whose page it is. */
  deeplinkedUrl?: boolean;
};

/** A shop can be used long before the last of its parts has arrived. */
const USABLE_SHARE = 0.5;

/** A web page with the means to go back, to go forward and to load it again. */
export function InAppBrowser({ uri, navigation, deeplinkedUrl }: InAppBrowserProps) {
  // Pads the sides and the bottom only; nothing here keeps the top clear, so the space there is
  // left to what lies above.
  const insets = useSafeAreaInsets();
  const page = useRef<WebViewHandle>(null);
  // True until the first page is usable. Nothing sets it back, so later pages and reloads load
  // without the spinner.
  const [isEmpty, setIsEmpty] = useState(true);
  // Both start as false, which keeps the two arrows disabled until the web view first reports.
  const [canGo, setCanGo] = useState({ back: false, forward: false });

  // The empty list ties the event to opening the browser, not to the pages visited in it.
  useEffect(() => {
    Analytics.system('openInAppBrowser', Level.Info);
  }, []);

  // The listener exists only while the page has somewhere to go back to. On the first page there
  // is none, so the press takes its usual course and leaves the browser.
  useEffect(() => {
    if (!canGo.back) return;
    // Android's back button leaves the page first, and the browser only from the first page.
    const listening = systemBack.onBackPress(() => {
      // The browser stays mounted beneath a screen opened on top of it. Returning false hands the
      // press on; otherwise it would move the hidden page.
      if (!navigation.isFocused()) return false;
      page.current?.goBack();
      // True marks the press as handled, so the screen is not closed as well.
      return true;
    });
    // Runs when going back is no longer possible and on unmounting, so listeners do not pile up.
    return () => listening.remove();
  }, [canGo.back, navigation]);

  // Without `deeplinkedUrl` the header is left alone. With it, an own page is shown by its title
  // and a foreign one by its host. `setOptions` merges, hence the explicit `headerTitle:
  // undefined`: it drops the `HostTitle` that an earlier foreign page may have left behind.
  const followNavigation = ({ canGoBack, canGoForward, url, title }: WebViewNavigation) => {
    setCanGo({ back: canGoBack, forward: canGoForward });
    if (!deeplinkedUrl) return;
    // Any other page could call itself ours, and ask for the member's password.
    if (!isOwnWebsite(url)) navigation.setOptions({ title: hostOf(url), headerTitle: HostTitle });
    else if (title) navigation.setOptions({ title, headerTitle: undefined });
  };

  return (
    <View
      style={[
        styles.browser,
        { paddingLeft: insets.left, paddingRight: insets.right, paddingBottom: insets.bottom },
      ]}
    >
      <View style={styles.page}>
        <WebView
          ref={page}
          source={{ uri }}
          onLoadProgress={(share) => {
            // Progress is a share of the whole, so 0.4 keeps the spinner and 0.5 removes it.
            // `onLoadEnd` does the same for a load that ends without such a report.
            if (share >= USABLE_SHARE) setIsEmpty(false);
          }}
          onLoadEnd={() => setIsEmpty(false)}
          onNavigationStateChange={followNavigation}
        />
        {isEmpty && <FullScreenSpinner />}
      </View>
      <View role="toolbar" style={styles.toolbar}>
        <Tool
          icon="chevron-left"
          label={InAppBrowserStrings.accessibility.back}
          isDisabled={!canGo.back}
          onPress={() => page.current?.goBack()}
        />
        <Tool
          icon="chevron-right"
          label={InAppBrowserStrings.accessibility.forward}
          isDisabled={!canGo.forward}
          onPress={() => page.current?.goForward()}
        />
        <View style={styles.tool} />
        <Tool
          icon="refresh-app-page"
          label={InAppBrowserStrings.accessibility.reload}
          onPress={() => page.current?.reload()}
        />
      </View>
    </View>
  );
}

/**
 * With 'space-between' the toolbar spreads four slots of equal width. The third is an empty `tool`
 * view, which keeps reload apart from the arrows; removing it would shift the forward arrow to the
 * middle.
 */
const styles = StyleSheet.create({
  browser: { flex: 1, backgroundColor: colors.primary },
  page: { flex: 1, backgroundColor: colors.white },
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: spacing[56],
    paddingHorizontal: spacing[16],
    backgroundColor: colors.primary,
  },
  tool: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
