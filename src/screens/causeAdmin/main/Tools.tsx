/*
 * Shows a card that invites others to support a cause, with a second link to the administered
 * cause's web page. The referral texts are loaded, and CardWithMessages covers their failure and
 * adds the tab's messages. The two actions differ in their subject: sharing opens a tray without
 * naming a cause, while the link is built from the uri of the cause given as a prop.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SVG } from '@/components/illustrations';
import { Divider } from '@/components/lists/Divider';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { AdministeredCause } from '@/core/api/account';
import { AppConfig } from '@/core/config/AppConfig';
import { addressPart } from '@/core/http/paths';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useReferralDetails } from '@/screens/causes';
import { ToolsStrings } from '@/strings/causeAdmin';
import { MiscStrings } from '@/strings/shared';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CardWithMessages } from './CardWithMessages';
import { useTabMessages } from './TabMessages';
import { useTabDisplayed } from './useTabDisplayed';

/** What helps an administrator to find supporters. */
export function Tools({ cause }: { cause: AdministeredCause }) {
  // Takes no cause, in keeping with the invitation below; of the administered cause only the uri
  // reaches the card.
  const details = useReferralDetails();
  const messages = useTabMessages('TOOLS');
  useTabDisplayed('toolsTabDisplayed', 'Tools');
  return (
    <CardWithMessages of={details} messages={messages}>
      {({ referralTitle, paragraph }) => (
        <ToolsCard
          causeUri={cause.uri}
          referralTitle={referralTitle}
          referralParagraph={paragraph}
        />
      )}
    </CardWithMessages>
  );
}

/** Invites to the cause that the member supports, which need not be the administered one. */
const invite = () => {
  // The event goes first, so it precedes whatever the tray reports on opening.
  Analytics.causeAdmin('toolsTappedSharing');
  navigate(ROUTES.CauseReferralModalTrayStack);
};

/**
 * The replacement is a function because in a plain string replace would read sequences such as $&
 * as patterns; what a function returns is inserted as it stands. With a string to search for, only
 * the first {CAUSE_URI} is filled in, so the configured address should hold it once.
 */
const openCausePage = (causeUri: string) =>
  openAuthenticatedUrl(
    AppConfig.causeUrls.preview.replace('{CAUSE_URI}', () => addressPart(causeUri)),
  );

type ToolsCardProps = { causeUri: string; referralTitle: string; referralParagraph: string };

/**
 * The paragraph is HTML, so its look is set by tag through tagsStyles and not by a style on a
 * Text. Content outside a p element does not get the paragraph style.
 */
const ToolsCard = ({ causeUri, referralTitle, referralParagraph }: ToolsCardProps) => (
  <View style={styles.card}>
    <SVG type="DecoratedCommunicationsAndReactions" />
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {referralTitle}
      </Text>
      <Html html={referralParagraph} tagsStyles={{ p: styles.paragraph }} />
    </View>
    <Button
      hugType="mini"
      boxHeight={56}
      text={ToolsStrings.shareYourCause}
      onPress={invite}
      style={styles.wide}
    />
    <View style={styles.wide}>
      <Divider type="text" text={MiscStrings.orDivider} />
    </View>
    <View style={styles.link}>
      <View>
        <SVG type="Internet" />
      </View>
      <Link
        text={ToolsStrings.viewCauseDetails}
        containerStyle={styles.linkText}
        onPress={() => openCausePage(causeUri)}
      />
    </View>
  </View>
);

/**
 * The card centres its children at their natural width, so the button and the divider need the
 * explicit 100% to span it. The zero margin on the paragraph leaves the spacing below the title to
 * the gap alone, and flexShrink lets a long link text wrap beside its icon.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing[24],
    paddingVertical: spacing[24],
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink50,
    borderRadius: borderRadius[8],
  },
  texts: { alignItems: 'center', gap: spacing[8] },
  title: { ...globalStyles.tinyMediumFont, ...globalStyles.colorInk500, textAlign: 'center' },
  paragraph: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk400,
    textAlign: 'center',
    margin: 0,
  },
  wide: { width: '100%' },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  linkText: { flexShrink: 1 },
});
