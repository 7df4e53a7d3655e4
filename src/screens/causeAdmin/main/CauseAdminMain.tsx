import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { useHasOpened } from '@/components/layout/useHasOpened';
import { Analytics } from '@/core/analytics/Analytics';
import { setDefaultAdministeredCause } from '@/core/appState/actions';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isCauseAdmin } from '@/core/store/slices/adminCauses';
import { useCauseChoice } from '@/screens/account';
import { CauseAdminScreen } from '@/strings/causeAdmin';

import { AdminHeader } from './AdminHeader';
import { AdminTabCarousel } from './AdminTabCarousel';

type CauseAdminMainProps = { route: { params?: { initialTabKey?: string } } };

/** The Cause tab of a member who administers causes. */
export function CauseAdminMain({ route }: CauseAdminMainProps) {
  const { activeCause, ...choice } = useCauseChoice();
  const isFocused = useIsFocused();
  const link = useLink(route.params);
  useMissingCause(isFocused);
  // The tab inside reports itself in an ordinary effect, and so after the screen.
  useLayoutEffect(() => {
    Analytics.causeAdmin('displayedScreen');
  }, []);

  const hasOpened = useHasOpened();

  if (!activeCause || !hasOpened) return null;
  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <AdminHeader
        activeCause={activeCause}
        causeSelectorProps={{
          ...choice,
          onSelectorTap: () => Analytics.causeAdmin('tappedCauseSelector'),
          pickerLabel: CauseAdminScreen.causeSelectorLabel,
          testID: 'causeSelector',
        }}
        onSettingsTap={openSettings}
      />
      <AdminTabCarousel
        key={link.count}
        cause={activeCause}
        initialTabKey={link.params?.initialTabKey}
        onTabChange={(tabName) => Analytics.causeAdmin('tappedTab', { tabName })}
      />
    </View>
  );
}

const openSettings = () => {
  Analytics.causeAdmin('tappedCauseSettings');
  navigate(ROUTES.CauseSettingsScreen);
};

/** A link opens its tab, also from another one; whoever comes back without one finds the tab they left. */
function useLink(params: CauseAdminMainProps['route']['params']) {
  const [link, setLink] = useState({ params, count: 0 });
  if (params?.initialTabKey && params !== link.params) setLink({ params, count: link.count + 1 });
  return link;
}

/** The sign-in may have left none of the causes on view. */
function useMissingCause(isFocused: boolean) {
  const dispatch = useAppDispatch();
  const activeCause = useAppSelector((state) => state.adminCauses.activeCause);
  const adminCauses = useAppSelector((state) => state.appState.user.adminCauses);
  const choose = useEffectEvent(() => {
    if (!activeCause && adminCauses && isCauseAdmin(adminCauses)) {
      dispatch(setDefaultAdministeredCause(adminCauses));
    }
  });
  // Not at once when there is none: that is how a member signs out.
  useEffect(() => {
    if (isFocused) choose();
  }, [isFocused]);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
