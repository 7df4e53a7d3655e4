/*
 * Draws the dark band at the top of the admin tab: the name of the active cause, or a selector
 * when there are several, beside a settings button. It keeps no state. The cause, the choice and
 * the tap handlers come in as props, and the measured height goes out through an optional
 * callback.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG } from '@/components/illustrations';
import { centredColumn } from '@/components/layout/centredColumn';
import { Text } from '@/components/texts/Text';
import type { AdministeredCause } from '@/core/api/account';
import { CauseSelector } from '@/screens/account';
import { AccountStrings } from '@/strings/account';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type AdminHeaderProps = {
  activeCause: AdministeredCause;
  /**
   * The list in here also decides what is drawn: two or more causes give the selector, one or none
   * the plain name. The active cause is left out of the type because the header passes its own,
   * after the spread.
   */
  causeSelectorProps: Omit<ComponentProps<typeof CauseSelector>, 'activeCause'>;
  onSettingsTap: () => void;
  /** Learns the height each time that the header is laid out. */
  onHeightChange?: (height: number) => void;
};

/** Names the cause on view, and lets those who administer several choose another. */
export function AdminHeader({
  activeCause,
  causeSelectorProps,
  onSettingsTap,
  onHeightChange,
}: AdminHeaderProps) {
  // The inset is padding inside the band, so the dark colour reaches up behind the status bar and
  // the reported height includes it.
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[styles.band, { paddingTop: top }]}
      onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
    >
      <View style={styles.row}>
        <View style={styles.cause}>
          {causeSelectorProps.causes.length > 1 ? (
            <CauseSelector {...causeSelectorProps} activeCause={activeCause} />
          ) : (
            <Text
              role="heading"
              numberOfLines={1}
              ellipsizeMode="tail"
              style={[globalStyles.tinySemiBoldFont, globalStyles.colorWhite]}
            >
              {activeCause.name}
            </Text>
          )}
        </View>
        <Pressable
          testID="settingsIcon"
          role="button"
          aria-label={AccountStrings.tabCauseSettings}
          hitSlop={10}
          onPress={onSettingsTap}
          activeOpacity={0.6}
        >
          <SVG type="Settings" />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The name takes the width that the button leaves, so a long one is cut with an ellipsis instead
 * of pushing the button out.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: spacing[16], backgroundColor: colors.ink500 },
  row: {
    ...centredColumn(480),
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[16],
    paddingTop: spacing[16],
  },
  cause: { flex: 1 },
});
