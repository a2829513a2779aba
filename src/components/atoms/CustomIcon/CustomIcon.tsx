import createIconSetFromIcoMoon from '@expo/vector-icons/createIconSetFromIcoMoon';
import type { ComponentProps } from 'react';

import glyphs from '@/resources/fonts/AppIcons.json';
import type { appIcons } from '@/resources/fonts/iconNames';

/** The drawings in assets/icons, from which scripts/iconFont.mjs makes the font. */
type AppIcon = (typeof appIcons)[number];

const Glyphs = createIconSetFromIcoMoon(glyphs, 'AppIcons', require('@/resources/fonts/AppIcons.ttf'));

interface CustomIconProps extends Omit<ComponentProps<typeof Glyphs>, 'name'> {
  name: AppIcon;
}

/** Draws a glyph of the app's own icon font. */
export function CustomIcon(props: CustomIconProps) {
  return <Glyphs {...props} />;
}
