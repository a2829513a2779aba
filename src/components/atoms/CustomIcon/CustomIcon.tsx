import createIconSetFromIcoMoon from '@expo/vector-icons/createIconSetFromIcoMoon';
import type { ComponentProps } from 'react';

import glyphs from '@/resources/fonts/AppIcons.json';

/** The drawings in assets/icons, from which scripts/iconFont.mjs makes the font. */
type AppIcon =
  | 'grid'
  | 'mouse-pointer'
  | 'temp'
  | 'add'
  | 'aibot'
  | 'alert'
  | 'arrow-down'
  | 'arrow-left'
  | 'arrow-right'
  | 'arrow-up'
  | 'award'
  | 'back-to-top'
  | 'basket'
  | 'bin'
  | 'bin-empty'
  | 'bin-full'
  | 'budget'
  | 'calendar'
  | 'calendar-date'
  | 'error'
  | 'eye-open'
  | 'eye-invisible'
  | 'shop';

const Glyphs = createIconSetFromIcoMoon(glyphs, 'AppIcons', require('@/resources/fonts/AppIcons.ttf'));

interface CustomIconProps extends Omit<ComponentProps<typeof Glyphs>, 'name'> {
  name: AppIcon;
}

/** Draws a glyph of the app's own icon font. */
export function CustomIcon(props: CustomIconProps) {
  return <Glyphs {...props} />;
}
