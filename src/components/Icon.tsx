import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { createIconSet } from '@/platform/icons';

import { glyphMaps, type GlyphName, type IconSet } from './glyphMaps';
import { SVG } from './illustrations';

type SvgName = ComponentProps<typeof SVG>['type'];

export type IconProps = {
  /** A glyph of the icon set or, with `svg`, a drawing of the illustration set. */
  name: GlyphName | SvgName;
  size?: number;
  color?: string;
  iconSet?: IconSet;
  style?: StyleProp<TextStyle>;
  svg?: boolean;
};

const glyphElements = {
  'qby-icons': createIconSet(glyphMaps['qby-icons'], 'qby-icons'),
  'zuny-icons': createIconSet(glyphMaps['zuny-icons'], 'zuny-icons'),
};

/** One glyph of the app's icon fonts, or one of its drawings. */
export function Icon({ name, size, color, iconSet = 'qby-icons', style, svg = false }: IconProps) {
  if (svg) {
    return <SVG type={name as SvgName} svgProps={{ width: size, height: size, color }} />;
  }
  const Glyph = glyphElements[iconSet];
  return (
    <Glyph
      name={name}
      size={size}
      color={color}
      style={[{ alignSelf: 'center' }, style]}
      accessibilityLabel={`${name} icon`}
    />
  );
}
