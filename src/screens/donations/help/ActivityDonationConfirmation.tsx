import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Event, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { currencyFormat } from '@/core/helpers/money';
import type { PlaceholderValues } from '@/core/helpers/text';
import { ModularPage, ModularTemplate } from '@/screens/content';
import { sidePadding } from '@/theme/textStyles';

import { useLoaded } from '../useLoaded';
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

/** A page of the content service that tells of one donation. */
export function DonationConfirmation({ navigation, route }: DonationConfirmationProps) {
  const { templateId, donationId } = route.params ?? {};
  const details = useLoaded(loadSubstitutions, donationId);
  const template = useLoaded(loadTemplate, templateId);
  const platform = useModularPlatform(sidePadding);

  if (details.isLoading || template.isLoading) return <FullScreenSpinner />;
  if (details.error || template.error) {
    return <FullScreenErrorRetry onPress={() => navigation.goBack()} />;
  }
  const { page, modularBlocks } = template.value ?? {};
  if (!modularBlocks?.length) return null;
  return (
    <ModularPage page={page} isTablet={platform.isTablet} onPressDismiss={() => navigation.goBack()}>
      <ModularTemplate
        modularBlocks={modularBlocks}
        platform={platform}
        substitutions={details.value}
      />
    </ModularPage>
  );
}
