/*
 * Draws one line of the leaderboard from an entry alone. The entry type has no id, so the same row
 * serves for the listed supporters and for the member's own place. `memo` spares a row whose
 * `user` is the same object as before, so entries have to be replaced and not changed in place.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { AvatarSize, UserAvatar } from '@/components/pictures/UserAvatar';
import { currencyFormat } from '@/core/helpers/money';
import { numberFormat } from '@/core/helpers/numberFormat';
import { pictureAt } from '@/core/helpers/pictureAt';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { OwnEntry } from './useSupporterList';

type LeaderboardRowProps = { user: OwnEntry };

/** A supporter's rank, name and amount raised. */
export const LeaderboardRow = memo(function LeaderboardRow({
  user: { position, name, avatar, amountRaised },
}: LeaderboardRowProps) {
  // When `pictureAt` gives nothing to show, the account icon takes the picture's place.
  const picture = pictureAt(avatar);
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.position]}>{numberFormat(position)}</Text>
      <View style={styles.supporter}>
        {picture ? (
          <UserAvatar size={AvatarSize.Size24} avatarUrl={picture} />
        ) : (
          <Icon iconSet="zuny-icons" name="account" size={height[24]} color={colors.ink500} />
        )}
        <Text numberOfLines={1} ellipsizeMode="tail" style={[styles.text, styles.name]}>
          {name}
        </Text>
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, styles.amount]}>
        {currencyFormat(amountRaised)}
      </Text>
    </View>
  );
});

/**
 * Place, supporter and amount share the width as 1 to 3 to 2: a row of 360 gives them 60, 180 and
 * 120. `flexShrink` makes a long name end in dots within its share.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  position: { flex: 1 },
  supporter: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  name: { flexShrink: 1 },
  amount: { flex: 2, textAlign: 'right' },
});
