import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import {
  FlatList,
  Platform,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
  type ViewToken,
} from 'react-native';

import { Pressable } from '../buttons/Pressable';
import { useReducesMotion } from '../layout/motion';
import { useLayout } from '../layout/useLayout';
import { Slider } from './Slider';
import { keepTouch } from './SwipeDetector';
import { Text } from '../texts/Text';

export type ViewableItemsChanged<Item> = (info: {
  viewableItems: ViewToken<Item>[];
  changed: ViewToken<Item>[];
}) => void;

type PaginatedCarouselProps<Item> = {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  keyExtractor?: (item: Item, index: number) => string;
  /** One item fills the width and a swipe moves by one. Otherwise the items stand side by side. */
  isPaginated?: boolean;
  bounces?: boolean;
  /** Turns to the next page by itself, until the member does. */
  autoLoopEnabled?: boolean;
  /** From the last page it turns to the first one; otherwise it stops there. */
  wrapsAround?: boolean;
  /** Milliseconds between two turns. */
  autoLoopDelay?: number;
  /** Of each page, or of the row of items when they are not paginated. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollableListStyle?: StyleProp<ViewStyle>;
  paginatedCarouselContainerStyle?: StyleProp<ViewStyle>;
  /** Of the bar with the dots and the texts, and of the row in it. */
  sliderContainerStyle?: StyleProp<ViewStyle>;
  sliderStyle?: StyleProp<ViewStyle>;
  sliderActiveColor?: string;
  sliderInactiveColor?: string;
  /** The room between items on a tablet. */
  tabletSeparatorWidth?: number;
  backText?: string;
  nextText?: string;
  /** Stands in place of `nextText` on the last page. */
  finishText?: string;
  onBackPress?: () => void;
  onNextPress?: () => void;
  onFinishTextPress?: () => void;
  backTextStyle?: StyleProp<TextStyle>;
  nextTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  onViewableItemsChanged?: ViewableItemsChanged<Item>;
  /** So much of an item has to be in view for it to count there. */
  viewablePercent?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Takes the place of the bar with the dots and the texts. */
  renderBar?: (bar: { page: number; turnTo: (page: number) => void }) => ReactNode;
  testID?: string;
  sliderTestID?: string;
};

/** In a browser, `pagingEnabled` puts boxes around the pages that keep them from filling the list. */
const browserPaging =
  Platform.OS === 'web'
    ? {
        list: { scrollSnapType: 'x mandatory' } as ViewStyle,
        page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
      }
    : undefined;

/** Neither a screen reader nor the keyboard finds a page twice. */
const forEyesOnly = { 'aria-hidden': true, inert: true };

type StepProps = {
  text?: string;
  onPress: () => void;
  disabled?: boolean;
  style: StyleProp<TextStyle>;
};

function Step({ text, onPress, disabled, style }: StepProps) {
  if (!text) return null;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={{ left: 12, right: 12 }}
      onPress={onPress}
      activeOpacity={0.5}
      style={styles.step}
    >
      <Text style={style}>{text}</Text>
    </Pressable>
  );
}

/** A horizontal row of pages with a dot for each, and texts that step through them. */
export function PaginatedCarousel<Item>({
  data,
  renderItem,
  keyExtractor,
  isPaginated = true,
  bounces = true,
  autoLoopEnabled = false,
  wrapsAround = true,
  autoLoopDelay = 3000,
  contentContainerStyle,
  scrollableListStyle,
  paginatedCarouselContainerStyle,
  sliderContainerStyle,
  sliderStyle,
  sliderActiveColor,
  sliderInactiveColor,
  tabletSeparatorWidth = 0,
  backText,
  nextText,
  finishText,
  onBackPress,
  onNextPress,
  onFinishTextPress,
  backTextStyle,
  nextTextStyle,
  inactiveTextStyle,
  onViewableItemsChanged,
  viewablePercent = 50,
  onLayout,
  renderBar,
  testID,
  sliderTestID,
}: PaginatedCarouselProps<Item>) {
  const window = useLayout();
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const width = measuredWidth ?? window.width;
  const [page, setPage] = useState(0);
  const reducesMotion = useReducesMotion();
  const [isTaken, setIsTaken] = useState(false);

  const list = useRef<FlatList<Item>>(null);
  /** The page that the list is on its way to: those it passes do not count. */
  const target = useRef<number>(undefined);

  const lastPage = data.length - 1;
  // A ring shows its last page before the first as well, and its first after the last. Whoever comes to
  // rest on such a copy is taken to the page itself, without seeing it.
  const isRing = isPaginated && autoLoopEnabled && wrapsAround && lastPage > 0;
  const places = isRing ? [data[lastPage], ...data, data[0]] : data;
  const firstPlace = isRing ? 1 : 0;
  const pageAt = (place: number) => (place - firstPlace + data.length) % data.length;
  const separator = window.isTabletDevice ? tabletSeparatorWidth : 0;

  const scrollTo = (place: number) => {
    target.current = place;
    setPage(pageAt(place));
    list.current?.scrollToOffset({ offset: place * width, animated: !reducesMotion });
  };
  const turnTo = (next: number) => {
    setIsTaken(true);
    scrollTo(next + firstPlace);
  };
  const jumpTo = (next: number, pageWidth = width) =>
    list.current?.scrollToOffset({ offset: (next + firstPlace) * pageWidth, animated: false });

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const range = contentSize.width - layoutMeasurement.width;
    // In a window that has just changed its width, the pages follow a moment later.
    const isSettled = Math.abs(contentSize.width / places.length - layoutMeasurement.width) <= 1;
    if (range <= 0 || (isPaginated && !isSettled)) return;
    const lastPlace = places.length - 1;
    const reached = (contentOffset.x / range) * lastPlace;
    const place = Math.min(Math.max(Math.round(reached), 0), lastPlace);
    if (target.current === undefined) setPage(pageAt(place));
    else if (target.current === place) target.current = undefined;
    const isCopy = isRing && (place === 0 || place === lastPlace);
    if (isCopy && Math.abs(reached - place) < 0.01) jumpTo(pageAt(place));
  };

  const turnByItself = useEffectEvent(() => scrollTo(page + firstPlace + 1));
  const turnsByItself = autoLoopEnabled && !reducesMotion && !isTaken;
  useEffect(() => {
    if (!turnsByItself || lastPage < 1) return;
    if (page === lastPage && !wrapsAround) return;
    const timer = setTimeout(() => turnByItself(), autoLoopDelay);
    return () => clearTimeout(timer);
  }, [turnsByItself, autoLoopDelay, wrapsAround, lastPage, page]);

  const keepPage = useEffectEvent((pageWidth: number) => jumpTo(page, pageWidth));
  useEffect(() => {
    // After a rotation the same page stays in view.
    if (isPaginated && measuredWidth) keepPage(measuredWidth);
  }, [isPaginated, measuredWidth]);

  // The list takes this callback once and for all.
  const viewableItemsChanged = useRef(onViewableItemsChanged);
  useEffect(() => {
    viewableItemsChanged.current = onViewableItemsChanged;
  }, [onViewableItemsChanged]);
  const [reportViewableItems] = useState(
    () => (info: Parameters<ViewableItemsChanged<Item>>[0]) => viewableItemsChanged.current?.(info),
  );

  const [viewabilityConfig] = useState({ itemVisiblePercentThreshold: viewablePercent });

  const renderPage: ListRenderItem<Item> = (info) =>
    isPaginated ? (
      <View
        {...(isRing && pageAt(info.index) !== info.index - firstPlace && forEyesOnly)}
        style={[styles.page, browserPaging?.page, { width }]}
      >
        <View style={[styles.pageContent, contentContainerStyle]}>{renderItem(info)}</View>
      </View>
    ) : (
      renderItem(info)
    );

  const isFirst = page === 0;
  const isLast = page >= lastPage;

  return (
    <View style={[styles.carousel, paginatedCarouselContainerStyle]}>
      <FlatList
        ref={list}
        testID={testID}
        horizontal
        data={places}
        initialScrollIndex={isRing ? firstPlace : undefined}
        renderItem={renderPage}
        keyExtractor={isRing ? (_, place) => String(place) : keyExtractor}
        extraData={width}
        pagingEnabled={isPaginated && !browserPaging}
        bounces={bounces}
        overScrollMode={bounces ? 'auto' : 'never'}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        getItemLayout={
          isPaginated ? (_, index) => ({ length: width, offset: width * index, index }) : undefined
        }
        ItemSeparatorComponent={
          !isPaginated && separator > 0 ? <View style={{ width: separator }} /> : undefined
        }
        onViewableItemsChanged={reportViewableItems}
        viewabilityConfig={viewabilityConfig}
        scrollEventThrottle={16}
        onScroll={followScroll}
        onTouchStart={() => {
          if (lastPage > 0) keepTouch();
          target.current = undefined;
          setIsTaken(true);
        }}
        onLayout={(event) => {
          setMeasuredWidth(event.nativeEvent.layout.width);
          onLayout?.(event);
        }}
        style={[isPaginated && browserPaging?.list, scrollableListStyle]}
        contentContainerStyle={!isPaginated && [styles.itemRow, contentContainerStyle]}
      />
      {renderBar?.({ page, turnTo }) ?? (
        <View testID={sliderTestID} style={[styles.bar, sliderContainerStyle]}>
          <View style={[styles.barRow, sliderStyle]}>
            <View style={styles.barEnd}>
              <Step
                text={backText}
                disabled={isFirst}
                onPress={() => {
                  turnTo(page - 1);
                  onBackPress?.();
                }}
                style={isFirst ? inactiveTextStyle : backTextStyle}
              />
            </View>
            {lastPage > 0 && (
              <Slider
                numberOfSteps={data.length}
                activeStep={page + 1}
                activeColor={sliderActiveColor}
                inactiveColor={sliderInactiveColor}
              />
            )}
            <View style={[styles.barEnd, styles.barRightEnd]}>
              <Step
                text={isLast ? finishText : nextText}
                onPress={() => {
                  if (isLast) return onFinishTextPress?.();
                  turnTo(page + 1);
                  onNextPress?.();
                }}
                style={nextTextStyle}
              />
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { flexShrink: 1 },
  page: { alignItems: 'center' },
  pageContent: { flexGrow: 1, flexShrink: 1, width: '100%', maxWidth: '100%' },
  itemRow: { flexGrow: 1 },
  bar: { alignItems: 'center' },
  barRow: { flexDirection: 'row', alignItems: 'center' },
  // Equal ends keep the dots in the middle whatever the texts.
  barEnd: { flex: 1, alignItems: 'flex-start' },
  barRightEnd: { alignItems: 'flex-end' },
  step: { minHeight: 44, justifyContent: 'center' },
});
