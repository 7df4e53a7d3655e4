/*
 * Wraps any children in a bordered button whose one colour serves both the border and Android's
 * ripple. Since onPress is required, the shared Pressable renders a real button here, not its
 * plain view. The handler is wrapped so that it receives no press event.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { borderRadius, borderWidth, spacing } from '@/theme';

import { Pressable } from './Pressable';

type OutlineButtonProps = { color?: string; onPress: () => void; children?: ReactNode };

/** A thin border around any content that can be pressed. */
export const OutlineButton = ({ color, onPress, children }: OutlineButtonProps) => (
  <Pressable
    role="button"
    android_ripple={{ color }}
    hitSlop={8}
    onPress={() => onPress()}
    style={[styles.box, { borderColor: color }]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    borderWidth: borderWidth[1],
    borderRadius: borderRadius[4],
    paddingHorizontal: spacing[8],
    paddingVertical: spacing[4],
  },
});
