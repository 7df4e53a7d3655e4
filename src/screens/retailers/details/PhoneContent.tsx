import { useEffect, useState } from 'react';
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
import { colors } from '@/theme';

import { FavouriteSnackBar } from './FavouriteSnackBar';
import { makeInfo } from './makeInfo';
import { ReatailerDetailsCarousel } from './ReatailerDetailsCarousel';
import { RetailerDetailsHeader } from './RetailerDetailsHeader';
import { RetailerDetailsStickyHeader, STICKY_HEADER_HEIGHT } from './RetailerDetailsStickyHeader';
import type { FrameProps } from './types';

/** Until the header has been measured. */
const USUAL_HEADER_HEIGHT = 454;

export function PhoneContent(page: FrameProps) {
  const { dataAvailable, hash, details, favourites, snackBarText, snackBarVisible } = page;
  const insets = useSafeAreaInsets();
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER_HEIGHT);
  const [isHeaderGone, setIsHeaderGone] = useState(false);
  const [stickyPosition] = useState(() => new Animated.Value(-STICKY_HEADER_HEIGHT));

  useEffect(() => {
    Animated.timing(stickyPosition, {
      toValue: isHeaderGone ? 0 : -STICKY_HEADER_HEIGHT,
      duration: 100,
      easing: Easing.out(Easing.ease),
      useNativeDriver,
    }).start();
  }, [isHeaderGone, stickyPosition]);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsHeaderGone(nativeEvent.contentOffset.y >= headerHeight - STICKY_HEADER_HEIGHT);

  return (
    <View testID="RetailerDetailsPhoneContent" style={styles.page}>
      <RetailerDetailsStickyHeader
        headerTranslation={stickyPosition}
        isHidden={!isHeaderGone}
        logoSource={page.logoSource}
        shopButtonText={page.shopButtonText}
        shopButtonOnPress={page.onShopPress}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={5}
        onScroll={followScroll}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom }]}
      >
        <RetailerDetailsHeader
          {...makeInfo(page)}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        />
        <ReatailerDetailsCarousel dataAvailable={dataAvailable} details={details} />
      </ScrollView>
      <FavouriteSnackBar
        favourites={favourites}
        hash={hash}
        snackBarText={snackBarText}
        snackBarVisible={snackBarVisible}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  content: { flexGrow: 1 },
});
