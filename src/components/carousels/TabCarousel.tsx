/*
 * Keeps the index of the selected tab in state and draws from it a bar of titles over the content
 * of that one tab. A press arrives as a key through jumpTo and a swipe as a step of one, and both
 * end in select, which changes the index, animates position and tells the caller. The bar comes
 * from customRenderTabBar or else from the default one, and both are given the same props.
 * useSelectedInView works beside this state: it remembers where the tabs were laid out and scrolls
 * the bar once the selection has changed.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { isIOS } from '@/core/config/device';
import { colors, fontSize, height, letterSpacing, lineHeight, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { SwipeDetector } from './SwipeDetector';
import { Text } from '../texts/Text';

type Tab = { key: string; title: string };

/** What a tab bar is given to draw itself with. */
export type TabBarProps = {
  navigationState: { index: number; routes: readonly Tab[] };
  /** Runs to the index of the selected tab. */
  position: Animated.Value;
  jumpTo: (key: string) => void;
};

type TabCarouselProps = {
  /** Read once, when first drawn. */
  tabs: readonly Tab[];
  /**
   * Looked up by the key of the selected tab, so the keys here must match those in tabs.
   */
  tabContent: Record<string, ReactNode>;
  /**
   * A starting value only: a later change of it does not move the selection.
   */
  initialIndex?: number;
  /**
   * Runs when a press or a swipe changes the tab, but not for the first drawing or a press on the
   * tab already selected.
   */
  onIndexChange?: (index: number) => void;
  tabStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Lets the tabs scroll sideways when they do not fit. */
  scrollEnabled?: boolean;
  /**
   * A result of null or undefined brings the default bar back, while false leaves the bar out.
   */
  customRenderTabBar?: (props: TabBarProps) => ReactNode;
};

/** An iPhone's reader has no word for tabs. */
export const tabRole = () => (isIOS() ? 'button' : 'tab');

/** A swipe over the content may choose a tab that has scrolled out of the bar. */
export function useSelectedInView(selected: number, isScrolling = true) {
  const bar = useRef<ScrollView>(null);
  // The left edge of each tab, by index. It lies in a ref because noting an edge need not draw
  // anything again.
  const tabStarts = useRef<number[]>([]);
  useEffect(() => {
    const start = tabStarts.current[selected];
    // A tab whose layout has not been reported has no edge yet, and the sum would give NaN. The
    // scroll stops short of the edge, so that the end of the tab before stays in view.
    if (isScrolling && start !== undefined) bar.current?.scrollTo({ x: start - spacing[40] });
  }, [isScrolling, selected]);

  // The x of a layout event counts from the parent, so the handler belongs on a direct child of
  // the scrolled content. Only there does x serve as a scroll offset.
  const noteStart =
    (index: number) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      tabStarts.current[index] = nativeEvent.layout.x;
    };
  return { bar, noteStart };
}

type DefaultTabBarProps = TabBarProps &
  Pick<TabCarouselProps, 'tabStyle' | 'indicatorStyle' | 'scrollEnabled'>;

function DefaultTabBar({
  navigationState: { index: selected, routes },
  jumpTo,
  tabStyle,
  indicatorStyle,
  scrollEnabled,
}: DefaultTabBarProps) {
  // Without scrolling the tabs are fitted into the width of the bar, so the hook notes their edges
  // but moves nothing.
  const { bar, noteStart } = useSelectedInView(selected, scrollEnabled);
  return (
    <ScrollView
      ref={bar}
      horizontal
      role="tablist"
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={!scrollEnabled && styles.fittedTabs}
    >
      {routes.map(({ key, title }, index) => {
        const isSelected = index === selected;
        return (
          <Pressable
            key={key}
            role={tabRole()}
            aria-label={title}
            aria-selected={isSelected}
            onPress={() => jumpTo(key)}
            onLayout={noteStart(index)}
            activeOpacity={0.6}
            style={[styles.tab, tabStyle]}
          >
            <View style={[styles.label, isSelected && styles.selectedLabel]}>
              <Text
                numberOfLines={1}
                style={[styles.title, isSelected ? styles.selectedTitle : styles.otherTitle]}
              >
                {title}
              </Text>
              {/* Takes the room of the heavy title, so that no tab moves when another is chosen. */}
              <View aria-hidden style={styles.room}>
                <Text numberOfLines={1} style={[styles.title, styles.selectedTitle]}>
                  {title}
                </Text>
              </View>
            </View>
            {isSelected && <View style={[styles.indicator, indicatorStyle]} />}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/** Text tabs over the content of the selected one. A tap or a swipe over the content changes it. */
export function TabCarousel({
  tabs,
  tabContent,
  initialIndex = 0,
  onIndexChange,
  tabStyle,
  indicatorStyle,
  scrollEnabled = false,
  customRenderTabBar,
}: TabCarouselProps) {
  // The index, position and the noted edges all count within this one array, so a new tabs prop
  // cannot make them point at another tab.
  const [routes] = useState(tabs);
  const [index, setIndex] = useState(initialIndex);
  const [position] = useState(() => new Animated.Value(initialIndex));

  const select = (next: number) => {
    // This check also holds the ends. With two tabs, a swipe right on the first asks for -1 and a
    // swipe left on the last asks for 2, and neither has a route. An unknown key comes from
    // findIndex as -1 and stops here too.
    if (next === index || !routes[next]) return;
    setIndex(next);
    // The index jumps at once while position passes through the fractions between, as from 0 over
    // 0.5 to 1. Without the native driver a bar may also tie it to layout styles such as left or
    // width, which that driver refuses.
    Animated.timing(position, { toValue: next, duration: 200, useNativeDriver: false }).start();
    onIndexChange?.(next);
  };

  const bar: TabBarProps = {
    navigationState: { index, routes },
    position,
    jumpTo: (key) => select(routes.findIndex((route) => route.key === key)),
  };

  return (
    <View style={styles.fill}>
      <View testID="tabCarousel" style={styles.barHolder}>
        {customRenderTabBar?.(bar) ?? (
          <DefaultTabBar
            {...bar}
            tabStyle={tabStyle}
            indicatorStyle={indicatorStyle}
            scrollEnabled={scrollEnabled}
          />
        )}
      </View>
      <SwipeDetector
        testID="tabCarouselContent"
        style={styles.fill}
        onSwipeLeft={() => select(index + 1)}
        onSwipeRight={() => select(index - 1)}
      >
        {tabContent[routes[index]?.key]}
      </SwipeDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as its content in a page that scrolls, and else as the room that there is.
  fill: { flexGrow: 1, flexShrink: 1 },
  barHolder: { flexGrow: 0, zIndex: 999 },
  bar: { flexGrow: 0, ...globalStyles.whiteBackgroundColor },
  fittedTabs: { maxWidth: '100%' },
  tab: {
    flexShrink: 1,
    minHeight: 44,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: spacing[12],
  },
  label: { borderBottomWidth: height[4], borderBottomColor: 'transparent' },
  selectedLabel: { borderBottomColor: colors.primary },
  indicator: { position: 'absolute', left: 0, right: 0, bottom: 0, height: height[2] },
  title: {
    fontSize: fontSize.zunyMini,
    lineHeight: lineHeight.zunyMini,
    letterSpacing: letterSpacing.zunyMini,
    paddingBottom: spacing[8],
  },
  selectedTitle: { ...fontFamilyStyles.fontHeavy, color: colors.ink500 },
  otherTitle: { ...fontFamilyStyles.fontRegular, color: colors.ink400 },
  room: { height: 0, overflow: 'hidden' },
});
