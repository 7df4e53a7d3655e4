/*
 * Turns a content asset into an address, loads the animation found there and draws it in a centred
 * square. Until it is loaded, a spinner holds a square of the full given width; the animation's
 * own square is one spacing step smaller. A load that ends without a source draws nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getLottieAnimation, makeImagePath } from '@/core/content/pictures';
import type { ContentAsset } from '@/core/api/ContentCacheClient';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { colors, height, spacing } from '@/theme';

import { Loaded } from '../loading/Loaded';
import { Loader } from '../loading/Loader';
import { useLoaded } from '../loading/useLoaded';

type AnimationProps = {
  /** The file as the content service names it; read once, when first drawn. */
  data: { image?: ContentAsset | null };
  platform: { width: number; isTablet?: boolean };
  autoPlay?: boolean;
  loop?: boolean;
};

/** A vector animation of the content service. Draws nothing when its file cannot be had. */
export function Animation({ data, platform, autoPlay = true, loop = true }: AnimationProps) {
  // The initializer runs once per mount, so a later `data` is not followed; showing another file
  // takes a new mount, for instance through another key.
  const [address] = useState(() => makeImagePath(data.image) ?? '');
  const animation = useLoaded(getLottieAnimation, address);
  // Taken off once, not per side: a width of 375 off a tablet gives 359.
  const side = platform.width - (platform.isTablet ? spacing[24] : spacing[16]);
  return (
    <Loaded
      of={animation}
      placeholder={
        <View style={[styles.box, { width: platform.width, height: platform.width }]}>
          <Loader size={height[40]} color={colors.secondary} />
        </View>
      }
    >
      {(source) =>
        source && (
          <View style={[styles.box, { width: side, height: side }]}>
            <VectorAnimation
              testID="LottieAnimation"
              source={source}
              autoPlay={autoPlay}
              loop={loop}
              style={styles.animation}
            />
          </View>
        )
      }
    </Loaded>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  animation: { width: '100%', height: '100%' },
});
