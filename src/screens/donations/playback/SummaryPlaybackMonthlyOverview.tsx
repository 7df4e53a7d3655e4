/*
 * Shows the month's figures as a picture loaded from a link, with a text and a button that shares
 * that text together with a join link. Everything is derived from the route params, so without
 * them the screen gives way to a report. Whether the month had updates is decided once per render,
 * and that choice sets the heading, the shared text and the variant sent with the analytics
 * events. Playing again goes back to the playback below, while closing leaves for the cause tab.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { reportFailure } from '@/core/analytics/reportFailure';
import { errorToText } from '@/core/helpers/failure';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { Picture } from '@/platform/picture';
import { share } from '@/platform/share';
import { SummaryPlaybackMonthlyOverviewScreenStrings as strings } from '@/strings/playback';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { CAUSE_STATS_IMAGE_BACKGROUND_FULL } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { COLUMN_WIDTH } from './layout';
import { LeaveWithReport } from './LeaveWithReport';
import {
  getCauseOGImageLink,
  getCauseOGStatsLink,
  isNoCauseStatsUpdates,
  type CauseDateRangeSummary,
} from './monthlySummary';
import { OverviewHeader } from './OverviewHeader';

/**
 * Handed over by the playback when its last page is passed. Only the figures are required; the
 * name and address default to empty strings.
 */
type OverviewParams = {
  causeStats: CauseDateRangeSummary;
  causeName?: string;
  causeUri?: string;
};

/** The figures as a picture. Its proportions are known once it is loaded. */
function SummaryPicture({ uri }: { uri: string }) {
  // The width follows the window, less the padding on both sides, up to COLUMN_WIDTH.
  const window = useLayout();
  // Undefined until the picture has loaded with a height above 0, which also avoids a division by
  // zero. Until then the card keeps its placeholder height and the picture fills it. Afterwards
  // the height follows from the width: a picture of 1200 by 600 has proportions of 2, so at a
  // width of 480 it is 240 high. That ratio is what keeps the "stretch" mode from distorting it.
  const [proportions, setProportions] = useState<number>();
  const width = Math.min(window.width - 2 * spacing[24], COLUMN_WIDTH);
  return (
    <View style={[styles.card, proportions ? styles.loadedCard : styles.placeholder]}>
      <Picture
        testID="CauseStatsOverview"
        source={{ uri }}
        resizeMode="stretch"
        onLoad={(size) => size.height > 0 && setProportions(size.width / size.height)}
        style={{ width: '100%', height: proportions ? width / proportions : '100%' }}
      />
    </View>
  );
}

function Overview({ causeStats, causeName = '', causeUri = '' }: OverviewParams) {
  const user = useAppSelector((state) => state.appState.user);
  const navigation = useNavigation();
  const window = useLayout();
  const { top } = useSafeAreaInsets();

  // Worked out from the figures themselves and not passed along, so heading, text and variant
  // can't disagree with the picture's numbers.
  const isLow = isNoCauseStatsUpdates(causeStats);
  const shareText = isLow ? strings.copyLowStats(causeName) : strings.copyHighStats(causeName);
  const report = (event: EventName) =>
    Analytics.experimentAction(event, { variant: isLow ? 'low' : 'high' });

  // As an effect event it reads the current variant without being a dependency, so the effect
  // below can run on mount alone and doesn't report the display again on later renders.
  const reportDisplay = useEffectEvent(() => report('CauseStatsOverviewDisplayed'));
  useEffect(() => {
    reportDisplay();
  }, []);

  // Goes to a named route, because a step back would land in the playback and not outside it.
  const close = () => {
    report('CauseStatsOverviewCloseTapped');
    navigate(ROUTES.CauseTab);
  };
  const playAgain = () => {
    report('CauseStatsOverviewPlayAgainTapped');
    // The playback lies below, with the cause that it was opened for.
    navigation.goBack();
  };
  // The tap is reported before anything can fail, so the event counts attempts and not completed
  // shares.
  const shareSummary = async () => {
    report('CauseStatsOverviewShareTapped');
    // Building the link is inside the block as well, so an error there is reported just like one
    // from sharing, and the rejected promise never reaches the button.
    try {
      const link = getCauseOGStatsLink(causeStats, user, causeUri);
      await share.share({ message: `${shareText}\n${link}` });
    } catch (error) {
      // The prefix names this screen, so that the failure can be told apart in the reports.
      const message = `[SummaryPlaybackMonthlyOverview] Error sharing content: ${errorToText(error)}`;
      reportFailure(message);
    }
  };

  // The background is a square with sides as long as the window is high, centred sideways. In a
  // window of 400 by 800 it is 800 wide, starts at -200 and has its top at 420; the screen's
  // hidden overflow cuts off what sticks out. Tablets go without it.
  return (
    <View style={styles.screen}>
      {!window.isTabletDevice && (
        <Picture
          source={CAUSE_STATS_IMAGE_BACKGROUND_FULL}
          resizeMode="contain"
          style={[
            styles.hill,
            {
              top: window.height * 0.525,
              left: (window.width - window.height) / 2,
              width: window.height,
              height: window.height,
            },
          ]}
        />
      )}
      <ScrollView
        bounces={false}
        style={styles.fill}
        contentContainerStyle={[
          styles.column,
          { paddingTop: top, paddingBottom: window.isTabletDevice ? spacing[40] : spacing[24] },
        ]}
      >
        <OverviewHeader
          playAgainLabel={strings.playAgainButtonLabel}
          onPlayAgain={playAgain}
          onClose={close}
        />
        <Text role="heading" style={styles.title}>
          {isLow ? strings.titleLow : strings.titleHigh}
        </Text>
        <SummaryPicture uri={getCauseOGImageLink(causeStats, causeUri)} />
        <Text style={styles.text}>{shareText}</Text>
        <Button
          hugType="centered"
          text={strings.shareButtonLabel}
          onPress={shareSummary}
          style={styles.shareButton}
        />
      </ScrollView>
    </View>
  );
}

/** Ends the monthly playback: the figures as a picture, and a text that invites others. */
export const SummaryPlaybackMonthlyOverview = ({
  route,
}: {
  /**
   * Params are optional in the type because the screen can be reached without them, and the
   * figures have no default to fall back on.
   */
  route: { params?: OverviewParams };
}) =>
  route.params ? (
    <Overview {...route.params} />
  ) : (
    <LeaveWithReport message="SummaryPlaybackMonthlyOverview: params is not defined" />
  );

/**
 * The column grows to at least the height of the screen, and that spare room is what the share
 * button's automatic top margin takes up to sit at the bottom. With longer content the margin
 * shrinks to nothing and the column scrolls. The card hides its overflow so that the picture
 * follows the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  fill: { flex: 1 },
  hill: { position: 'absolute' },
  column: {
    flexGrow: 1,
    ...centredColumn(COLUMN_WIDTH + 2 * spacing[24]),
    gap: spacing[16],
    paddingHorizontal: spacing[24],
  },
  title: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  card: { width: '100%', overflow: 'hidden', borderRadius: borderRadius[8] },
  placeholder: { height: 174, backgroundColor: colors.ink50 },
  loadedCard: { borderWidth: borderWidth[1], borderColor: colors.ink50 },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  shareButton: { marginTop: 'auto' },
});
