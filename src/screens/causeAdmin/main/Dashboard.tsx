/*
 * Loads three figures of a cause and shows them as cards that open their detail screens, with the
 * tab's messages beneath. loadFigures merges two requests into one object, whose keys CARDS uses
 * to pick the amount, the event and the route of each card. The skeleton maps the same array, so
 * it has the same cards in the same places. The messages are requested while the figures load, but
 * are drawn only together with them.
 */
import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/loading/Loaded';
import { Skeleton } from '@/components/loading/Skeleton';
import { useLoaded } from '@/components/loading/useLoaded';
import { useOnView } from '@/components/loading/useOnView';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { AdministeredCause } from '@/core/api/account';
import { ApiClient } from '@/core/api/ApiClient';
import { numberFormat } from '@/core/helpers/numberFormat';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { lineHeight, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LoadingPerformanceCard, PerformanceCard } from './PerformanceCard';
import { TabMessages, useTabMessages } from './TabMessages';
import { useTabDisplayed } from './useTabDisplayed';

const strings = CauseAdminScreen.screens.dashboard;

/** A cause may lack its hash, and with it the figures that the public page shows too. */
async function loadFigures({ hash, id }: Pick<AdministeredCause, 'hash' | 'id'>) {
  // Both requests run side by side, and the null for a missing hash passes through Promise.all as
  // it is. If either request rejects, the whole load fails and no partial figures are shown.
  const [cause, statements] = await Promise.all([
    hash ? ApiClient.getCauseByHash(hash) : null,
    ApiClient.getCauseStatements(id),
  ]);
  // Whatever is missing counts as 0: without a hash, a cause with four statements yields raised 0,
  // supporters 0 and payments 4.
  return {
    raised: cause?.donationTotal ?? 0,
    supporters: cause?.numberOfSupporters ?? 0,
    payments: statements?.length ?? 0,
  };
}

/**
 * The order ties each entry to its description, strings.cards[index], so moving a card here means
 * moving its text too. The first one takes the full width and the later ones share a row. The
 * const assertion keeps each figure a literal, which lets it index the loaded amounts.
 */
const CARDS = [
  {
    figure: 'raised',
    event: 'dashboardTappedDonationsRaised',
    route: ROUTES.AdminCauseDonationsScreen,
  },
  {
    figure: 'supporters',
    event: 'dashboardTappedSupportersRecruited',
    route: ROUTES.AdminCauseLeaderboardScreen,
  },
  {
    figure: 'payments',
    event: 'dashboardTappedPaymentReceived',
    route: ROUTES.AdminCausePaymentsScreen,
  },
] as const;

/** What the cause has raised, its supporters and its payments; each figure opens its details. */
export function Dashboard({ cause: { hash, id } }: { cause: AdministeredCause }) {
  // The load depends on the hash and the id alone, so a change to another field of the cause, such
  // as its name, leaves its arguments as they were.
  const figures = useLoaded(loadFigures, { hash, id });
  useOnView(figures.renew);
  const messages = useTabMessages('DASHBOARD');
  useTabDisplayed('dashboardTabDisplayed', 'dashboard');

  return (
    <Loaded of={figures} placeholder={<LoadingCards />}>
      {(amounts) => (
        <>
          <Text role="heading" style={styles.heading}>
            {strings.cardSectionHeading}
          </Text>
          <View style={styles.cards}>
            {CARDS.map(({ figure, event, route }, index) => (
              <PerformanceCard
                key={figure}
                amount={
                  figure === 'raised' ? String(amounts.raised) : numberFormat(amounts[figure])
                }
                isCurrency={figure === 'raised'}
                description={strings.cards[index]}
                cardStyle={index > 0 && styles.half}
                onPress={() => {
                  // Reported before navigating, so the tap comes ahead of any event that the
                  // opened screen sends.
                  Analytics.causeAdmin(event);
                  navigate(route);
                }}
              />
            ))}
          </View>
          {messages && (
            <View style={styles.news}>
              <Text role="heading" style={styles.heading}>
                {strings.iterableSectionHeading}
              </Text>
              <TabMessages messages={messages} />
            </View>
          )}
        </>
      )}
    </Loaded>
  );
}

/**
 * The label is on the skeleton as a whole. The cards in it get none, and so are not announced one
 * by one.
 */
const LoadingCards = () => (
  <Skeleton
    aria-label={strings.accessibility.loadingCard}
    style={[styles.cards, styles.belowHeading]}
  >
    {CARDS.map(({ figure }, index) => (
      <LoadingPerformanceCard key={figure} cardStyle={index > 0 && styles.half} />
    ))}
  </Skeleton>
);

/**
 * The half width wins over the card's own 100% because cardStyle comes later in the style list.
 * Two halves need 320 plus the gap between them; in a narrower row the second wraps, and flexGrow
 * stretches each across its line.
 */
const styles = StyleSheet.create({
  heading: {
    ...globalStyles.tinyMediumFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[16],
  },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing[8] },
  // The cards must not move when the heading appears.
  belowHeading: { marginTop: lineHeight.zunyTiny + spacing[16] },
  // On a narrow phone each has a row of its own, and fills it.
  half: { width: '48%', minWidth: 160, flexGrow: 1 },
  news: { marginTop: spacing[32] },
});
