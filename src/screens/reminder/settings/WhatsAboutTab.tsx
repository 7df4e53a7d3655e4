/*
 * Shows a self-turning carousel of benefits, followed by the reminder's state in words and at most
 * one link. Everything below the carousel hangs on isDREnabled, which has three meanings: true,
 * false and undefined for unknown. The component keeps no state of its own; texts and actions come
 * from the caller, with built-in strings as a fallback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { BenefitsCard } from '@/components/cards/BenefitsCard';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { Divider } from '@/components/lists/Divider';
import type { GlyphName, IconSet } from '@/components/pictures/glyphMaps';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { DonationReminderScreenStrings as strings } from '@/strings/reminder';
import { colors, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * In milliseconds: a card stays for six seconds before the carousel turns by itself.
 */
const TURN_AFTER_MS = 6000;

/**
 * Both texts are optional, so the carousel's key joins title and index: two cards without a title
 * get undefined-0 and undefined-1 and remain distinct.
 */
type Benefit = { mediaComponent: ReactNode; title?: string; subTitle?: string };

export type WhatsAbout = {
  /**
   * May be empty; then the divider is left out together with the carousel. With a single card the
   * bounce is switched off.
   */
  benefitsCardArray: Benefit[];
  /** Missing where the app cannot tell: on iOS. */
  isDREnabled?: boolean;
  /**
   * Shown only while the reminder is on. It has no fallback, so leaving it out gives an empty line
   * of text.
   */
  enabledText?: string;
  /**
   * Used for both off and unknown. Only null or undefined falls through to a fallback; an empty
   * string is kept.
   */
  disabledText?: string;
  /** To where the reminder is switched on. */
  onPressLink: () => void;
  /** To the phone's settings. */
  onPressEnableLink?: () => void;
};

type StatusProps = { icon: GlyphName; iconSet: IconSet; color: string; text: string };

/**
 * One colour serves icon and text alike, so the two cannot drift apart.
 */
const Status = ({ icon, iconSet, color, text }: StatusProps) => (
  <View style={styles.status}>
    <Icon name={icon} iconSet={iconSet} size={20} color={color} />
    <Text style={[globalStyles.tinySemiBoldFont, styles.statusText, { color }]}>{text}</Text>
  </View>
);

/** What the reminder is good for, and whether it is on. */
export function WhatsAboutTab({
  benefitsCardArray,
  isDREnabled,
  enabledText,
  disabledText,
  onPressLink,
  onPressEnableLink,
  contentWidth,
}: WhatsAbout & { contentWidth: number }) {
  // The checks compare with false and undefined explicitly because a plain falsy test would merge
  // off and unknown. Off gives the alert, disabledText or nothing, and no link. Unknown gives no
  // status, disabledText or the built-in string, and the link to onPressLink. On gives the success
  // status, enabledText, and the settings link if its handler was passed.
  return (
    <View testID="WhatsAboutTab" style={styles.tab}>
      {benefitsCardArray.length > 0 && (
        <>
          <PaginatedCarousel
            data={benefitsCardArray}
            renderItem={({ item }) => (
              <BenefitsCard
                {...item}
                titleStyle={styles.title}
                subTitleStyle={styles.subTitle}
                containerStyle={styles.card}
              />
            )}
            keyExtractor={({ title }, index) => `${title}-${index}`}
            bounces={benefitsCardArray.length > 1}
            autoLoopEnabled
            autoLoopDelay={TURN_AFTER_MS}
            contentContainerStyle={{ width: contentWidth, alignItems: 'center' }}
            sliderContainerStyle={styles.dots}
            sliderActiveColor={colors.ink500}
            sliderInactiveColor={colors.ink100}
          />
          <Divider type="solid" />
        </>
      )}
      {isDREnabled === false && (
        <Status
          icon="alert"
          iconSet="qby-icons"
          color={textColors.error}
          text={strings.dontionReminderDisabledText}
        />
      )}
      {isDREnabled === true && (
        <Status
          icon="semantic-success"
          iconSet="zuny-icons"
          color={textColors.success}
          text={strings.dontionReminderEnabledText}
        />
      )}
      <Text style={styles.text}>
        {isDREnabled
          ? enabledText
          : (disabledText ??
            (isDREnabled === undefined ? strings.dontionReminderDisabledContent : ''))}
      </Text>
      {isDREnabled === undefined && (
        <Link
          testID="appLink"
          text={strings.donationReminderButtonText}
          containerStyle={styles.link}
          textStyle={styles.linkText}
          onPress={onPressLink}
        />
      )}
      {isDREnabled && onPressEnableLink && (
        <Link
          text={strings.openDeviceSettings}
          containerStyle={styles.link}
          textStyle={styles.linkText}
          onPress={onPressEnableLink}
        />
      )}
    </View>
  );
}

/**
 * statusText may shrink, so a long status wraps beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  tab: { gap: spacing[16] },
  card: { gap: spacing[8], paddingTop: spacing[8] },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  subTitle: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk400, textAlign: 'center' },
  dots: { alignItems: 'center', paddingVertical: spacing[24] },
  status: { flexDirection: 'row', justifyContent: 'center', gap: spacing[8] },
  statusText: { flexShrink: 1 },
  text: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500, textAlign: 'center' },
  link: { alignSelf: 'center' },
  linkText: { textAlign: 'center' },
});
