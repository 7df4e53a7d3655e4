import { Children, isValidElement, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { borderRadius, borderWidth, colors, height, spacing, width } from '@/theme';

import { Pressable } from '../buttons/Pressable';
import { Icon } from '../pictures/Icon';
import { wordsOfHtml } from '../texts/parseHtml';
import { touchTarget } from '../buttons/touchTarget';

type CheckboxProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** Shown beside the box and pressable like it. */
  label?: ReactElement;
  disabled?: boolean;
};

/** What the label says, so that a screen reader can name the box by it. */
const wordsOf = (label: ReactNode): string =>
  Children.toArray(label)
    .map((part) => {
      if (!isValidElement<{ html?: string; children?: ReactNode }>(part)) return String(part);
      const { html, children } = part.props;
      return html === undefined ? wordsOf(children) : wordsOfHtml(html);
    })
    .join('');

/** A tick box that follows its presses at once, whatever the caller makes of them. */
export function Checkbox({ value, onValueChange, label, disabled = false }: CheckboxProps) {
  const [isChecked, setIsChecked] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setIsChecked(value);
  }

  const toggle = () => {
    if (disabled) return;
    setIsChecked(!isChecked);
    onValueChange(!isChecked);
  };

  return (
    <View style={styles.row}>
      <View style={styles.margins}>
        <Pressable
          role="checkbox"
          aria-checked={isChecked}
          aria-disabled={disabled}
          aria-label={wordsOf(label) || undefined}
          onPress={toggle}
          style={touchTarget(width[24])}
        >
          <View style={styles.box}>
            {isChecked && (
              <Icon name="check" iconSet="zuny-icons" size={height[16]} color={colors.ink500} />
            )}
          </View>
        </Pressable>
      </View>
      {label && (
        // Not an element of its own for screen readers and the Tab key: they reach the links inside.
        <Pressable
          testID="checkboxLabel"
          accessible={false}
          tabIndex={-1}
          onPress={toggle}
          style={styles.label}
        >
          {label}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  margins: { marginTop: spacing[2], marginRight: spacing[16] },
  box: {
    width: width[24],
    height: height[24],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: borderWidth[2],
    borderColor: colors.ink500,
    borderRadius: borderRadius[2],
  },
  label: { flex: 1 },
});
