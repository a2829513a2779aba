/*
 * Draws an SVG logo for each entry in a small table of names and pack colours, and exports it with
 * the name in lower case as its id.
 */
import { drawing } from '@sandbox/world/picture';

/** What the maker's snacks and drinks are called, with the colours of their packs. */
const brands = [
  { name: 'Papavia', ground: '#DA291C', ink: '#FFE14A' },
  { name: 'Zumalito', ground: '#009639', ink: '#FFFFFF' },
  { name: 'Krokanto', ground: '#FFB72D', ink: '#6A1B00' },
  { name: 'Fizzaro', ground: '#00529C', ink: '#FFFFFF' },
  { name: 'Avenella', ground: '#FFF3B7', ink: '#8A4B08' },
  { name: 'Tamboreo', ground: '#6100D4', ink: '#FFDEA0' },
];

/**
 * The textLength of 320 stretches or squeezes any name to one width, centred in the 420 wide box,
 * so a longer name gets narrower letters.
 */
const logo = ({ name, ground, ink }: (typeof brands)[number]) =>
  drawing(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 420 220">
    <rect width="420" height="220" rx="36" fill="${ground}"/>
    <path d="M60 168c90 24 210 24 300-10" fill="none" stroke="${ink}" stroke-width="9" stroke-linecap="round"/>
    <text x="210" y="132" font-family="Georgia, serif" font-size="78" font-weight="bold" font-style="italic"
      text-anchor="middle" textLength="320" lengthAdjust="spacingAndGlyphs" fill="${ink}">${name}</text>
  </svg>`);

export const brandLogos = brands.map(brand => ({ id: brand.name.toLowerCase(), image: logo(brand) }));
