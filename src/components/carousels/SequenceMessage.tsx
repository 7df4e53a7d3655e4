/*
 * Turns a list of page descriptions into a full-size carousel with a bar for stepping at its foot.
 * Each page is drawn as an optional header with a close button, followed by its media; tablets get
 * a fixed column and phones a scrolling one. Page state and turning belong to `PaginatedCarousel`,
 * which receives the step texts and callbacks untouched through the rest props. The bar lies over
 * the pages, so its height is reserved at the end of the phone content.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CloseButton } from '../buttons/CloseButton';
import { useLayout } from '../layout/useLayout';
import { useFoot } from '../messages/messagePlace';
import { PaginatedCarousel, type ViewableItemsChanged } from './PaginatedCarousel';
import { SequenceMessageHeader, type SequenceMessageHeaderProps } from './SequenceMessageHeader';

export type SequenceMessageItem = {
  /**
   * Drawn below the header, or alone when the page has none.
   */
  media?: ReactNode;
  /** A page without a title has no header. */
  title?: string;
  /**
   * Like the description and the button, it belongs to the header and is not shown on a page
   * without a title.
   */
  headerIcon?: ReactNode;
  description?: string;
  buttonLabel?: string;
  /**
   * Needs `buttonLabel` beside it, otherwise the header leaves the button out.
   */
  onButtonPress?: () => void;
  /**
   * Left undefined, it falls back to the header's own default, which is centred.
   */
  headerAlign?: 'left' | 'center';
};

/**
 * Handed on unchanged to the header of each page, so one set of styles serves the whole sequence.
 */
type HeaderStyles = Pick<
  SequenceMessageHeaderProps,
  'buttonStyle' | 'titleStyle' | 'descriptionStyle'
>;

type SequenceMessageProps = HeaderStyles & {
  sequenceDataArray: readonly SequenceMessageItem[];
  /** When false, every page shows its media alone. */
  withHeader?: boolean;
  /**
   * This and the other step texts and callbacks are not read here: they reach the carousel through
   * `...carousel`.
   */
  backText?: string;
  nextText?: string;
  finishText?: string;
  onBackPress?: () => void;
  onNextPress?: () => void;
  onFinishTextPress?: () => void;
  /**
   * The close button is drawn together with the header, so a page that shows its media alone
   * offers none.
   */
  onCloseBtnPress?: () => void;
  onViewableItemsChanged?: ViewableItemsChanged<SequenceMessageItem>;
  onLayout?: (event: LayoutChangeEvent) => void;
  /**
   * Chosen by the caller and used for the pages; the width of the bar's row follows the device
   * reported by `useLayout` instead.
   */
  isTablet?: boolean;
  /**
   * `sequenceMessageContainerStyle` comes later and can override it. The bar keeps its own white.
   */
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  paginatedCarouselContainerStyle?: StyleProp<ViewStyle>;
  sequenceMessageContainerStyle?: StyleProp<ViewStyle>;
};

/** A short sequence of pages that the member swipes or steps through. */
export function SequenceMessage({
  sequenceDataArray,
  withHeader = true,
  onCloseBtnPress,
  isTablet = false,
  backgroundColor = colors.white,
  containerStyle,
  paginatedCarouselContainerStyle,
  sequenceMessageContainerStyle,
  buttonStyle,
  titleStyle,
  descriptionStyle,
  ...carousel
}: SequenceMessageProps) {
  const device = useLayout();
  // Uses the same height that pads the phone pages. The constant stands further down the module,
  // which works because it is read only when the component is drawn.
  useFoot(BAR_HEIGHT);
  // An empty title counts as none. `keyExtractor` relies on this test for its `title!`, and uses
  // the title as the key, so titles within one sequence have to differ. Pages without a header are
  // keyed by their index.
  const hasHeader = ({ title }: SequenceMessageItem) => withHeader && Boolean(title);

  // The close button is positioned absolutely and comes before the header, so it needs its
  // `zIndex` to stay on top and pressable.
  const drawPage = (page: SequenceMessageItem) => {
    const content = (
      <>
        {hasHeader(page) && (
          <>
            <View style={[styles.close, isTablet ? styles.closeTablet : styles.closePhone]}>
              <CloseButton
                showLabel={false}
                showBackground
                onPress={onCloseBtnPress}
                containerStyle={styles.closeButton}
              />
            </View>
            <SequenceMessageHeader
              headerIcon={page.headerIcon}
              title={page.title}
              description={page.description}
              buttonLabel={page.buttonLabel}
              onButtonPress={page.onButtonPress}
              align={page.headerAlign}
              isTablet={isTablet}
              buttonStyle={buttonStyle}
              titleStyle={titleStyle}
              descriptionStyle={descriptionStyle}
            />
          </>
        )}
        {page.media}
      </>
    );
    // A tablet page does not scroll by itself, so its content has to fit the height.
    if (isTablet) return <View style={styles.tabletPage}>{content}</View>;
    return (
      <ScrollView style={styles.phonePage} contentContainerStyle={styles.phonePageContent}>
        {content}
      </ScrollView>
    );
  };

  // `styles.fill` stands last so that a caller's style cannot undo the `flex: 1`. In the same way
  // the fixed props follow `{...carousel}` and win over anything in it. A single page does not
  // bounce, as there is nothing to swipe to.
  return (
    <View
      testID="SequenceMessage"
      style={[{ backgroundColor }, sequenceMessageContainerStyle, styles.fill]}
    >
      <PaginatedCarousel
        {...carousel}
        data={sequenceDataArray}
        renderItem={({ item }) => drawPage(item)}
        keyExtractor={(page, index) => (hasHeader(page) ? page.title! : String(index))}
        isPaginated
        // A page counts from its first sight until it is gone.
        viewablePercent={1}
        bounces={sequenceDataArray.length > 1}
        paginatedCarouselContainerStyle={[styles.fill, paginatedCarouselContainerStyle]}
        contentContainerStyle={[containerStyle, isTablet && styles.tabletContent]}
        scrollableListStyle={styles.fill}
        sliderActiveColor={colors.ink500}
        sliderInactiveColor={colors.ink100}
        sliderContainerStyle={styles.bar}
        sliderStyle={[styles.barRow, device.isTabletDevice && styles.barRowTablet]}
        backTextStyle={[globalStyles.tinyRegularFont, globalStyles.colorSemanticInformation]}
        nextTextStyle={[globalStyles.tinySemiBoldFont, globalStyles.colorSemanticInformation]}
        inactiveTextStyle={[globalStyles.tinyRegularFont, globalStyles.colorInk100]}
      />
    </View>
  );
}

/**
 * The bar's top padding, the 44 points that a step text takes at least in `PaginatedCarousel`, and
 * the bar's bottom padding. Change it together with `styles.bar`, or the end of a phone page may
 * stay hidden behind the bar.
 */
const BAR_HEIGHT = spacing[16] + 44 + spacing[40];

/**
 * Pages and bar row share the width of 440 on a tablet, which lines the step texts up with the
 * content; `maxWidth` lets both shrink in a narrower window.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabletContent: { flex: 1, alignItems: 'center' },
  tabletPage: { flex: 1, width: 440, maxWidth: '100%', marginTop: spacing[40] },
  phonePage: { flex: 1, marginTop: spacing[24] },
  // The bar lies over the pages: their end can be scrolled clear of it.
  phonePageContent: { flexGrow: 1, paddingBottom: BAR_HEIGHT },
  close: { position: 'absolute', top: 0, zIndex: 1 },
  closeTablet: { right: 0 },
  closePhone: { right: spacing[16] },
  closeButton: { marginVertical: 0 },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    backgroundColor: colors.white,
    paddingTop: spacing[16],
    paddingBottom: spacing[40],
    paddingHorizontal: spacing[16],
    borderTopWidth: borderWidth[1],
    borderTopColor: colors.ink100,
  },
  barRow: { width: '100%' },
  barRowTablet: { width: 440, maxWidth: '100%' },
});
