import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export type * from './types';

export function WebView({ ref, onNavigationStateChange, ...props }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView
      ref={view}
      // The member's visit must reach the shop in the cookies that the system keeps for the app.
      sharedCookiesEnabled
      onNavigationStateChange={({ canGoBack, canGoForward, title }) =>
        onNavigationStateChange?.({ canGoBack, canGoForward, title })
      }
      {...props}
    />
  );
}
