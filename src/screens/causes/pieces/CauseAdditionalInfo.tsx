/*
 * Shows a cause's website as a link, its charity number, or both. The flags and the data are first
 * reduced to two values in which undefined means not shown, and the rest of the render looks at
 * those alone. The charity number is searched for among the record's values, not read from a named
 * field. A press on the link is left to the caller's openLink.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { isNotEmail } from '@/core/helpers/validation';
import type { Charity } from '@/core/api/causes';
import { CauseStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type CauseAdditionalInfoProps = {
  url?: string | null;
  charity?: Charity | null;
  showCauseUrl: boolean;
  showCauseCharity: boolean;
  /**
   * Receives the address just as it is displayed, with no scheme added. Without this function a
   * press does nothing.
   */
  openLink?: (url: string) => void;
};

/** The service names the fields as it likes: the first that holds no address holds the number. */
const findCharityNumber = (charity?: Charity | null) =>
  Object.values(charity ?? {}).find(
    (value): value is string | number =>
      typeof value === 'number' || (typeof value === 'string' && value !== '' && isNotEmail(value)),
  );

/** A cause's web site and charity number, as far as they are known and may be shown. */
export function CauseAdditionalInfo({
  url,
  charity,
  showCauseUrl,
  showCauseCharity,
  openLink,
}: CauseAdditionalInfoProps) {
  const { isTabletWindow } = useLayout();
  // An empty address counts as none, like null, so the checks below have one case to test.
  const website = showCauseUrl && url ? url : undefined;
  const charityNumber = showCauseCharity ? findCharityNumber(charity) : undefined;
  // Leaving before the View matters: its bottom margin would otherwise show as an empty strip.
  if (website === undefined && charityNumber === undefined) return null;

  // A separator needs both items. It is a dot where they stand side by side on a tablet and a
  // small vertical gap where they are stacked.
  return (
    <View testID="CauseAdditionalInfo" style={[styles.items, isTabletWindow && styles.inOneRow]}>
      {website !== undefined && (
        <Link
          text={website}
          textStyle={styles.website}
          containerStyle={styles.websiteRow}
          onPress={() => openLink?.(website)}
        />
      )}
      {website !== undefined &&
        charityNumber !== undefined &&
        (isTabletWindow ? (
          <View testID="TabletSeparator" style={styles.dot} />
        ) : (
          <View testID="PhoneSeparator" style={styles.gap} />
        ))}
      {charityNumber !== undefined && (
        <Text style={styles.number}>{CauseStrings.charityNumber(charityNumber)}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  items: { marginBottom: spacing[16] },
  inOneRow: { flexDirection: 'row', alignItems: 'center' },
  // A long address takes further lines, not the room of the number beside it.
  websiteRow: { flexShrink: 1 },
  website: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorSemanticInformation,
    textDecorationLine: 'none',
    paddingBottom: 0,
  },
  number: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, flexShrink: 0 },
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    marginHorizontal: spacing[12],
    backgroundColor: colors.primary,
  },
  gap: { height: spacing[4] },
});
