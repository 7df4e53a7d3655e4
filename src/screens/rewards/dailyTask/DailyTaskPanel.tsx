/*
 * Shows what there is to do today: either a task with text, picture and button, or tiles of
 * retailers. useDailyTask supplies the task, Loaded stands between it and the content with a
 * loader as placeholder, and Content chooses the form by whether there is an entry. A press on the
 * task's button is reported and then sent through the app's link handling, while a tile opens the
 * retailer's screen and its star goes through useStarPress.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SVG, SvgType } from '@/components/illustrations';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import type { Retailer } from '@/core/api/retailers';
import { isIOS } from '@/core/config/device';
import { processDestinationUrl } from '@/core/links/destination';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { Picture } from '@/platform/picture';
import { RetailerTiles, useStarPress } from '@/screens/retailers';
import { DailyTaskPanelStrings as strings } from '@/strings/rewards';
import { borderRadius, borderWidth, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { DailyTaskType, type DailyTask, type DailyTaskEntry } from './dailyTask';
import { useDailyTask } from './useDailyTask';

/**
 * The key type admits any string and undefined, so an entry's `dailyTask` can be looked up
 * unchecked. A task without a row here, such as 'unknown', still opens its link but sends no
 * event.
 */
const TAPPED_EVENTS = new Map<string | undefined, EventName>([
  [DailyTaskType.EnableDR, 'streaksDailyTaskEnableDRTapped'],
  [DailyTaskType.EnablePushNotifications, 'streaksDailyTaskEnablePushTapped'],
  [DailyTaskType.AddFavourites, 'streaksDailyTaskFavouritesTapped'],
]);

function Task({ entry: { dailyTask, image, callToAction } }: { entry: DailyTaskEntry }) {
  // `callToAction` may be null or absent; the empty object then leaves both parts undefined. The
  // button needs the address as well as a title, so either one alone shows nothing.
  const { appLink, link } = callToAction ?? {};
  // The event goes out before the link is opened. The address is passed through buildTrackedUrl
  // first, and processDestinationUrl gets the result.
  const open = (address: string) => {
    const event = TAPPED_EVENTS.get(dailyTask);
    if (event) Analytics.experimentAction(event);
    processDestinationUrl(buildTrackedUrl(address));
  };
  return (
    <View testID="DailyTaskPanel-ContentStackData" style={styles.task}>
      {image?.url && <Picture source={{ uri: image.url }} style={styles.picture} />}
      {appLink && link?.title && (
        <Button
          testID="DailyTaskPanel-ContentStackData-CTA"
          hugType="centered"
          boxHeight={56}
          text={link.title}
          onPress={() => open(appLink)}
        />
      )}
    </View>
  );
}

/** The spelling is what the service knows. */
const GROUP_NAME = 'DalyTaskPanel';

/**
 * Outside the component, so the tiles receive the same function at each drawing. The position and
 * the group travel on to the retailer's screen as parameters.
 */
function openRetailer(name: string, hash: string, index: number, groupName: string) {
  Analytics.experimentAction('streaksTappedRetailer');
  navigate(ROUTES.RetailerScreen, { hash, name, index, groupName });
}

/**
 * The tiles need their width as a number, so it repeats the sums of the `content` style: the
 * column limit less the padding on both sides. If spacing[16] is 16, a layout 390 wide gives 390 -
 * 32 = 358, and one 1000 wide gives 432 - 32 = 400. Whoever changes the padding there must change
 * it here.
 */
function Retailers({ retailers }: { retailers: Retailer[] }) {
  const pressStar = useStarPress();
  const { width } = useLayout();
  return (
    <View testID="DailyTaskPanel-Retailers" style={styles.retailers}>
      <RetailerTiles
        retailers={retailers}
        width={Math.min(width, MAX_WIDTH) - 2 * spacing[16]}
        groupName={GROUP_NAME}
        onPress={openRetailer}
        onFavouritePress={(hash) => pressStar({ hash })}
      />
    </View>
  );
}

/**
 * DailyTask holds either an entry or a fallback, so the test of `entry` is enough to make
 * `fallback` certain in the other branch. An entry without a description does not borrow the
 * fallback's sentence; its text stays empty.
 */
const Content = ({ task: { entry, fallback } }: { task: DailyTask }) => (
  <View style={styles.content}>
    <View style={styles.heading}>
      <SVG
        type={SvgType.DecoratedStopwatch}
        svgProps={{ width: STOPWATCH, height: STOPWATCH, viewBox: '0 0 40 40' }}
      />
      <Text role="heading" style={[isIOS() ? styles.heavyTitle : styles.title, styles.text]}>
        {strings.title}
      </Text>
    </View>
    <Text testID="DailyTaskPanel-Description" style={[globalStyles.miniRegularFont, styles.text]}>
      {entry ? entry.description : strings.fallbackDescription}
    </Text>
    {entry ? <Task entry={entry} /> : <Retailers retailers={fallback.hashRetailers} />}
  </View>
);

/** The lower half of the streaks screen. */
export function DailyTaskPanel() {
  // The result of the hook goes to Loaded whole. The content is given as a function because
  // Content can be drawn only with a task in hand.
  const task = useDailyTask();
  return (
    <View testID="DailyTaskPanel" style={styles.panel}>
      <Loaded
        of={task}
        placeholder={
          <View style={styles.loading}>
            <Loader size={height[40]} color={colors.primary} />
          </View>
        }
      >
        {(found) => <Content task={found} />}
      </Loaded>
    </View>
  );
}

/**
 * Shared by the column and the sum for the tiles, which must agree. It has to stay above the
 * styles, because they read it when the module loads.
 */
const MAX_WIDTH = 432;
/**
 * The view box stays at 40 by 40, so the drawing is scaled to 24 / 40 = 0.6 and not cropped.
 */
const STOPWATCH = 24;

const styles = StyleSheet.create({
  panel: { width: '100%', flexGrow: 1, backgroundColor: colors.white },
  loading: { flexGrow: 1, minHeight: 240, alignItems: 'center', justifyContent: 'center' },
  content: {
    ...centredColumn(MAX_WIDTH),
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[24],
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[8],
    marginBottom: spacing[4],
  },
  text: { color: colors.ink500 },
  title: { ...globalStyles.miniSemiBoldFont },
  heavyTitle: { ...globalStyles.miniHeavyFont },
  task: { gap: spacing[16], marginTop: spacing[16] },
  picture: {
    width: '100%',
    height: 240,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
  },
  retailers: { marginTop: spacing[16] },
});
