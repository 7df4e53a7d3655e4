import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { isTablet } from '@/core/config/device';
import { ROUTES } from '@/core/navigation/routes';
import { ModularPage, ModularTemplate, pageMargin } from '@/screens/content';
import { DonationStrings } from '@/strings';
import { screenCardStyle } from '@/theme/navigationStyles';
import { globalStyles } from '@/theme/textStyles';

import { useLoaded } from '../useLoaded';
import { fetchModularTemplate, useModularPlatform } from './templates';

type DonationHelpParams = { campaignId?: string } | undefined;

type DonationHelpProps = {
  navigation: { goBack: () => void };
  route: { params?: DonationHelpParams };
};

async function loadHelp(campaignId: string) {
  try {
    return await fetchModularTemplate(campaignId);
  } catch (error) {
    Analytics.monitoring(Level.Error, {
      message: 'Error fetching donation help content',
      error,
    });
    throw error;
  }
}

/** Explains how donations come about, in the words of the content service. */
export function DonationHelp({ navigation, route }: DonationHelpProps) {
  const campaignId = route.params?.campaignId;
  const { value: template, error } = useLoaded(loadHelp, campaignId);
  const hasFailed = !campaignId || error !== undefined;
  const platform = useModularPlatform(pageMargin(isTablet()));
  useScreenDisplayedEvent('donationHelp');

  return (
    <ModularPage
      page={template?.page}
      isTablet={isTablet()}
      onPressDismiss={() => navigation.goBack()}
    >
      {hasFailed && (
        <Text testID="donationHelpErrorText" style={styles.error}>
          {DonationStrings.helpUnavailable}
        </Text>
      )}
      {template?.modularBlocks?.length ? (
        <ModularTemplate modularBlocks={template.modularBlocks} platform={platform} />
      ) : null}
    </ModularPage>
  );
}

const Stack = createStackNavigator<{ [ROUTES.DonationHelpPage]: DonationHelpParams }>();

export const DonationHelpModalStackScreen = () => (
  <Stack.Navigator
    screenOptions={{ presentation: 'modal', headerShown: false, cardStyle: screenCardStyle }}
  >
    <Stack.Screen name={ROUTES.DonationHelpPage} component={DonationHelp} />
  </Stack.Navigator>
);

const styles = StyleSheet.create({
  error: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500, margin: 'auto' },
});
