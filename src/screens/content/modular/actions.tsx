/*
 * Draws the blocks of a content page that react to a press: a button and a link that open a
 * destination, and a button that opens the share sheet. Button and link need words of their own,
 * while the share button goes by its message and has a standard label to fall back on. A press on
 * either button is also reported to Analytics; one on the link is not.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { replaceVars } from '@/core/helpers/text';
import { processDestinationUrl } from '@/core/links/destination';
import { share } from '@/platform/share';
import { ModularTemplateStrings } from '@/strings/content';
import { spacing } from '@/theme';

import type { BlockProps } from './blocks';

export type CallToActionEntry = {
  text?: string;
  /** "primary"; any other value gives the secondary button. */
  type?: string | null;
  destination?: string | null;
};

export function CallToAction({ data }: BlockProps<CallToActionEntry>) {
  const { text, type, destination } = data;
  if (!text) return null;
  return (
    <Button
      testID="modularCallToAction"
      type={type === 'primary' ? 'primary' : 'secondary'}
      hugType="centered"
      text={text}
      onPress={() => {
        // Sent before the destination is opened, so the report does not wait for how that goes.
        Analytics.submit(Category.Campaign, 'campaignCallToActionTapped', Level.Info, {
          destination,
        });
        processDestinationUrl(destination);
      }}
    />
  );
}

type LinkEntry = { buttonText?: string; buttonLink?: string | null };

export function LinkButton({ data: { buttonText, buttonLink } }: BlockProps<LinkEntry>) {
  if (!buttonText) return null;
  return (
    <Link
      text={buttonText}
      onPress={() => processDestinationUrl(buttonLink)}
      containerStyle={styles.link}
    />
  );
}

type ShareEntry = { buttonText?: string | null; messageTitle?: string; messageBody?: string };

export function Share({ data, substitutions = {} }: BlockProps<ShareEntry>) {
  const { buttonText, messageTitle, messageBody } = data;
  // An emptied field hides the button, but a field that is absent does not: `undefined` passes
  // this check.
  if (messageTitle === '' || messageBody === '') return null;

  const openSheet = async () => {
    // The template fills placeholders in a field called `text` alone, so these two are filled
    // here, at the press. A missing one stays `undefined`.
    const title = messageTitle && replaceVars(messageTitle, substitutions);
    const message = messageBody && replaceVars(messageBody, substitutions);
    const report = (level: typeof Level.Info | typeof Level.Error, outcome: object) =>
      Analytics.submit(Category.Campaign, 'campaignSharedContent', level, outcome);
    try {
      const result = await share.share({ title, message: message ?? '' });
      // Whatever action the sheet resolves with counts as Info. The filled-in texts come after the
      // spread, so they win over fields of the same name.
      report(Level.Info, { outcome: { ...result, title, message } });
    } catch (error) {
      report(Level.Error, { error });
    }
  };

  return (
    <Button
      testID="modularShareButton"
      hugType="centered"
      text={buttonText || ModularTemplateStrings.share}
      onPress={openSheet}
    />
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center', margin: spacing[16] } });
