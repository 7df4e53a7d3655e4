import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebViewProps } from './types';

export { hostOf } from './hostOf';
export type * from './types';

type Move = 'back' | 'forward' | 'reload';

/** Where the frame stands in its own history: a page of another origin does not say. */
const afterMove = {
  back: ({ at, last }: FrameHistory) => ({ at: at - 1, last }),
  forward: ({ at, last }: FrameHistory) => ({ at: at + 1, last }),
  reload: (history: FrameHistory) => history,
  visit: ({ at }: FrameHistory) => ({ at: at + 1, last: at + 1 }),
};

type FrameHistory = { at: number; last: number };

/** A frame. Its pages share the history of the window, so the window's own moves turn them. */
export function WebView({
  source,
  ref,
  style = styles.fill,
  testID,
  accessibilityLabel,
  mediaPlaybackRequiresUserAction = true,
  onLoadEnd,
  onNavigationStateChange,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const history = useRef<FrameHistory>({ at: -1, last: -1 });
  const pending = useRef<Move>(undefined);

  const move = (name: Move, start: () => void) => () => {
    pending.current = name;
    start();
  };
  useImperativeHandle(ref, () => ({
    goBack: move('back', () => window.history.back()),
    goForward: move('forward', () => window.history.forward()),
    // Only the first address is known of a page of another origin.
    reload: move('reload', () => {
      if (frame.current && 'uri' in source) frame.current.src = source.uri;
    }),
  }));

  const handleLoad = () => {
    onLoadEnd?.();
    history.current = afterMove[pending.current ?? 'visit'](history.current);
    pending.current = undefined;
    const { at, last } = history.current;
    // Of another origin's pages only the first address is known.
    const { URL: ownUrl, title } = frame.current?.contentDocument ?? {};
    const firstUrl = at === 0 && 'uri' in source ? source.uri : '';
    const url = ownUrl ?? firstUrl;
    onNavigationStateChange?.({ canGoBack: at > 0, canGoForward: at < last, url, title });
  };

  return (
    <View style={style} testID={testID}>
      <iframe
        ref={frame}
        title={accessibilityLabel}
        onLoad={handleLoad}
        allow={mediaPlaybackRequiresUserAction ? 'fullscreen' : 'fullscreen; autoplay'}
        style={{ flex: 1, border: 0 }}
        {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
