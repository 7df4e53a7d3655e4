/*
 * Shows the member's picture, first name and amount raised as a single button, with all three read
 * from the store. The caller decides what a press does and how the picture is announced. The
 * edition is read once, when the module loads, and settles both the text colour and whether a dark
 * pill lies behind the texts.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Text } from '@/components/texts/Text';
import { AvatarSize, UserAvatar } from '@/components/pictures/UserAvatar';
import { isMainEdition } from '@/core/config/edition';
import { currencyFormat } from '@/core/helpers/money';
import { pictureAt } from '@/core/helpers/pictureAt';
import { useAppSelector } from '@/core/store';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type HomeProfileContainerProps = {
  onPress: () => void;
  /** Says what the member's picture stands for. */
  accessibilityLabel: string;
};

/**
 * The styles at the end of the module use the colour derived from this as they are created, so the
 * edition must be known by the time of import, and a later change would not show.
 */
const isPartner = !isMainEdition();
/**
 * This goes together with `pill`: white text needs the `ink500` background, and `ink500` text
 * would vanish on it. Change them as a pair.
 */
const color = isPartner ? colors.white : colors.ink500;

/** Who the member is and what they have raised; opens the side drawer. */
export function HomeProfileContainer({ onPress, accessibilityLabel }: HomeProfileContainerProps) {
  const { avatar, firstName, amountRaised } = useAppSelector((state) => state.appState.user);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      activeOpacity={0.6}
      style={[styles.button, isPartner && styles.pill]}
    >
      <View role="img" aria-label={accessibilityLabel}>
        <UserAvatar size={AvatarSize.Size48} avatarUrl={pictureAt(avatar)} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {firstName}
        </Text>
        <Text style={styles.amount}>{`${currencyFormat(amountRaised?.amount)} raised`}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The button and its texts may both shrink, so a long first name is cut to its one line and does
 * not push its neighbour out of the row.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    minWidth: spacing[48],
    minHeight: spacing[48],
  },
  // White alone cannot be read on the header.
  pill: {
    paddingRight: spacing[24],
    borderRadius: spacing[24],
    backgroundColor: colors.ink500,
  },
  texts: { flexShrink: 1, marginLeft: spacing[12] },
  name: { ...globalStyles.miniSemiBoldFont, color },
  amount: { ...globalStyles.preminiMediumFont, color },
});
