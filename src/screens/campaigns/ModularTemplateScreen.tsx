/*
 * Loads a page of blocks by the id in the route and draws it inside a frame that can be dismissed.
 * The load state decides what fills the frame: the blocks, or a retry view when the load has
 * failed.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { ifLoaded, Loaded } from '@/components/loading/Loaded';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import {
  ModularPage,
  ModularTemplate,
  useModularPlatform,
  useModularTemplate,
} from '@/screens/content';

type ModularTemplateScreenProps = {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  route: { params?: { templateId?: string } };
};

type MissingPageProps = { templateId?: string; isLoading: boolean; onPress: () => void };

/** Reported once, however often the member asks for the page again. */
function MissingPage({ templateId, ...retry }: MissingPageProps) {
  // Retrying changes only isLoading, which is no dependency here, so no second report goes out
  // while this stays mounted with the same id.
  useEffect(() => {
    Analytics.monitoring(Level.Error, { message: 'Error fetching modular template', templateId });
  }, [templateId]);
  return <FullScreenErrorRetry {...retry} />;
}

/** Any page of blocks, by its id. */
export function ModularTemplateScreen({ navigation, route }: ModularTemplateScreenProps) {
  const templateId = route.params?.templateId;
  const template = useModularTemplate(templateId ?? '');
  const platform = useModularPlatform();
  // The frame stands outside Loaded, so the page can be dismissed before its blocks have come and
  // after a failure too.
  return (
    <ModularPage
      page={ifLoaded(template)?.page}
      isTablet={platform.isTablet}
      onPressDismiss={() => navigation.goBack()}
    >
      <Loaded
        of={template}
        failure={
          <MissingPage
            templateId={templateId}
            isLoading={template.isLoading}
            onPress={template.reload}
          />
        }
      >
        {({ modularBlocks }) => <ModularTemplate {...{ modularBlocks, platform }} />}
      </Loaded>
    </ModularPage>
  );
}
