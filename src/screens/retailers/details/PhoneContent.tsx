/*
 * Puts the retailer's header and the tabs into one scroll view, and slides a compact header in
 * from above once the large one has nearly scrolled away. The scroll offset is compared with the
 * measured header height, and the resulting flag starts the slide.
 */
import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNativeDriver } from '@/components/layout/motion';

import { RetailerDetailsHeader } from './RetailerDetailsHeader';
import type { RetailerInfo } from './RetailerDetailsInfo';
import { RetailerDetailsStickyHeader, STICKY_HEADER_HEIGHT } from './RetailerDetailsStickyHeader';

/** Until the header has been measured. */
const USUAL_HEADER_HEIGHT = 454;

type PhoneContentProps = { info: RetailerInfo; tabs: ReactNode };

/** The information stands above the tabs, and all of it scrolls as one. */
export function PhoneContent({ info, tabs }: PhoneContentProps) {
  const insets = useSafeAreaInsets();
  // Measured again at each layout, since the header's height can differ between its loading blocks
  // and the loaded retailer.
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER_HEIGHT);
  const [isHeaderGone, setIsHeaderGone] = useState(false);
  const [stickyPosition] = useState(() => new Animated.Value(-STICKY_HEADER_HEIGHT));

  // Runs when the flag flips and not at each scroll event. On mount the target equals the starting
  // position, so nothing is seen to move.
  useEffect(() => {
    Animated.timing(stickyPosition, {
      toValue: isHeaderGone ? 0 : -STICKY_HEADER_HEIGHT,
      duration: 100,
      easing: Easing.out(Easing.ease),
      useNativeDriver,
    }).start();
  }, [isHeaderGone, stickyPosition]);

  // Turns true when no more of the header is left in view than the sticky one covers. With a
  // header of 454 and a sticky one of 80, that would be from offset 374. Setting an unchanged flag
  // costs no new render of the page.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsHeaderGone(nativeEvent.contentOffset.y >= headerHeight - STICKY_HEADER_HEIGHT);

  return (
    <View testID="RetailerDetailsPhoneContent" style={styles.page}>
      <RetailerDetailsStickyHeader
        headerTranslation={stickyPosition}
        isHidden={!isHeaderGone}
        logoSource={info.logoSource}
        shopButtonText={info.shopButtonText}
        shopButtonOnPress={info.shopButtonOnPress}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={5}
        onScroll={followScroll}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom }]}
      >
        <RetailerDetailsHeader
          {...info}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        />
        {tabs}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
});
