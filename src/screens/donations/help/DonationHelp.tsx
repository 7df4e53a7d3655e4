import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';

import { Text } from '@/components/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { isTablet } from '@/core/device';
import { ROUTES } from '@/core/navigation/routes';
import type { ModularTemplateEntry } from '@/core/types';
import { ModularPage, ModularTemplate, pageMargin } from '@/screens/content';
import { DonationStrings } from '@/strings';
import { screenCardStyle } from '@/theme/navigationStyles';
import { globalStyles } from '@/theme/textStyles';

import { fetchModularTemplate, useModularPlatform } from './templates';

type DonationHelpParams = { campaignId?: string } | undefined;

type DonationHelpProps = {
  navigation: { goBack: () => void };
  route: { params?: DonationHelpParams };
};

type Loaded = { template?: Partial<ModularTemplateEntry> | null; hasFailed?: boolean };

/** Explains how donations come about, in the words of the content service. */
export function DonationHelp({ navigation, route }: DonationHelpProps) {
  const campaignId = route.params?.campaignId;
  const [{ template, hasFailed = !campaignId }, setLoaded] = useState<Loaded>({});
  const platform = useModularPlatform(pageMargin(isTablet()));

  useScreenDisplayedEvent('donationHelp');
  useEffect(() => {
    if (!campaignId) return;
    let isWanted = true;
    fetchModularTemplate(campaignId).then(
      (entry) => isWanted && setLoaded({ template: entry }),
      (error: unknown) => {
        Analytics.monitoring(Level.Error, {
          message: 'Error fetching donation help content',
          error,
        });
        if (isWanted) setLoaded({ hasFailed: true });
      },
    );
    return () => {
      isWanted = false;
    };
  }, [campaignId]);

  return (
    <ModularPage
      page={template?.page}
      isTablet={isTablet()}
      onPressDismiss={() => navigation.goBack()}
    >
      {hasFailed && (
        <Text
          testID="donationHelpErrorText"
          style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}
        >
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
