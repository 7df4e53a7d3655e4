import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { ifLoaded, Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import {
  loadModularTemplate,
  ModularPage,
  ModularTemplate,
  useModularPlatform,
} from '@/screens/content';

type ModularTemplateScreenProps = {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  route: { params?: { templateId?: string } };
};

const loadPage = (templateId: string) =>
  loadModularTemplate(templateId).catch((error: unknown) => {
    reportFailure('Error fetching modular template', error, { templateId });
    throw error;
  });

/** Any page of blocks, by its id. */
export function ModularTemplateScreen({ navigation, route }: ModularTemplateScreenProps) {
  const template = useLoaded(loadPage, route.params?.templateId ?? '');
  const platform = useModularPlatform();
  return (
    <ModularPage
      page={ifLoaded(template)?.page}
      isTablet={platform.isTablet}
      onPressDismiss={() => navigation.goBack()}
    >
      <Loaded of={template}>
        {({ modularBlocks }) => <ModularTemplate {...{ modularBlocks, platform }} />}
      </Loaded>
    </ModularPage>
  );
}
