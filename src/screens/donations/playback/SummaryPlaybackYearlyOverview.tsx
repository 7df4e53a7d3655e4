/*
 * Shows the highlights of the year and shares them as a picture of the screen itself. While the
 * picture is taken, isCapturing switches the layout: the controls and the gradient disappear, a
 * footer replaces the share button, the texts may get smaller and the whole page is scaled down to
 * fit one window. The measured content height drives that scale, so the scroll view has to report
 * its size for the picture to be complete. The data comes from the yearly context and must be
 * loaded before this renders.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Gradient } from '@/components/pictures/Gradient';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { SummaryPlaybackYearlyOverviewScreenStrings as strings } from '@/strings/playback';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CLOSE_BUTTON_HEIGHT, COLUMN_WIDTH } from './layout';
import { OverviewHeader } from './OverviewHeader';
import { ShareFooter } from './ShareFooter';
import { useSummaryPlaybackYearlyData } from './SummaryPlaybackYearlyContext';
import { useScreenShare } from './useScreenShare';

/**
 * Matched to the cards by index. A card beyond the fifth gets no entry and keeps the transparent
 * border of the shared card style.
 */
const CARD_COLORS = [
  { backgroundColor: '#F2F7FF', borderColor: '#AECDFF' },
  { backgroundColor: '#ECFFF0', borderColor: '#B1E9BD' },
  { backgroundColor: '#FFF1FE', borderColor: '#F5D2F3' },
  { backgroundColor: '#FFEEDC', borderColor: '#FFE1C1' },
  { backgroundColor: '#F6FFDC', borderColor: '#DFECB8' },
];

/** On windows up to this height the texts shrink for the picture, so that more of them fits. */
const SHORT_WINDOW = 670;

/** Ends the yearly playback: the highlights, to be shared as a picture. */
export function SummaryPlaybackYearlyOverview() {
  const { wrappedSummaryData } = useSummaryPlaybackYearlyData();
  const { pageTitle, firstContentTitle, statsCards } = wrappedSummaryData;
  const { secondContentTitle, bulletPoints, shareText } = wrappedSummaryData;
  const navigation = useNavigation();
  const window = useLayout();
  const { top } = useSafeAreaInsets();

  const list = useRef<ScrollView>(null);
  // Stays 0 until the first layout. It is measured again whenever the content changes, so also
  // when the layout switches for the picture.
  const [contentHeight, setContentHeight] = useState(0);
  // The flag comes from the hook that takes the picture, and this screen only reacts to it.
  const { isCapturing, shareScreen } = useScreenShare();

  useEffect(() => {
    Analytics.dataPlayback('dataPlaybackOverviewDisplayed');
  }, []);

  const close = () => {
    Analytics.dataPlayback('dataPlaybackOverviewCloseTapped');
    navigate(ROUTES.CauseTab);
  };
  // Returns to the playback below in the stack, whereas closing goes to a named route outside it.
  const playAgain = () => {
    Analytics.dataPlayback('dataPlaybackOverviewPlayAgainTapped');
    navigation.goBack();
  };
  const shareOverview = () => {
    Analytics.dataPlayback('dataPlaybackOverviewShareTapped');
    // The picture shows just what is on screen, so the list has to be at its top. It jumps there
    // without animation, as a scroll still under way could end up in the picture.
    list.current?.scrollTo({ y: 0, animated: false });
    shareScreen({
      message: shareText,
      // A failed capture is only logged, and the member stays on the overview.
      onFailure: (error) => console.debug('Error capturing screen:', errorToText(error)),
    });
  };

  // The smaller texts are used for the picture alone, never while reading. A window 667 high gets
  // them and one 800 high doesn't.
  const texts = isCapturing && window.height <= SHORT_WINDOW ? compactTexts : normalTexts;
  // The picture shows one screen, which has to hold all that there is to scroll through.
  const scale = isCapturing ? Math.min(1, window.height / contentHeight) : 1;
  // A content height of 1000 in a window of 800 gives a scale of 0.8, while 600 stays at 1, since
  // the page is never enlarged. Before the first measurement the division by 0 yields Infinity,
  // which the minimum also turns into 1. Scaling is a transform and leaves the layout size alone,
  // so it doesn't change the height it was computed from. The header's row keeps its height even
  // without its controls, so the title doesn't move up in the picture.
  return (
    <View style={styles.screen}>
      {!isCapturing && (
        <Gradient
          style={[styles.shade, { height: top + CLOSE_BUTTON_HEIGHT + spacing[40] }]}
          startStopProps={{ stopColor: '#D2CEFF' }}
          endStopProps={{ stopColor: '#FFFFFF', stopOpacity: 0 }}
        />
      )}
      <ScrollView
        ref={list}
        bounces={false}
        onContentSizeChange={(_width, height) => setContentHeight(height)}
        style={styles.fill}
        contentContainerStyle={[styles.page, { paddingTop: top, transform: [{ scale }] }]}
      >
        <View style={[styles.column, styles.header]}>
          {!isCapturing && (
            <OverviewHeader
              playAgainLabel={strings.playAgainButtonLabel}
              onPlayAgain={playAgain}
              onClose={close}
            />
          )}
        </View>

        <View style={[styles.column, { paddingBottom: isCapturing ? spacing[4] : spacing[24] }]}>
          <Text role="heading" style={texts.title}>
            {pageTitle}
          </Text>
          <Text style={texts.place}>{strings.place}</Text>
          <Text style={texts.heading}>{firstContentTitle}</Text>
          <View style={styles.cards}>
            {statsCards.map((text, index) => (
              <View key={index} style={[styles.card, CARD_COLORS[index]]}>
                <Text style={styles.cardText}>{text}</Text>
              </View>
            ))}
          </View>
          {secondContentTitle ? (
            <View style={[styles.card, styles.secondCard]}>
              <Text style={styles.secondTitle}>{secondContentTitle}</Text>
              {bulletPoints.map((text, index) => (
                <Text key={index} style={styles.cardText}>{`• ${text}`}</Text>
              ))}
            </View>
          ) : null}
        </View>

        <View style={[styles.column, styles.footer]}>
          {isCapturing ? (
            <ShareFooter />
          ) : (
            <Button
              testID="shareButton"
              type="secondary"
              hugType="centered"
              icon="share"
              iconSet="zuny-icons"
              text={strings.shareButtonLabel}
              onPress={shareOverview}
            />
          )}
        </View>
      </ScrollView>
    </View>
  );
}

const ink = globalStyles.colorInk500;

/**
 * Has the same keys as compactTexts, because the screen swaps one set for the other as a whole.
 */
const normalTexts = StyleSheet.create({
  title: { ...globalStyles.largeSemiBoldFont, ...ink },
  place: { ...globalStyles.tinySemiBoldFont, ...ink, marginBottom: spacing[24] },
  heading: { ...globalStyles.tinySemiBoldFont, ...ink, marginBottom: spacing[8] },
});

/**
 * Saves height through smaller fonts and tighter margins, which leaves less for the scale to
 * shrink.
 */
const compactTexts = StyleSheet.create({
  title: { ...globalStyles.baseSemiBoldFont, ...ink, marginBottom: spacing[2] },
  place: { ...globalStyles.miniRegularFont, ...ink, marginBottom: spacing[2] },
  heading: { ...globalStyles.miniSemiBoldFont, ...ink, marginBottom: spacing[2] },
});

/**
 * The page scales from its top edge; from the default centre, a page taller than the window would
 * move down and leave a gap above. It also grows to fill the window, which lets the footer's
 * automatic margin push it to the bottom when the content is short. The card's border is
 * transparent by default so that CARD_COLORS or secondCard, applied later, can colour it without
 * changing its size.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0.7 },
  page: { flexGrow: 1, transformOrigin: 'top' },
  column: {
    ...centredColumn(COLUMN_WIDTH + 2 * spacing[24]),
    paddingHorizontal: spacing[24],
  },
  header: { height: CLOSE_BUTTON_HEIGHT, marginBottom: spacing[24] },
  cards: { gap: spacing[8] },
  card: {
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderColor: 'transparent',
    borderRadius: borderRadius[4],
  },
  cardText: { ...globalStyles.preminiRegularFont, ...ink },
  secondCard: {
    gap: spacing[8],
    marginTop: spacing[24],
    backgroundColor: colors.monoCanvas,
    borderColor: colors.monoCanvas,
  },
  secondTitle: { ...globalStyles.miniSemiBoldFont, ...ink },
  footer: { marginTop: 'auto', paddingBottom: spacing[32] },
});
