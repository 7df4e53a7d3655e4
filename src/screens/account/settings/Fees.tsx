/*
 * Draws a page of fees from a content template that is looked up by the edition's app name.
 * `Loaded` hands the blocks on once they are there, and when no content came it lets the member
 * ask again.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Loaded } from '@/components/loading/Loaded';
import { AppConfig } from '@/core/config/AppConfig';
import { ModularTemplate, useModularPlatform, useModularTemplate } from '@/screens/content';
import { colors, spacing } from '@/theme';

/** What the service keeps of the commissions, as a partner edition's content tells it. */
export function Fees() {
  // For the app name `ambervale` this asks for `charges_and_fees_ambervale`.
  const template = useModularTemplate(`charges_and_fees_${AppConfig.appName}`);
  const { trayWidth, pageMargin, byWidth } = useLayout();
  // The width comes last, so it wins over any that the platform brings. A tray of 400 with margins
  // of 16 leaves 368 for the blocks.
  const platform = { ...useModularPlatform(), width: trayWidth - 2 * pageMargin };
  return (
    <View style={styles.page}>
      <Loaded of={template}>
        {({ modularBlocks }) => (
          <View
            testID="fees"
            style={[
              styles.page,
              {
                paddingTop: byWidth(spacing[16], spacing[40], spacing[40]),
                paddingHorizontal: pageMargin,
              },
            ]}
          >
            <ModularTemplate modularBlocks={modularBlocks} platform={platform} />
          </View>
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
