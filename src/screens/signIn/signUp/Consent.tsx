/** What a new member agrees to: the marketing question in its two forms, and the terms. */
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Checkbox } from '@/components/forms/Checkbox';
import { FormError } from '@/components/forms/FormError';
import { Html } from '@/components/texts/Html';
import { RadioButton } from '@/components/forms/RadioButton';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Level } from '@/core/analytics/tables';
import { openContentLink } from '@/core/links/destination';
import { useAppSelector } from '@/core/store';
import type { MarketingRadioGroup } from '@/core/store/slices/termsAndConditions';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import {
  getRadioButtonData,
  type MarketingAnswer,
  type useTermsAndConditions,
} from './useTermsAndConditions';

const openPage = (address: string) => {
  openContentLink(address).catch((error) => {
    Analytics.notification('monitoringEvent', Level.Error, { error: errorToText(error) });
  });
};

const smallPrint = { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 };

type MarketingChoiceProps = {
  group: MarketingRadioGroup;
  answer?: MarketingAnswer;
  errorMessage?: string;
  onAnswer: (answer: MarketingAnswer) => void;
};

/** An answer that comes after the sign-up was sent, or the second tap of two on its button, changes nothing. */
const useIsSent = () => useAppSelector((state) => state.createAccountViewState.isCreatingUser);

/** The question as a choice of two, neither of which is made for the visitor. */
export function MarketingChoice({ group, answer, errorMessage, onAnswer }: MarketingChoiceProps) {
  const isSent = useIsSent();
  return (
    <View>
      <Text style={smallPrint}>{group.heading}</Text>
      {errorMessage && <FormError text={errorMessage} containerStyle={styles.error} />}
      <RadioButton
        data={getRadioButtonData(group)}
        selectedItem={answer}
        disabled={isSent}
        onPress={onAnswer}
        radioButtonIconStyle={styles.ring}
        radioButtonInnerIconStyle={styles.dot}
        radioButtonTextStyle={smallPrint}
      />
    </View>
  );
}

/** The question as a box to tick, and a second one where the edition asks on its own behalf. */
export function MarketingCheckboxes({
  terms: {
    marketingPreferences,
    marketingPreferencesCustom,
    marketingConsent,
    marketingConsentCustom,
  },
  onToggleConsent,
  onToggleConsentCustom,
}: ReturnType<typeof useTermsAndConditions>) {
  const isSent = useIsSent();
  if (!marketingPreferences.agreement) return null;
  const label = (agreement: string) => (
    <Html html={agreement} fontStyle={smallPrint} onLinkPress={(_, href) => openPage(href)} />
  );
  return (
    <>
      <Checkbox
        value={marketingConsent}
        onValueChange={onToggleConsent}
        disabled={isSent}
        label={label(marketingPreferences.agreement)}
      />
      {marketingPreferencesCustom?.agreement && (
        <Checkbox
          value={marketingConsentCustom}
          onValueChange={onToggleConsentCustom}
          disabled={isSent}
          label={label(marketingPreferencesCustom.agreement)}
        />
      )}
    </>
  );
}

type TermsStatementProps = {
  /** The category of the screen's events. */
  area: 'signUp' | 'signUpOptions';
  fontStyle?: TextStyle;
};

/** The sentence by which the visitor accepts the terms. Its links are paths of the web site. */
export function TermsStatement({ area, fontStyle = smallPrint }: TermsStatementProps) {
  const statement = useAppSelector((state) => state.termsAndConditions.userTerms.statement);
  if (!statement) return null;
  return (
    <Html
      html={statement}
      fontStyle={fontStyle}
      onLinkPress={(_, path) => {
        Analytics[area]('terms');
        openPage(path);
      }}
    />
  );
}

const RING = 24;
const DOT = 16;

const styles = StyleSheet.create({
  error: { marginTop: spacing[8] },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: borderWidth[1],
    borderColor: colors.ink300,
    backgroundColor: colors.white,
    marginRight: spacing[12],
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.ink500 },
});
