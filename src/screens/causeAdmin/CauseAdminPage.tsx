import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/headers/Header';
import { Divider } from '@/components/lists/Divider';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { NavigationStrings } from '@/strings/navigation';
import { colors } from '@/theme';

type CauseAdminPageProps = { title: string; closingEvent: EventName; children: ReactNode };

/** The frame of the pages that open above an administrator's Cause tab; its arrow leads back there. */
export function CauseAdminPage({ title, closingEvent, children }: CauseAdminPageProps) {
  const { top } = useSafeAreaInsets();

  const close = () => {
    Analytics.causeAdmin(closingEvent);
    navigate(ROUTES.CauseAdminMainPage);
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <Header title={title}>
          <Header.HeaderAction
            icon="arrow-left"
            accessibilityLabel={NavigationStrings.back}
            onPress={close}
          />
        </Header>
      </View>
      <View>
        <Divider type="solid" />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: { width: '100%', maxWidth: 512, alignSelf: 'center' },
  content: { flex: 1, backgroundColor: colors.monoCanvas },
});
