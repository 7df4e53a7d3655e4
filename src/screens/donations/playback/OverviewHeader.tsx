/*
 * Draws one row with a close button at its start and a play-again button at its end. It holds no
 * state: the label and both actions come from the caller, which decides where each press leads.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { LINE_SLOP, Text } from '@/components/texts/Text';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CLOSE_BUTTON_HEIGHT } from './layout';
import { PlaybackCloseButton } from './PlaybackCloseButton';

/**
 * All three are required, so an overview cannot leave out either control.
 */
type OverviewHeaderProps = { playAgainLabel: string; onPlayAgain(): void; onClose(): void };

/** The controls above both overviews. */
export const OverviewHeader = ({ playAgainLabel, onPlayAgain, onClose }: OverviewHeaderProps) => (
  <View style={styles.header}>
    <PlaybackCloseButton onPress={onClose} />
    <Pressable
      role="button"
      hitSlop={LINE_SLOP}
      onPress={onPlayAgain}
      activeOpacity={0.5}
      style={styles.playAgain}
    >
      <Icon iconSet="zuny-icons" name="play" size={24} color={colors.semanticInformation} />
      <Text style={styles.label}>{playAgainLabel}</Text>
    </Pressable>
  </View>
);

/**
 * The row is as tall as CLOSE_BUTTON_HEIGHT, the constant that the carousel and the loading frame
 * also use, so a change there moves all of them together. Both children are centred on that
 * height.
 */
const styles = StyleSheet.create({
  header: {
    height: CLOSE_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  playAgain: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  label: { ...globalStyles.miniRegularFont, ...globalStyles.colorSemanticInformation },
});
