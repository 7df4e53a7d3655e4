/*
 * Draws a centred button that reports the tap and then opens the browse page.
 */
import { StyleSheet, View } from 'react-native';

import { sideMargin } from '@/components/layout/Breakpoint';
import { Button } from '@/components/buttons/Button';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useWindow } from '@/platform/windowFacts';
import { spacing } from '@/theme';

/**
 * Stands outside the component as it needs nothing from it, so onPress stays the same function
 * between renders.
 */
function browse() {
  Analytics.homepage(Event.TappedBrowse);
  navigate(ROUTES.BrowseMainPage);
}

/** Leads to all the categories. */
export function HomeBrowseCategory({ buttonText }: { buttonText?: string }) {
  // The side margins are worked out from the present width in each render, not fixed in the
  // styles.
  const { width } = useWindow();
  const marginHorizontal = sideMargin(width);
  return (
    <View style={[styles.box, { marginHorizontal }]}>
      <Button text={buttonText} type="primary" hugType="centered" onPress={browse} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { marginTop: spacing[16], marginBottom: spacing[32] } });
