import { StyleSheet } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { ModularPage, ModularTemplate, pageMargin } from '@/screens/content';
import { DonationStrings } from '@/strings/donations';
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
    reportFailure('Error fetching donation help content', error);
    throw error;
  }
}

/** Explains how donations come about, in the words of the content service. */
export function DonationHelp({ navigation, route }: DonationHelpProps) {
  const campaignId = route.params?.campaignId;
  const { value: template, error } = useLoaded(loadHelp, campaignId);
  const hasFailed = !campaignId || error !== undefined;
  const { isTablet } = useLayout();
  const platform = useModularPlatform(pageMargin(isTablet));
  useScreenDisplayedEvent('donationHelp');

  return (
    <ModularPage
      page={template?.page}
      isTablet={isTablet}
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

const styles = StyleSheet.create({
  error: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500, margin: 'auto' },
});
