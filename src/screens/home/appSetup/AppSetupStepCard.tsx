/*
 * Draws one setup step as a card whose role depends on whether the member can still act on it. An
 * unfinished step with a handler becomes a button with a chevron, and otherwise the card is a
 * plain view that screen readers announce as a checkbox. Both forms share the same content and
 * card style, so a change to either shows in both.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type AppSetupStepCardProps = {
  completed?: boolean;
  icon: ReactElement;
  title: string;
  description: string;
  /** What an open step leads to. */
  onPress?: () => void;
};

export function AppSetupStepCard({
  completed = false,
  icon,
  title,
  description,
  onPress,
}: AppSetupStepCardProps) {
  // Being completed wins over having a handler, so a finished step cannot be pressed even if
  // `onPress` is given. An unfinished step without a handler is closed as well, and reads as an
  // unchecked checkbox.
  const isOpen = !completed && onPress !== undefined;
  // For an unfinished step this is `false`, which style arrays skip, so the texts keep their plain
  // style.
  const struck = completed && styles.struck;
  const content = (
    <>
      {icon}
      <View style={styles.texts}>
        <Text style={[styles.title, struck]}>{title}</Text>
        <Text style={[styles.description, struck]}>{description}</Text>
      </View>
      {isOpen && <Icon iconSet="zuny-icons" name="chevron-right" size={16} color={colors.ink500} />}
    </>
  );
  const card = [styles.card, completed && styles.done];
  if (!isOpen) {
    return (
      <View
        testID="AppSetupStepCard"
        accessible
        role="checkbox"
        aria-checked={completed}
        style={card}
      >
        {content}
      </View>
    );
  }
  return (
    <Pressable
      testID="AppSetupStepCard"
      role="button"
      onPress={onPress}
      activeOpacity={0.6}
      style={card}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[12],
    padding: spacing[12],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
    backgroundColor: colors.white,
  },
  done: { backgroundColor: colors.monoCanvas },
  texts: { flex: 1 },
  title: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500 },
  description: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
  struck: { textDecorationLine: 'line-through' },
});
