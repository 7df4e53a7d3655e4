import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { closable } from '../overlays/closable';
import { Icon } from '../pictures/Icon';
import { RevealItem } from './RevealItem';
import { LINE_SLOP, Text } from '../texts/Text';

type AccordionItemProps = {
  title?: string;
  description?: string;
  /** Revealed in place of the description. */
  children?: ReactNode;
  viewKey?: string;
  /** Called after each press with whether the item has just opened. */
  onPress?: (open: boolean) => void;
  itemTestId?: string;
  revealTestId?: string;
};

/** A title that reveals more when the item is pressed, and hides it when pressed again. */
export function AccordionItem({
  title,
  description,
  children,
  viewKey,
  onPress,
  itemTestId,
  revealTestId,
}: AccordionItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  const open = useSharedValue<boolean | number>(false);

  const toggle = () => {
    open.set(!isOpen);
    setIsOpen(!isOpen);
    onPress?.(!isOpen);
  };

  return (
    // The item takes presses anywhere; for screen readers its title is the button, or the content
    // would be read as part of that.
    <Pressable
      testID={itemTestId}
      accessible={false}
      tabIndex={-1}
      onPress={toggle}
      style={styles.item}
    >
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        hitSlop={LINE_SLOP}
        onPress={toggle}
        style={styles.row}
      >
        <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500, styles.title]}>
          {title}
        </Text>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          iconSet="zuny-icons"
          size={14}
          color={colors.ink500}
        />
      </Pressable>
      <View {...closable(isOpen)}>
        <RevealItem open={open} viewKey={viewKey} testId={revealTestId}>
          {children ?? (
            <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk500]}>
              {description}
            </Text>
          )}
        </RevealItem>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { width: '100%', gap: spacing[8] },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
