import { useMemo, useState } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { closable } from '@/components/overlays/closable';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { pictureAt } from '@/core/helpers/pictureAt';
import { SignUpCauseSearchStrings, buildCauseAmount } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LoadingCauseInformation } from '../pieces/LoadingCauseInformation';
import { Location } from '../pieces/Location';
import { WaveTexture } from '../tab/WaveTexture';
import { Information, type CauseInfoProps } from './Information';
import { SupportCauseButton } from './SupportCauseButton';

/** Until the header has been measured. */
const USUAL_HEADER_HEIGHT = 546;
const SLIDE_DISTANCE = 56;
const STICKY_LOGO_SIDE = 80;
const STICKY_HEIGHT = STICKY_LOGO_SIDE + 2 * spacing[16];

export function TabletCauseInfo({ cause, isLoading, onSupport, ...facts }: CauseInfoProps) {
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER_HEIGHT);
  const [offset] = useState(() => new Animated.Value(0));
  const [isPastHeader, setIsPastHeader] = useState(false);
  const followScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: false,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          setIsPastHeader(nativeEvent.contentOffset.y > headerHeight - SLIDE_DISTANCE),
      }),
    [headerHeight, offset],
  );
  const translateY = useMemo(
    () =>
      offset.interpolate({
        inputRange: [headerHeight - SLIDE_DISTANCE, headerHeight],
        outputRange: [-STICKY_HEIGHT, 0],
        extrapolate: 'clamp',
      }),
    [headerHeight, offset],
  );
  const logo = isLoading ? undefined : pictureAt(cause.logo);

  return (
    <View style={styles.page}>
      <TabletStickyHeader
        logo={logo}
        isShown={isPastHeader}
        translateY={translateY}
        onPress={onSupport}
      />
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        contentContainerStyle={styles.content}
      >
        <TabletHeader
          cause={cause}
          isLoading={isLoading}
          onPress={onSupport}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        />
        <Information cause={cause} isLoading={isLoading} {...facts} />
      </Animated.ScrollView>
    </View>
  );
}

type TabletHeaderProps = Pick<CauseInfoProps, 'cause' | 'isLoading'> & {
  /** Of the block of texts. */
  onLayout: (event: LayoutChangeEvent) => void;
  onPress: () => void;
};

function TabletHeader({ cause, isLoading, onLayout, onPress }: TabletHeaderProps) {
  const { width, pageMargin } = useLayout();
  const sides = { paddingHorizontal: pageMargin };
  if (isLoading) {
    return (
      <View style={[styles.loading, sides]}>
        <LoadingCauseInformation imageAlign="right" imageSize="M" />
      </View>
    );
  }
  const logoSide = width >= 1336 ? 320 : 160;
  return (
    <View style={[styles.header, sides]}>
      <WaveTexture />
      <View onLayout={onLayout} style={styles.texts}>
        <Text role="heading" style={[globalStyles.zunyxlLightFont, globalStyles.colorInk500]}>
          {cause.name}
        </Text>
        <Location text={cause.location} />
        <View>
          <Text style={[globalStyles.zuny2xlLightFont, globalStyles.colorInk500]}>
            {buildCauseAmount(String(cause.amountRaised))}
          </Text>
          <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk500]}>
            {SignUpCauseSearchStrings.supporters(cause.supporters ?? 0)}
          </Text>
        </View>
        <View style={styles.button}>
          <SupportCauseButton hugType="tiny" onPress={onPress} />
        </View>
      </View>
      <Image
        source={pictureAt(cause.logo)}
        width={logoSide}
        height={logoSide}
        containerBackgroundColor={colors.white}
        placeHolderImageIcon="cause"
      />
    </View>
  );
}

type TabletStickyHeaderProps = {
  logo?: { uri: string };
  isShown: boolean;
  translateY: Animated.AnimatedInterpolation<number>;
  onPress: () => void;
};

/** Keeps the button at hand when the header has been scrolled away. */
function TabletStickyHeader({ logo, isShown, translateY, onPress }: TabletStickyHeaderProps) {
  const { pageMargin } = useLayout();
  const reach = closable(isShown);
  return (
    <Animated.View
      {...reach}
      style={[
        styles.bar,
        { paddingHorizontal: pageMargin, transform: [{ translateY }] },
        reach.style,
      ]}
    >
      <WaveTexture />
      <SupportCauseButton hugType="tiny" onPress={onPress} />
      <Image
        source={logo}
        width={STICKY_LOGO_SIDE}
        height={STICKY_LOGO_SIDE}
        containerBackgroundColor={colors.white}
        placeHolderImageIcon="cause"
      />
    </Animated.View>
  );
}

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  overflow: 'hidden',
  backgroundColor: colors.secondary,
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1, backgroundColor: colors.white },
  loading: { paddingVertical: spacing[80], backgroundColor: colors.secondaryCanvas },
  header: { ...row, paddingVertical: spacing[80] },
  texts: { width: '60%', gap: spacing[16] },
  button: { alignSelf: 'flex-start' },
  bar: {
    ...row,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    paddingVertical: spacing[16],
  },
});
