/*
 * Lays out a cause's page for phones as one scrolling column: who the cause is, the support
 * button, then its description. The loading flag swaps the top part for a placeholder and is
 * passed on to Information, which does the same for itself. The button does not depend on it and
 * can be pressed from the start.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { pictureAt } from '@/core/helpers/pictureAt';
import { SignUpCauseSearchStrings, buildCauseAmount } from '@/strings/causes';
import { colors, spacing } from '@/theme';

import { LoadingCauseInformation } from '../pieces/LoadingCauseInformation';
import { CauseInformation } from './CauseInformation';
import { Information, type CauseInfoProps } from './Information';
import { SupportCauseButton } from './SupportCauseButton';

export function PhoneCauseInfo({ cause, isLoading, onSupport, ...facts }: CauseInfoProps) {
  // The sticky index 1 means the second child, the button, which stays at the top while the rest
  // scrolls. A child added before it would shift that index.
  return (
    <ScrollView bounces={false} stickyHeaderIndices={[1]} style={styles.page}>
      <View style={styles.header}>
        {isLoading ? (
          <LoadingCauseInformation imageAlign="top" imageSize="M" />
        ) : (
          <CauseInformation
            name={cause.name}
            imageUrl={pictureAt(cause.logo)}
            location={cause.location}
            amountRaised={buildCauseAmount(String(cause.amountRaised))}
            supporters={SignUpCauseSearchStrings.supporters(cause.supporters ?? 0)}
          />
        )}
      </View>
      <View style={styles.button}>
        <SupportCauseButton hugType="centered" onPress={onSupport} />
      </View>
      <Information cause={cause} isLoading={isLoading} {...facts} />
    </ScrollView>
  );
}

/**
 * Header and button share a background, so they look like one band although they are separate
 * children.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    paddingHorizontal: spacing[16],
    paddingTop: spacing[40],
    paddingBottom: spacing[32],
    backgroundColor: colors.secondary,
  },
  button: {
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[40],
    backgroundColor: colors.secondary,
  },
});
