import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';

import { FullScreenErrorRetry } from '@/components/FullScreenErrorRetry';
import { FullScreenSpinner } from '@/components/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Event, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { isTablet } from '@/core/device';
import { currencyFormat } from '@/core/helpers/money';
import type { PlaceholderValues } from '@/core/helpers/text';
import { ROUTES } from '@/core/navigation/routes';
import { ModularPage, ModularTemplate } from '@/screens/content';
import { screenCardStyle } from '@/theme/navigationStyles';
import { sidePadding } from '@/theme/textStyles';

import { fetchModularTemplate, useModularPlatform } from './templates';

type ActivityParams = { templateId?: string; donationId?: string } | undefined;

type DonationConfirmationProps = {
  navigation: { goBack: () => void };
  route: { params?: ActivityParams };
};

async function loadSubstitutions(donationId: string): Promise<PlaceholderValues> {
  const { donationAmount, user, retailer, cause } = await ApiClient.getDonationDetails(donationId);
  return {
    donationAmount: currencyFormat(donationAmount / 100),
    supporterName: user?.firstName ?? '',
    causeName: cause?.name,
    retailerName: retailer.name,
  };
}

async function loadTemplate(templateId: string) {
  try {
    return await fetchModularTemplate(templateId);
  } catch (error) {
    Analytics.submit(Category.Monitoring, Event.Monitoring, Level.Error, { error });
    throw error;
  }
}

type Load<Value> = { id?: string; value?: Value; hasFailed?: boolean };

/** Loads what belongs to the id, and again whenever that changes; without an id there is nothing. */
function useLoaded<Value>(load: (id: string) => Promise<Value>, id?: string) {
  const [loaded, setLoaded] = useState<Load<Value>>({});

  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    load(id).then(
      (value) => isWanted && setLoaded({ id, value }),
      () => isWanted && setLoaded({ id, hasFailed: true }),
    );
    return () => {
      isWanted = false;
    };
  }, [load, id]);

  const isLoading = Boolean(id) && loaded.id !== id;
  return { isLoading, ...(loaded.id === id && loaded) };
}

/** A page of the content service that tells of one donation. */
export function DonationConfirmation({ navigation, route }: DonationConfirmationProps) {
  const { templateId, donationId } = route.params ?? {};
  const details = useLoaded(loadSubstitutions, donationId);
  const template = useLoaded(loadTemplate, templateId);
  const platform = useModularPlatform(sidePadding);

  if (details.isLoading || template.isLoading) return <FullScreenSpinner />;
  if (details.hasFailed || template.hasFailed) {
    return <FullScreenErrorRetry onPress={() => navigation.goBack()} />;
  }
  const { page, modularBlocks } = template.value ?? {};
  if (!modularBlocks?.length) return null;
  return (
    <ModularPage page={page} isTablet={isTablet()} onPressDismiss={() => navigation.goBack()}>
      <ModularTemplate
        modularBlocks={modularBlocks}
        platform={platform}
        substitutions={details.value}
      />
    </ModularPage>
  );
}

const Stack = createStackNavigator<{ [ROUTES.ActivitiesDonConPage]: ActivityParams }>();

export const ActivityDonationConfirmationScreen = () => (
  <Stack.Navigator
    screenOptions={{
      presentation: 'modal',
      headerMode: 'float',
      headerShown: false,
      cardStyle: screenCardStyle,
    }}
  >
    <Stack.Screen name={ROUTES.ActivitiesDonConPage} component={DonationConfirmation} />
  </Stack.Navigator>
);
