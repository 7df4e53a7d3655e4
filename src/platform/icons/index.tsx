import { Text } from 'react-native';

import { useFonts } from '../fonts';
import type { IconProps } from './types';

export type * from './types';

/** Makes the element that draws the glyphs of an icon font; the font loads with the first icon. */
export function createIconSet<Name extends string>(
  glyphMap: Readonly<Record<Name, number>>,
  family: string,
  fontFile: number,
) {
  const files = { [family]: fontFile };
  return function IconSet({ name, size = 12, color, style, ...props }: IconProps<Name>) {
    const canDraw = useFonts(files);
    const font = { fontFamily: family, fontWeight: 'normal', fontStyle: 'normal' } as const;
    return (
      <Text
        selectable={false}
        allowFontScaling={false}
        style={[{ fontSize: size, color }, style, font]}
        {...props}
      >
        {canDraw ? String.fromCodePoint(glyphMap[name]) : ' '}
      </Text>
    );
  };
}

/** The one glyph that the app takes of this published font. */
export const FontAwesome = createIconSet(
  { 'arrow-circle-up': 0xf0aa },
  'FontAwesome5Free-Solid',
  require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf'),
);
