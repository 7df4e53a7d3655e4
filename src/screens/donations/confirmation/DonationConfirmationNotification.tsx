/*
 * Shows one explanation about a donation, with a back button, an optional promo card and a survey
 * on whether the text helped. It loads nothing: title, HTML and card all come from the route
 * parameters, so the page that opens it decides what it says. Taps are reported under names put
 * together from screenName, and the survey's link leads to the web page for asking about this
 * donation.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Html } from '@/components/texts/Html';
import { Icon } from '@/components/pictures/Icon';
import { Survey } from '@/components/forms/Survey';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { windowFacts } from '@/platform/windowFacts';
import { DonationConfirmationStrings as strings } from '@/strings/donations';
import { NavigationStrings } from '@/strings/navigation';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { queryDonationUrl } from '../claims';
import { RewardPromoCard } from './PromoCards';

/**
 * All fields are optional, and the page renders without any of them.
 */
export type NotificationParams = {
  title?: string;
  /** HTML */
  description?: string;
  /**
   * Set when the status is explained, left out when the eligible amount is.
   */
  showPromoCard?: boolean;
  /**
   * Heading of the promo card, used only together with showPromoCard. A single space stands in
   * when it is absent.
   */
  rewardTitle?: string;
  /** Names the page in events. */
  screenName?: 'EligibleAmount' | 'Pending';
  /**
   * Ends up in the query link. When it is absent or unusable, queryDonationUrl gives the general
   * claim page instead.
   */
  donationID?: string;
};

/**
 * Asks only for goBack and the parameters, so a plain object is enough to render the page in a
 * test.
 */
type DonationConfirmationNotificationProps = {
  navigation: { goBack: () => void };
  route: { params?: NotificationParams };
};

/** Explains one thing about a donation, and asks whether that helped. */
export function DonationConfirmationNotification({
  navigation,
  route,
}: DonationConfirmationNotificationProps) {
  const { title, description, showPromoCard, rewardTitle, screenName, donationID } =
    route.params ?? {};
  // Builds the event name around screenName: with 'Pending', report('tapped', 'Back') gives
  // 'tappedPendingInfoBack' and report('liked') gives 'likedPendingInfo'. The cast silences the
  // compiler, so a new start or end must be checked by hand against the known event names.
  const report = (start: string, end = '') =>
    Analytics.donationConfirmation(`${start}${screenName ?? ''}Info${end}` as EventName);

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        { paddingTop: spacing[16] + windowFacts.getStatusBarHeight() },
      ]}
    >
      <Pressable
        role="button"
        aria-label={NavigationStrings.back}
        hitSlop={spacing[8]}
        onPress={() => {
          // report uses values captured at render, so it still names the right page after the
          // navigation has begun.
          navigation.goBack();
          report('tapped', 'Back');
        }}
        activeOpacity={0.5}
        style={styles.back}
      >
        <Icon iconSet="zuny-icons" name="chevron-left" size={14} color={colors.ink500} />
      </Pressable>
      <View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Html
          html={description ?? ''}
          fontStyle={globalStyles.miniRegularFont}
          tagsStyles={{ b: globalStyles.miniSemiBoldFont }}
        />
      </View>
      {showPromoCard && (
        <RewardPromoCard
          title={rewardTitle ?? ' '}
          onPress={() => Analytics.donationConfirmation('tappedPendingInfoPromoCard')}
        />
      )}
      <Survey
        title={strings.surveyTitle}
        agreeText={strings.surveyAgreeText}
        disagreeText={strings.surveyDisagreeText}
        disagreeLinkText={strings.disagreeLinkText}
        onAgreePress={() => report('liked')}
        onDisagreePress={() => report('notLiked')}
        onDisagreeLinkPress={() => {
          // Reported before the link is opened, as that may take the member out of this page.
          report('tapped', 'Report');
          openAuthenticatedUrl(queryDonationUrl(donationID));
        }}
      />
    </ScrollView>
  );
}

/**
 * The back button is a circle because its radius, 16, is half of its 32 by 32 box. hitSlop widens
 * the area that can be touched without changing that size.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: {
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[24],
    gap: spacing[24],
  },
  back: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
  },
  title: {
    ...globalStyles.baseSemiBoldFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[8],
  },
});
