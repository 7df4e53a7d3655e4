import { memo, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { DonationStrings } from '@/strings/donations';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { nameDonationType } from '../transactionTables';
import { TransactionSummary } from './TransactionSummary';

const texts = DonationStrings.details;

export type ShowOpened = (details: View | null) => void;

type TransactionDetailProps = {
  transaction: MappedTransaction;
  /** The action of "Query this donation". */
  onPress?: () => void;
  /** Told once the details have opened. */
  onOpened?: ShowOpened;
  displayQueryButton?: boolean;
  /** "supporter" for the member's own donations; a cause sees less of its supporters'. */
  donationType?: string;
};

/** The rows below move with this one, so its height itself is animated. */
const MOTION = { duration: 500, easing: Easing.bezier(0.4, 0, 0.2, 1), useNativeDriver: false };

/** Of the labels, whose values stand below them where a third of the window is too narrow for it. */
const LONGEST_WORD = 100;

type FieldProps = { label: string; value?: string | number | null };

function Field({ label, value }: FieldProps) {
  const { width, fontScale } = useLayout();
  if (value === undefined || value === null || value === '') return null;
  const isInOneLine = width / 3 > LONGEST_WORD * fontScale;
  return (
    <View style={[styles.field, isInOneLine && styles.line]}>
      <Text style={[styles.label, isInOneLine && styles.third]}>{label}</Text>
      <Text style={[styles.value, isInOneLine && styles.rest]}>{value}</Text>
    </View>
  );
}

/** A donation in a list, which opens to its details. */
export const TransactionDetail = memo(function TransactionDetail({
  transaction,
  onPress,
  onOpened,
  displayQueryButton = true,
  donationType = 'supporter',
}: TransactionDetailProps) {
  const [expanded, setExpanded] = useState(false);
  // The details exist while any of them shows: a closed row costs a long list nothing, and neither
  // screen readers nor the keyboard find anything in it.
  const [hasDetails, setHasDetails] = useState(false);
  const [detailsHeight, setDetailsHeight] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));

  const details = useRef<View>(null);

  const toggle = () => {
    const opens = !expanded;
    setExpanded(opens);
    if (opens) setHasDetails(true);
    Animated.timing(progress, { ...MOTION, toValue: opens ? 1 : 0 }).start(({ finished }) => {
      if (!finished) return;
      if (opens) onOpened?.(details.current);
      else setHasDetails(false);
    });
  };

  const { transactionType, causeName, transactionValue, id, comments } = transaction;
  const isOwn = donationType === 'supporter';
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [0, detailsHeight] });

  return (
    <View>
      <TransactionSummary transaction={transaction} expanded={expanded} onPressExpand={toggle} />
      {hasDetails && (
        <Animated.View style={[styles.window, { height }]}>
          <View
            ref={details}
            style={styles.details}
            onLayout={({ nativeEvent }) => setDetailsHeight(nativeEvent.layout.height)}
          >
            <Field label={texts.type} value={nameDonationType(transactionType)} />
            {isOwn && <Field label={texts.cause} value={causeName} />}
            {isOwn && <Field label={texts.spent} value={transactionValue} />}
            {isOwn && <Field label={texts.id} value={id} />}
            <Field label={texts.comments} value={comments} />
            {displayQueryButton && (
              <Button
                type="secondary"
                hugType="centered"
                text={texts.query}
                onPress={onPress}
                style={styles.button}
              />
            )}
          </View>
        </Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  details: { position: 'absolute', bottom: 0, width: '100%', paddingTop: spacing[24] },
  field: { marginBottom: spacing[8] },
  line: { flexDirection: 'row' },
  label: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
  third: { width: '33%' },
  value: { ...globalStyles.miniHeavyFont, ...globalStyles.colorInk500 },
  rest: { flex: 1 },
  button: { marginTop: spacing[8] },
});
