/*
 * Shows the member's profile as a scrolling part above a fixed bar whose button opens the account
 * page on the web. Name, contact details, avatar, joining date and cause come straight from the
 * store and are passed down as props. The number of donations is the exception: it is fetched from
 * the service by the row that shows it, with its own loading and failure states. Nothing here
 * writes to the store.
 */
import { useEffect, type ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { Skeleton } from '@/components/loading/Skeleton';
import { useLoaded } from '@/components/loading/useLoaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { AvatarSize, UserAvatar } from '@/components/pictures/UserAvatar';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { formatDay } from '@/core/helpers/dates';
import { pictureAt } from '@/core/helpers/pictureAt';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { ProfileSettingsStrings as strings } from '@/strings/account';
import { ErrorStrings } from '@/strings/shared';
import { colors, spacing, textColors } from '@/theme';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import { useAccountUrls } from './settings/useAccountUrls';

/** Who the member is to the service. The web site is where that is changed. */
export function ProfileTrayModal() {
  const user = useAppSelector((state) => state.appState.user);
  // Selecting the name alone means that a change to another field of the cause does not by itself
  // redraw the screen.
  const causeName = useAppSelector((state) => state.appState.cause.name);
  const { accountInfo } = useAccountUrls();
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();
  // The scrolling content and the bar use the same side padding, so their edges stay in line on
  // narrow and wide layouts.
  const side = isWide ? spacing[32] : spacing[16];

  // The empty dependency list reports the screen once per mount. Without it, every change of the
  // user in the store would count as another view.
  useEffect(() => {
    Analytics.account('displayedProfileScreen');
    adobeTrackState('account profile settings');
  }, []);

  return (
    <View style={styles.screen}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingHorizontal: side }]}
      >
        <ProfileStateContainer
          avatarUrl={pictureAt(user.avatar)}
          joinedDate={user.registrationDate}
          supportingCause={causeName}
          onPressDonationRaised={() => navigate(ROUTES.CauseDonationsTab)}
        />
        <ProfileDetails
          nickName={[user.firstName, user.lastName].filter(Boolean).join(' ')}
          email={user.emailAddress}
          phone={user.mobile}
        />
      </ScrollView>
      <View style={[styles.bar, { paddingHorizontal: side, paddingBottom: spacing[40] + bottom }]}>
        <Button
          testID="manageProfileButton"
          text={strings.buttonText}
          hugType="centered"
          boxHeight={60}
          onPress={() => {
            // The tap is reported before the link is opened, so the event does not depend on how
            // the opening turns out.
            Analytics.account('viewManageMyProfile');
            openAuthenticatedUrl(accountInfo);
          }}
        />
      </View>
    </View>
  );
}

/**
 * The name is a plain string because the caller joins whichever parts exist: 'Ann' with no last
 * name gives 'Ann' without a trailing space, and no parts at all give an empty string, which
 * Detail treats as missing.
 */
type ProfileDetailsProps = { nickName: string; email?: string | null; phone?: string | null };

const ProfileDetails = ({ nickName, email, phone }: ProfileDetailsProps) => (
  <View testID="profileDetails">
    <Detail label={strings.nickName} value={nickName} />
    <Detail label={strings.email} value={email} />
    <Detail label={strings.phoneNumber} value={phone} />
  </View>
);

/**
 * The avatar and date types are taken from the component and the function that receive them, so a
 * change there shows up here when the types are checked.
 */
type ProfileStateContainerProps = {
  avatarUrl: ComponentProps<typeof UserAvatar>['avatarUrl'];
  joinedDate: Parameters<typeof formatDay>[0];
  supportingCause?: string;
  onPressDonationRaised: () => void;
};

/**
 * Draws what the store already knows and leaves the donation count to its own component, so a
 * failed request cannot take the avatar, the date or the cause away.
 */
function ProfileStateContainer({
  avatarUrl,
  joinedDate,
  supportingCause,
  onPressDonationRaised,
}: ProfileStateContainerProps) {
  // A missing or unreadable date must leave out the whole line, title included. A registration
  // date of 'last spring' therefore shows no joining text at all.
  const joined = formatDay(joinedDate);
  return (
    <View testID="ProfileStateContainer" style={styles.state}>
      <UserAvatar size={AvatarSize.Size120} avatarUrl={avatarUrl} />
      {joined && (
        <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk400, styles.centred]}>
          {strings.joinedTitle + joined}
        </Text>
      )}
      <Text
        numberOfLines={2}
        style={[globalStyles.tinySemiBoldFont, globalStyles.colorInk500, styles.centred]}
      >
        {supportingCause}
      </Text>
      <DonationCount onPress={onPressDonationRaised} />
    </View>
  );
}

/**
 * The number is read from the stats of the answer, not from the length of the list. A total of 37
 * is shown as 37 although a page holds at most 25 entries, and an empty list can still come with a
 * total.
 */
async function fetchTransactionsNumber() {
  const { stats } = await ApiClient.getUserTransactions({ currentPage: 1, perPage: 25 });
  return stats.totalTransactions;
}

/**
 * Loaded picks one of three views from the state of the request: a skeleton, an error text with a
 * refresh link, or the count as a link. The refresh link repeats this request only, so the rest of
 * the profile stays as it is.
 */
function DonationCount({ onPress }: { onPress: () => void }) {
  const count = useLoaded(fetchTransactionsNumber);
  useNewDay(count.renew);
  return (
    <View style={styles.count}>
      <Loaded
        of={count}
        placeholder={
          <Skeleton>
            <LoadingContent visible testID="LoadingTitle" containerStyle={styles.countSkeleton} />
          </Skeleton>
        }
        failure={
          <>
            <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk400]}>
              {ErrorStrings.unableLoadPage}
            </Text>
            <Link text={ErrorStrings.refreshPage} onPress={count.reload} />
          </>
        }
      >
        {(donations) => (
          <>
            <SVG type={SvgType.DonationRaised} />
            <Link
              testID="donationRaisedLink"
              text={strings.donationRaised(donations)}
              textStyle={styles.countText}
              containerStyle={styles.countLink}
              onPress={onPress}
            />
          </>
        )}
      </Loaded>
    </View>
  );
}

/**
 * An empty string counts as missing just like null and undefined. The colour and the text test the
 * same value for truth, so the error colour and the fallback text appear together.
 */
const Detail = ({ label, value }: { label: string; value?: string | null }) => (
  <View>
    <Text style={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500]}>{label}</Text>
    <Text style={[globalStyles.miniRegularFont, value ? globalStyles.colorInk500 : styles.missing]}>
      {value || strings.notAddedError}
    </Text>
    <Divider type="solid" lineStyle={styles.line} />
  </View>
);

/**
 * The count row has a minimum height of 24, more than the 16 of its skeleton, so the content below
 * moves less when the number arrives. Its link may shrink, which lets a long text wrap beside the
 * picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingVertical: spacing[32], gap: spacing[32] },
  state: { alignItems: 'center', gap: spacing[12] },
  centred: { textAlign: 'center' },
  count: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  countSkeleton: { width: 160, height: 16 },
  countLink: { flexShrink: 1 },
  countText: { color: textColors.information },
  missing: { color: textColors.error },
  line: { flexGrow: 0, marginVertical: spacing[24] },
  bar: { paddingTop: spacing[16], backgroundColor: colors.white, ...lightShadow },
});
