import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import { hostOf } from './hostOf';
import type { WebViewProps } from './types';

export { hostOf };
export type * from './types';

export function WebView({
  ref,
  style = styles.fill,
  onLoadProgress,
  onNavigationStateChange,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const destination = useRef('');
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    // The native view grows whatever its own style says.
    <View style={style}>
      <NativeWebView
        ref={view}
        // The member's visit must reach the shop in the cookies that the system keeps for the app.
        sharedCookiesEnabled
        // Or Android opens a link for a new window in the system's browser, away from those cookies.
        setSupportMultipleWindows={false}
        onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent.progress)}
        onLoadStart={({ nativeEvent: { canGoBack, canGoForward, url } }) => {
          destination.current = hostOf(url);
          onNavigationStateChange?.({ canGoBack, canGoForward, url });
        }}
        onLoad={({ nativeEvent: { canGoBack, canGoForward, url, title, loading } }) => {
          // A page that keeps another one waiting is reported under its address: on iPhones while it
          // waits, on Android when it gives up.
          const isWaiting = Platform.OS === 'ios' ? loading : hostOf(url) !== destination.current;
          onNavigationStateChange?.({
            canGoBack,
            canGoForward,
            url,
            title: isWaiting ? undefined : title,
          });
        }}
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
