import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { createIconSet } from '@/platform/icons';

import { glyphMaps, type GlyphName, type IconSet } from './glyphMaps';
import { SVG } from '../illustrations';

type DrawingName = ComponentProps<typeof SVG>['type'];

export type IconProps = {
  /** A glyph of the icon set or, with `svg`, a drawing of the illustration set. */
  name: GlyphName | DrawingName;
  size?: number;
  color?: string;
  iconSet?: IconSet;
  style?: StyleProp<TextStyle>;
  svg?: boolean;
};

const glyphElements = {
  'qby-icons': createIconSet<string>(
    glyphMaps['qby-icons'],
    'qby-icons',
    require('@/assets/fonts/qby-icons.ttf'),
  ),
  'zuny-icons': createIconSet<string>(
    glyphMaps['zuny-icons'],
    'zuny-icons',
    require('@/assets/fonts/zuny-icons.ttf'),
  ),
};

/** One glyph of the app's icon fonts, or one of its drawings. What it means is said beside it. */
export function Icon({ name, size, color, iconSet = 'qby-icons', style, svg = false }: IconProps) {
  if (svg) {
    return <SVG type={name as DrawingName} svgProps={{ width: size, height: size, color }} />;
  }
  // Some names come with the content, which may be newer than the app.
  if (!Object.hasOwn(glyphMaps[iconSet], name)) return null;

  const Glyph = glyphElements[iconSet];
  return (
    <Glyph
      name={name}
      size={size}
      color={color}
      style={[{ alignSelf: 'center' }, style]}
      testID={`${name} icon`}
      aria-hidden
    />
  );
}
