/*
 * Places the header buttons of a tab's first page at the page margin in their 'Other' look, and
 * takes from the store's experiments whether the streak is among them.
 */
import { View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { isInStreaksExperiment } from '@/core/flags/features';
import { useAppSelector } from '@/core/store';

import { HeaderButtons } from './HeaderButtons';

/** On a tab's first page. */
export function TabHeaderButtons() {
  const { pageMargin } = useLayout();
  const takesPart = useAppSelector((state) => isInStreaksExperiment(state.experiments));
  return (
    <View style={{ marginRight: pageMargin }}>
      <HeaderButtons place="Other" inStreaksExperiment={takesPart} />
    </View>
  );
}
