/*
 * Describes flags as data: coloured stripes for the ground, and optional SVG paths painted over
 * them in list order. That order matters, since later shapes cover earlier ones: Turkey's crescent
 * is a white disc with a smaller red disc laid over it, one unit to the right. Coordinates start
 * at the top left of the field. The Record type of own makes a market without a flag a type error.
 */
import type { Market } from '@/config/markets';

/** Drawn on a field of 24 by 16. */
export interface Flag {
  /** Stripes from the top, or from the left, with their shares of the field. */
  stripes: [colour: string, share: number][];
  upright?: boolean;
  /** What lies over the stripes. */
  shapes?: { d: string; fill: string }[];
}

/**
 * Places ten points around the centre, by turns at the full size and at 0.4 of it. The first
 * points straight up, because y grows downwards in SVG and the angle starts at minus a quarter
 * turn. For star(4, 4, 2.4) it is 4.00 1.60, and the next lies 36 degrees clockwise at a reach of
 * 0.96.
 */
const star = (x: number, y: number, size: number) => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const angle = (Math.PI * index) / 5 - Math.PI / 2;
    const reach = index % 2 ? size * 0.4 : size;
    return `${(x + reach * Math.cos(angle)).toFixed(2)} ${(y + reach * Math.sin(angle)).toFixed(2)}`;
  });
  // The path is closed and begins with its own move, so several stars can be joined into one
  // string.
  return `M${points.join('L')}Z`;
};

/**
 * Uses two half circles, since an SVG arc that ends where it starts draws nothing. disc(12, 8,
 * 3.3) starts at x 8.7, goes across by 6.6 to 15.3 and comes back.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/**
 * Serves both Spain and Argentina in own. Shares of 1, 2 and 1 give the middle stripe 8 of the 16
 * units.
 */
const spain: Flag = {
  stripes: [
    ['#C60B1E', 1],
    ['#FFC400', 2],
    ['#C60B1E', 1],
  ],
  shapes: [{ d: 'M6 6h3v3.2a1.5 1.5 0 0 1-3 0Z', fill: '#AD1519' }],
};

/**
 * Serves both Mexico and MexicoWholesaler, so a change here shows in both.
 */
const mexico: Flag = {
  stripes: [
    ['#006847', 1],
    ['#FFFFFF', 1],
    ['#CE1126', 1],
  ],
  upright: true,
  shapes: [{ d: disc(12, 8, 1.9), fill: '#8C6B3F' }],
};

const russia: Flag = {
  stripes: [
    ['#FFFFFF', 1],
    ['#0039A6', 1],
    ['#D52B1E', 1],
  ],
};

/**
 * Painted from the back forwards: white diagonals, narrower red ones, the white cross, then the
 * red cross inside it. In another order the wide white shapes would cover the red.
 */
export const english: Flag = {
  stripes: [['#012169', 1]],
  shapes: [
    { d: 'M0 0h2.7L24 14.2V16h-2.7L0 1.8ZM24 0v1.8L2.7 16H0v-1.8L21.3 0Z', fill: '#FFFFFF' },
    { d: 'M0 0h.9L24 15.4v.6h-.9L0 .6ZM24 0v.6L.9 16H0v-.6L23.1 0Z', fill: '#C8102E' },
    { d: 'M9.3 0h5.4v16H9.3ZM0 5.3h24v5.4H0Z', fill: '#FFFFFF' },
    { d: 'M10.4 0h3.2v16h-3.2ZM0 6.4h24v3.2H0Z', fill: '#C8102E' },
  ],
};

/**
 * The four small stars are joined into a single path. LanguageFlag uses the path string as the
 * React key, so no two shapes of one flag may share the same string.
 */
export const chinese: Flag = {
  stripes: [['#DE2910', 1]],
  shapes: [
    { d: star(4, 4, 2.4), fill: '#FFDE00' },
    { d: [star(8, 1.6, 0.8), star(9.6, 3.2, 0.8), star(9.6, 5.6, 0.8), star(8, 7.2, 0.8)].join(''), fill: '#FFDE00' },
  ],
};

/** The flag of the language that each market speaks. */
export const own: Record<Market, Flag> = {
  Colombia: {
    stripes: [
      ['#FCD116', 2],
      ['#003893', 1],
      ['#CE1126', 1],
    ],
  },
  Brazil: {
    stripes: [['#009C3B', 1]],
    shapes: [
      { d: 'M12 1.6 21.6 8 12 14.4 2.4 8Z', fill: '#FFDF00' },
      { d: disc(12, 8, 3.3), fill: '#002776' },
    ],
  },
  Spain: spain,
  Turkey: {
    stripes: [['#E30A17', 1]],
    shapes: [
      { d: disc(9, 8, 4), fill: '#FFFFFF' },
      { d: disc(10, 8, 3.2), fill: '#E30A17' },
      { d: star(14.6, 8, 2), fill: '#FFFFFF' },
    ],
  },
  Russia: russia,
  Portugal: {
    stripes: [
      ['#006600', 2],
      ['#FF0000', 3],
    ],
    upright: true,
    shapes: [
      { d: disc(9.6, 8, 2.8), fill: '#FFCC00' },
      { d: 'M8.3 6.5h2.6v1.9a1.3 1.3 0 0 1-2.6 0Z', fill: '#FFFFFF' },
    ],
  },
  NewZealand: english,
  DominicanRepublic: {
    stripes: [['#FFFFFF', 1]],
    shapes: [
      { d: 'M0 0h10v6H0ZM14 10h10v6H14Z', fill: '#002D62' },
      { d: 'M14 0h10v6H14ZM0 10h10v6H0Z', fill: '#CE1126' },
    ],
  },
  Romania: {
    stripes: [
      ['#002B7F', 1],
      ['#FCD116', 1],
      ['#CE1126', 1],
    ],
    upright: true,
  },
  Mexico: mexico,
  MexicoWholesaler: mexico,
  Thailand: {
    stripes: [
      ['#A51931', 1],
      ['#FFFFFF', 1],
      ['#2D2A4A', 2],
      ['#FFFFFF', 1],
      ['#A51931', 1],
    ],
  },
  Poland: {
    stripes: [
      ['#FFFFFF', 1],
      ['#DC143C', 1],
    ],
  },
  Chile: {
    stripes: [
      ['#FFFFFF', 1],
      ['#D52B1E', 1],
    ],
    shapes: [
      { d: 'M0 0h8v8H0Z', fill: '#0039A6' },
      { d: star(4, 4, 2.2), fill: '#FFFFFF' },
    ],
  },
  Argentina: spain,
};
