import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
};

export type WebViewNavigation = {
  canGoBack: boolean;
  canGoForward: boolean;
  /** Where it goes, or has arrived. Empty when a browser doesn't tell. */
  url: string;
  /** Of the page that stands at `url`; absent while another one may still be on view. */
  title?: string;
};

export type WebViewProps = {
  /** A page's address, or a page itself and the address that it names as its own. */
  source: { uri: string } | { html: string; baseUrl: string };
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  userAgent?: string;
  /** Whether a video waits for a tap. */
  mediaPlaybackRequiresUserAction?: boolean;
  /** Whether a video may play in its place in the page instead of full screen. */
  allowsInlineMediaPlayback?: boolean;
  /** A page has arrived, or has failed to. */
  onLoadEnd?: () => void;
  /** How much of a page has arrived, from 0 to 1. Only phones tell. */
  onLoadProgress?: (share: number) => void;
  onNavigationStateChange?: (state: WebViewNavigation) => void;
};
