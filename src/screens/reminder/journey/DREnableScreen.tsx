/*
 * Asks the member to switch the reminder on, as the second of the journey's two pages. JourneyPage
 * does the layout with the words from the context, the main button dispatches enableReminder, and
 * the optional link opens a page that explains more. While this page has the focus its handler
 * answers true to the system's back button, which marks the press as handled; losing the focus
 * removes the handler.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import { Picture } from '@/platform/picture';
import { systemBack } from '@/platform/systemBack';

import { enableReminder, reportStep } from './actions';
import { JourneyPage } from './JourneyPage';
import { useMDRJourney } from './MandatoryJourney';

/** Asks the member to switch the reminder on. */
export function DREnableScreen() {
  const { enablePage } = useMDRJourney();
  const { headingImage, linkLabel } = enablePage;
  const { height, isTabletDevice } = useLayout();
  const dispatch = useAppDispatch();
  useEffect(() => reportStep('drInfoDisplayed'), []);
  // Nobody gets out of the journey by going back.
  useFocusEffect(useCallback(() => systemBack.onBackPress(() => true).remove, []));

  const learnMore = () => {
    reportStep('drInfoLearnMoreTapped');
    navigate(ROUTES.DREnableModalTrayStack);
  };
  // The logo takes 6 percent of the height up to 48: 42 at 700, and 48 from 800 on.
  return (
    <JourneyPage
      {...enablePage}
      name="DREnableScreen"
      step={2}
      onPress={() => dispatch(enableReminder('drInfoEnableTapped', enablePage.cta))}
      logo={
        <Picture
          testID="DREnableScreenLogo"
          source={{ uri: isTabletDevice ? headingImage.tablet : headingImage.phone }}
          resizeMode="contain"
          style={[styles.logo, { height: Math.min(height * 0.06, 48) }]}
        />
      }
    >
      {linkLabel ? (
        <Link testID="DREnableScreenInfoLink" text={linkLabel} onPress={learnMore} />
      ) : null}
    </JourneyPage>
  );
}

const styles = StyleSheet.create({ logo: { width: 127 } });
