/*
 * Tells what the member's supported cause does, in two forms that share a heading and an HTML
 * text. The panel starts with a shortened text that a link unfolds; the tab gives the whole at
 * once. Both read the cause from the store and pass the facts handed in by their parent on to the
 * heading. The text goes through `sanitiseString` before it is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Html } from '@/components/texts/Html';
import { Link } from '@/components/buttons/Link';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { sanitiseString } from '@/core/helpers/text';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CauseAdditionalInfo } from '../pieces/CauseAdditionalInfo';
import { openCauseWebsite } from '../pieces/openCauseWebsite';
import { shortenDescription } from './shortenDescription';
import type { CauseFacts } from './types';

const useSupportedCause = () => useAppSelector((state) => state.appState.cause);

/**
 * The facts are spread first, so the store's website and charity win over any of the same name.
 */
function Heading(facts: CauseFacts) {
  const { name, website, charity } = useSupportedCause();
  return (
    <>
      <Text role="heading" style={styles.title}>
        {CauseStrings.aboutTitle(name)}
      </Text>
      <CauseAdditionalInfo {...facts} url={website} charity={charity} openLink={openCauseWebsite} />
    </>
  );
}

/**
 * Paragraphs need a style of their own, which drops the margin above and sets the space between
 * them.
 */
const Description = ({ html }: { html: string }) => (
  <Html html={html} fontStyle={styles.body} tagsStyles={{ p: styles.paragraph }} />
);

/** What the supported cause does; the member may read on. */
export function AboutTheCauseDetails(facts: CauseFacts) {
  const { info } = useSupportedCause();
  // Belongs to this one panel, so it is folded again whenever it mounts.
  const [isExpanded, setIsExpanded] = useState(false);
  // Both forms come from the same cleaned string. That is why comparing them below tells whether
  // anything was cut; a text short enough to stay whole gets no link.
  const whole = sanitiseString(info.trim());
  const beginning = shortenDescription(whole);

  // Reports by the state before the change: a tap on a folded text is "show more".
  const toggle = () => {
    Analytics.experimentAction(
      isExpanded ? 'causeScreenAboutShowLessTapped' : 'causeScreenAboutShowMoreTapped',
    );
    setIsExpanded(!isExpanded);
  };
  return (
    <View style={styles.panel}>
      <Heading {...facts} />
      <Description html={isExpanded ? whole : beginning} />
      {beginning !== whole && (
        <Link
          text={isExpanded ? CauseStrings.showLess : CauseStrings.showMore}
          iconName={isExpanded ? 'chevron-up' : 'chevron-down'}
          textStyle={styles.toggle}
          containerStyle={styles.toggleRow}
          onPress={toggle}
        />
      )}
    </View>
  );
}

/**
 * `panelStyle` is taken out before the rest is passed on, so it does not reach the heading among
 * the facts.
 */
type AboutCauseTabViewProps = CauseFacts & { panelStyle?: StyleProp<ViewStyle> };

/** The same in full, as a tab of the cause page. */
export function AboutCauseTabView({ panelStyle, ...facts }: AboutCauseTabViewProps) {
  const { info } = useSupportedCause();
  return (
    <View style={[styles.wide, panelStyle]}>
      <Heading {...facts} />
      {Boolean(info) && <Description html={sanitiseString(info)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%' },
  panel: {
    width: '100%',
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[24],
    backgroundColor: colors.white,
  },
  title: { ...globalStyles.tinyMediumFont, ...globalStyles.colorInk500, marginBottom: spacing[8] },
  body: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  paragraph: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    marginTop: 0,
    marginBottom: spacing[16],
  },
  toggleRow: { alignSelf: 'flex-start', alignItems: 'center' },
  toggle: {
    ...globalStyles.miniMediumFont,
    ...globalStyles.colorSemanticInformation,
    textDecorationLine: 'none',
    paddingBottom: 0,
  },
});
