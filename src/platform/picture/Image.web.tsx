/*
 * Draws a picture with the browser's own `img` inside a clipping view, and reports its size or its
 * failure through the callbacks. After a failure the `img` is taken out, which leaves the empty
 * frame in its place.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

type ImageProps = Omit<ViewProps, 'style'> & {
  source?: string;
  contentFit: 'contain' | 'cover' | 'fill' | 'scale-down';
  style: StyleProp<ViewStyle>;
  onLoad: (event: { source: { width: number; height: number } }) => void;
  onError: () => void;
};

/** Browsers load, keep and fit pictures themselves. */
export function Image({
  source,
  contentFit,
  style,
  onLoad,
  onError,
  accessibilityLabel,
  ...props
}: ImageProps) {
  // Holds the address that failed rather than a flag, so a different source is tried at once with
  // nothing to reset.
  const [brokenSource, setBrokenSource] = useState<string>();
  return (
    <View {...props} style={[styles.frame, style]}>
      {source && source !== brokenSource && (
        <img
          src={source}
          alt={accessibilityLabel}
          loading="lazy"
          style={{ ...fill, objectFit: contentFit }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad({ source: { width, height } })
          }
          onError={() => {
            setBrokenSource(source);
            onError();
          }}
        />
      )}
    </View>
  );
}

/**
 * Taken out of the layout, so the frame's size comes from its style and not from the picture.
 */
const fill = { position: 'absolute', width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
