/*
 * Draws a centred button within the page's margins; a press reports the tap and then opens the
 * browse page.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { spacing } from '@/theme';

/**
 * Needs nothing from the props, so it stands outside the component and Button gets the same
 * function on each draw.
 */
function browse() {
  Analytics.homepage('tappedBrowseButton');
  navigate(ROUTES.BrowseMainPage);
}

/** Leads to all the categories. */
export function HomeBrowseCategory({ buttonText }: { buttonText?: string }) {
  const { pageMargin } = useLayout();
  return (
    <View style={[styles.box, { marginHorizontal: pageMargin }]}>
      <Button text={buttonText} type="primary" hugType="centered" onPress={browse} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { marginTop: spacing[16], marginBottom: spacing[32] } });
