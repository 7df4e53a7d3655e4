import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export type * from './types';

export function WebView({
  ref,
  style = styles.fill,
  onLoadProgress,
  onNavigationStateChange,
  ...props
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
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
        onNavigationStateChange={({ canGoBack, canGoForward, title }) =>
          onNavigationStateChange?.({ canGoBack, canGoForward, title })
        }
        {...props}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
