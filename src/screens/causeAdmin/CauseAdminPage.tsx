import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeadedPage } from '@/components/headers/HeadedPage';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { adobeTrackState } from '@/core/analytics/tracking';
import { canNavigate, navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { colors } from '@/theme';

type CauseAdminPageProps = { title: string; closingEvent: EventName; children: ReactNode };

/** The frame of the pages that open above an administrator's Cause tab; its arrow leads back there. */
export function CauseAdminPage({ title, closingEvent, children }: CauseAdminPageProps) {
  const close = () => {
    Analytics.causeAdmin(closingEvent);
    // Whoever administers no cause by now finds a supporter's tab.
    const { CauseAdminMainPage, CauseTab } = ROUTES;
    navigate(canNavigate(CauseAdminMainPage) ? CauseAdminMainPage : CauseTab);
  };
  return (
    <HeadedPage title={title} onBack={close}>
      <View style={styles.ground}>{children}</View>
    </HeadedPage>
  );
}

type CauseFiguresPageProps = Omit<CauseAdminPageProps, 'children'> & {
  /** What product analytics calls the page. */
  state: string;
  children: (causeId: number) => ReactNode;
};

/** The same for what the tab tells of the administered cause. */
export function CauseFiguresPage({ state, children, ...page }: CauseFiguresPageProps) {
  const causeId = useAppSelector(({ adminCauses }) => adminCauses.activeCause?.id);
  useEffect(() => {
    adobeTrackState(`Cause area - ${state}`);
  }, [state]);
  return <CauseAdminPage {...page}>{causeId !== undefined && children(causeId)}</CauseAdminPage>;
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: colors.monoCanvas } });
