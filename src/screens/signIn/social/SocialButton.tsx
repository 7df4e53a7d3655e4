/*
 * Draws a round icon button for signing in with Apple or Facebook. The chosen network picks one
 * entry of a table, which gives the icon and two colours, and the rest of the props go on to the
 * shared Button unchanged.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { colors, spacing } from '@/theme';

const SIZE = 56;

const networks = {
  apple: { icon: 'third-party-apple', color: colors.socialApple, pressed: colors.socialAppleHover },
  facebook: {
    icon: 'social-facebook',
    color: colors.socialFacebook,
    pressed: colors.socialFacebookHover,
  },
} as const;

/**
 * Callers can't pass styles or icons, since these are fixed here. A network added to the table
 * above becomes a permitted value by itself.
 */
type SocialButtonProps = Pick<
  ComponentProps<typeof Button>,
  'onPress' | 'isLoading' | 'accessibilityLabel' | 'testID'
> & { network: keyof typeof networks };

/** A round button with the mark of a network that vouches for the member. */
export function SocialButton({ network, ...buttonProps }: SocialButtonProps) {
  const { icon, color, pressed } = networks[network];
  return (
    <Button
      {...buttonProps}
      icon={icon}
      iconSet="zuny-icons"
      iconColor={colors.white}
      iconStyle={styles.icon}
      loadingSpinnerColor={colors.white}
      style={styles.disc}
      activeStyle={{ backgroundColor: pressed }}
      inactiveStyle={{ backgroundColor: color }}
    />
  );
}

/**
 * Half of 56 is a radius of 28, which turns the square into a circle.
 */
const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    minWidth: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 0,
    padding: spacing[0],
  },
  icon: { marginRight: spacing[0] },
});
