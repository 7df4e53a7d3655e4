/*
 * Shows the text about a cause together with its website and charity number, as far as the toggles
 * allow them. The phone and tablet pages both end with this panel and pass their flags straight
 * through. While loading it shows placeholder lines in the same insets, so the text later appears
 * in the same place.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Html } from '@/components/texts/Html';
import { LoadingText } from '@/components/loading/LoadingText';
import { Text } from '@/components/texts/Text';
import { sanitiseString } from '@/core/helpers/text';
import type { CauseInfo } from '@/core/store/slices/causeDetails';
import { CauseStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CauseAdditionalInfo } from '../pieces/CauseAdditionalInfo';
import { openCauseWebsite } from '../pieces/openCauseWebsite';

type InformationProps = {
  cause: Partial<CauseInfo>;
  isLoading: boolean;
  showUrl: boolean;
  showCharity: boolean;
};

/**
 * The props of the phone and tablet pages. Both have to take the same ones, because the screen
 * chooses between them at run time.
 */
export type CauseInfoProps = InformationProps & { onSupport: () => void };

/** The wide end keeps the text in a narrow column on tablets. */
const INSETS = [
  { from: 1366, paddingVertical: 40, paddingStart: 40, paddingEnd: 934 },
  { from: 1024, paddingVertical: 40, paddingStart: 40, paddingEnd: 464 },
  { from: 768, paddingVertical: 40, paddingStart: 24, paddingEnd: 224 },
  { from: 0, paddingVertical: 32, paddingStart: 16, paddingEnd: 16 },
];

/** What the cause says about itself. */
export function Information({ cause, isLoading, showUrl, showCharity }: InformationProps) {
  const { width } = useLayout();
  // The first match wins, so the rows must run from wide to narrow. A width of 800 skips 1366 and
  // 1024 and takes the 768 row, leaving 800 - 24 - 224 = 552 for the text. The row from 0
  // guarantees a match.
  const { from: _, ...insets } = INSETS.find(({ from }) => width >= from)!;
  const description = cause.info?.trim();

  if (isLoading) {
    return (
      <View style={[styles.panel, styles.loading, insets]}>
        <LoadingText type="top" />
        <LoadingText type="multiline" />
      </View>
    );
  }
  // Trimming makes a description of blanks count as missing. With both flags off as well, the
  // whole panel goes, heading included.
  if (!description && !showUrl && !showCharity) return null;
  return (
    <View style={[styles.panel, insets]}>
      <Text role="heading" style={styles.title}>
        {CauseStrings.aboutTitle(cause.name ?? '')}
      </Text>
      <CauseAdditionalInfo
        showCauseUrl={showUrl}
        showCauseCharity={showCharity}
        url={cause.website}
        charity={cause.charity}
        openLink={openCauseWebsite}
      />
      {Boolean(description) && (
        <Html html={sanitiseString(description!)} fontStyle={styles.description} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white },
  loading: { gap: spacing[16] },
  title: { ...globalStyles.tinyMediumFont, ...globalStyles.colorInk500, marginBottom: spacing[12] },
  description: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
});
