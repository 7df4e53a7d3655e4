import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { borderRadius, spacing } from '@/theme';

import { LogoImage, type LogoImageProps } from './LogoImage';

type LogoImageDeckProps = {
  /** Only the first three are drawn. */
  logos: readonly Partial<LogoImageProps>[];
  cardSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The tilt of each card, by the number of logos. Any other number lies straight. */
const TILTS: Record<number, string[]> = {
  2: ['-8deg', '8deg'],
  3: ['-8deg', '0deg', '8deg'],
};

/** Up to three logos as a fan of cards. */
export function LogoImageDeck({ logos, cardSize = 80, containerStyle }: LogoImageDeckProps) {
  const count = logos.length;
  return (
    <View style={[styles.deck, containerStyle, { paddingBottom: count > 1 ? 4 : 0 }]}>
      {logos.slice(0, 3).map((logo, index) => (
        <View
          key={index}
          style={{
            transform: [{ rotate: TILTS[count]?.[index] ?? '0deg' }],
            marginLeft: index > 0 ? -spacing[2] : 0,
            marginTop: index === 1 && count !== 2 ? -spacing[12] : 0,
            zIndex: index + 1,
          }}
        >
          <LogoImage
            {...logo}
            width={cardSize}
            height={cardSize}
            containerStyle={styles.card}
            showBorder
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  deck: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
  },
  card: { padding: spacing[8], backgroundColor: 'white', borderRadius: borderRadius[8] },
});
