/*
 * Shows the help page whose id comes in the route. useLoaded hands the id to loadHelp, and the
 * loaded template supplies both the frame's page and the blocks inside it. A template without
 * blocks leaves the body empty.
 */
import { ifLoaded, Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { fetchModularTemplate } from '@/core/content/modularTemplates';
import { ModularPage, ModularTemplate, useModularPlatform } from '@/screens/content';

type DonationHelpParams = { campaignId?: string } | undefined;

type DonationHelpProps = {
  navigation: { goBack: () => void };
  route: { params?: DonationHelpParams };
};

async function loadHelp(campaignId?: string) {
  // Stands outside the try, so a missing or empty id counts as a failed load but is neither
  // requested nor reported.
  if (!campaignId) throw new Error('No page is named');
  try {
    return await fetchModularTemplate(campaignId);
  } catch (error) {
    reportFailure('Error fetching donation help content', error);
    // Reporting alone would turn the failure into an undefined template; throwing on lets the
    // screen offer another try.
    throw error;
  }
}

/** Explains how donations come about, in the words of the content service. */
export function DonationHelp({ navigation, route }: DonationHelpProps) {
  const help = useLoaded(loadHelp, route.params?.campaignId);
  const platform = useModularPlatform();
  useScreenDisplayedEvent('donationHelp');

  return (
    <ModularPage
      page={ifLoaded(help)?.page}
      isTablet={platform.isTablet}
      onPressDismiss={() => navigation.goBack()}
    >
      <Loaded of={help} placeholder={null}>
        {(template) =>
          template?.modularBlocks?.length ? (
            <ModularTemplate modularBlocks={template.modularBlocks} platform={platform} />
          ) : null
        }
      </Loaded>
    </ModularPage>
  );
}
