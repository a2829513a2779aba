/*
 * Draws the icon of a tab from up to three layers of SVG paths. The name picks a drawing, and the
 * focus picks the ink and whether the body is filled. The order of the layers matters: the outside
 * lines come first, so that a filled body covers their ends, and the inside lines last, so that
 * the body does not hide them.
 */
import Svg, { Path } from 'react-native-svg';

import { color, share } from '@/theme';

/**
 * Path data in a box of 24 by 24 units, which the viewBox scales to the size of the icon.
 */
interface Drawing {
  /** Filled in the open tab. */
  body: string;
  /** Lines beside the body. */
  outside?: string;
  /** Lines on the body. */
  inside?: string;
}

/**
 * `satisfies` checks each drawing but keeps the keys literal, and TabIconName is made from them. A
 * new entry here is a new valid name.
 */
const drawings = {
  home: {
    body: 'M4 10.9 12 4l8 6.9v7.6a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 18.5z',
    inside: 'M9.5 20v-4.5a2.5 2.5 0 0 1 5 0V20',
  },
  rewards: {
    body: 'M4.5 8.5h15a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-.5V19a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19v-6.5h-.5a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1z',
    outside:
      'M12 8.5C11.5 5.5 10.3 3.8 8.8 3.8a2.2 2.2 0 0 0-2.2 2.3c0 1.5 1.5 2.4 5.4 2.4 3.9 0 5.4-.9 5.4-2.4a2.2 2.2 0 0 0-2.2-2.3c-1.5 0-2.7 1.7-3.2 4.7',
    inside: 'M12 8.5v12M5 12.5h14',
  },
  activity: {
    body: 'M7.5 4h9v6.5a4.5 4.5 0 0 1-9 0z',
    outside: 'M7.5 6H4.5v1.5A3.2 3.2 0 0 0 7.7 10.7M16.5 6h3v1.5a3.2 3.2 0 0 1-3.2 3.2M12 15v5M8.5 20h7',
    inside: 'M12 7v4',
  },
  order: {
    body: 'M6.5 5h11A1.5 1.5 0 0 1 19 6.5v12a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 18.5v-12A1.5 1.5 0 0 1 6.5 5z',
    outside: 'M9.5 3.5h5V5h-5z',
    inside: 'M8.5 10h7M8.5 13h7M8.5 16h4',
  },
  products: {
    body: 'M12 3.5l7.5 4.2v8.6L12 20.5l-7.5-4.2V7.7z',
    inside: 'M4.8 7.9 12 12l7.2-4.1M12 12v8',
  },
  basket: {
    body: 'M4.5 10h15a1 1 0 0 1 1 1.2l-1.5 7.6A1.5 1.5 0 0 1 17.5 20h-11A1.5 1.5 0 0 1 5 18.8l-1.5-7.6A1 1 0 0 1 4.5 10z',
    outside: 'M7.5 10l3-6M16.5 10l-3-6',
    inside: 'M9 13.5v3M12 13.5v3M15 13.5v3',
  },
} satisfies Record<string, Drawing>;

export type TabIconName = keyof typeof drawings;

/**
 * The inside lines keep this colour in both states: it shows on the white body of the open tab as
 * well as on the bare background.
 */
const active = color._0073DA;
const size = share(8.5);

/** Blue lines on white; in the open tab a white shape on blue. */
export function TabIcon({ name, isFocused }: { name: TabIconName; isFocused: boolean }) {
  // Widened to Drawing, because some entries, such as home, have no `outside` to read.
  const { body, outside, inside }: Drawing = drawings[name];
  const ink = isFocused ? color._WHITE : active;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {outside && <Path d={outside} stroke={ink} />}
      <Path d={body} stroke={ink} fill={isFocused ? ink : 'none'} />
      {inside && <Path d={inside} stroke={active} />}
    </Svg>
  );
}
