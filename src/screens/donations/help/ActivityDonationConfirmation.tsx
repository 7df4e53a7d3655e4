/*
 * Shows a content page with the details of one donation filled in. The two ids from the route go
 * through useLoaded to loadPage, which fetches the template and the donation at the same time and
 * gives them back as a pair. The frame takes its page from the first half, and the blocks are
 * drawn from both. If either request fails, the pair fails as a whole.
 */
import { useLayout } from '@/components/layout/useLayout';
import { ifLoaded, Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { fetchModularTemplate } from '@/core/content/modularTemplates';
import { currencyFormat } from '@/core/helpers/money';
import type { PlaceholderValues } from '@/core/helpers/text';
import { ModularPage, ModularTemplate, useModularPlatform } from '@/screens/content';

type ActivityParams = { templateId?: string; donationId?: string };

type DonationConfirmationProps = {
  navigation: { goBack: () => void };
  route: { params?: ActivityParams };
};

async function loadSubstitutions(donationId: string): Promise<PlaceholderValues> {
  const { donationAmount, user, retailer, cause } = await ApiClient.getDonationDetails(donationId);
  // Amounts come in hundredths: 123450 becomes 1234.5 and is shown as £1,234.50. A missing first
  // name turns into empty text, whereas a missing cause stays undefined, which leaves its
  // placeholder standing in the page.
  return {
    donationAmount: currencyFormat(donationAmount / 100),
    supporterName: user?.firstName ?? '',
    causeName: cause?.name,
    retailerName: retailer.name,
  };
}

async function loadTemplate(templateId: string) {
  try {
    // The await is needed here: without it a rejected request would slip past the catch
    // unreported.
    return await fetchModularTemplate(templateId);
  } catch (error) {
    Analytics.submit(Category.Monitoring, 'monitoringEvent', Level.Error, { error });
    // Thrown on, so that loadPage fails too and the page doesn't pass for one without blocks.
    throw error;
  }
}

/** Without an id there is nothing to load. */
const loadPage = ({ templateId, donationId }: ActivityParams) =>
  Promise.all([
    templateId ? loadTemplate(templateId) : null,
    donationId ? loadSubstitutions(donationId) : undefined,
  ]);

/** A page of the content service that tells of one donation. */
export function DonationConfirmation({ navigation, route }: DonationConfirmationProps) {
  // With no params both ids are undefined; loadPage then resolves to null and undefined without a
  // request, and no blocks are drawn.
  const { templateId, donationId } = route.params ?? {};
  const content = useLoaded(loadPage, { templateId, donationId });
  const { columnMargin } = useLayout();
  const platform = useModularPlatform(columnMargin);
  return (
    <ModularPage
      page={ifLoaded(content)?.[0]?.page}
      isTablet={platform.isTablet}
      margin={columnMargin}
      onPressDismiss={() => navigation.goBack()}
    >
      <Loaded of={content}>
        {([template, substitutions]) =>
          template?.modularBlocks?.length ? (
            <ModularTemplate
              modularBlocks={template.modularBlocks}
              platform={platform}
              substitutions={substitutions}
            />
          ) : null
        }
      </Loaded>
    </ModularPage>
  );
}
