// Makes the app's own icon font, its glyph table and its list of names from the drawings in assets/icons. Run it after
// changing one: node scripts/iconFont.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

import { root } from './setup.mjs';

const family = 'AppIcons';
const firstCode = 0xe900;

// A glyph's place gives its code point, so new ones go to the end.
const names = [
  'grid',
  'mouse-pointer',
  'temp',
  'add',
  'aibot',
  'alert',
  'arrow-down',
  'arrow-left',
  'arrow-right',
  'arrow-up',
  'award',
  'back-to-top',
  'basket',
  'bin',
  'bin-empty',
  'bin-full',
  'budget',
  'calendar',
  'calendar-date',
  'error',
  'eye-open',
  'eye-invisible',
  'shop',
];

/** The paths of a drawing; each colour is a layer with a code point of its own. */
function layersOf(name) {
  const svg = readFileSync(join(root, 'assets/icons', `${name}.svg`), 'utf8');
  return [...svg.matchAll(/<path(?: fill="([^"]*)")? d="([^"]*)"/g)].map(([, fill, path]) => ({ fill, path }));
}

let nextCode = firstCode;
const glyphs = names.map((name, place) => {
  const layers = layersOf(name);
  const codes = (layers.length > 0 ? layers : [undefined]).map(() => nextCode++);
  return { name, place, layers, codes };
});

async function makeFont() {
  const font = new SVGIcons2SVGFontStream({ fontName: family, fontHeight: 1024, descent: 64, log: () => {} });
  const written = text(font);
  for (const { name, layers, codes } of glyphs) {
    for (const [layer, code] of codes.entries()) {
      const path = layers[layer]?.path ?? '';
      const drawing = Readable.from([
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024" width="1024" height="1024"><path d="${path}"/></svg>`,
      ]);
      drawing.metadata = { name: layer ? `${name}-${layer}` : name, unicode: [String.fromCodePoint(code)] };
      font.write(drawing);
    }
  }
  font.end();
  // A fixed time, so that the same drawings make the same file.
  return svg2ttf(await written, { ts: 0 }).buffer;
}

/** The table in the format of the tool that designers open icon fonts with. */
const selection = {
  IcoMoonType: 'selection',
  icons: glyphs.map(({ name, place, layers, codes }) => {
    const attrs = layers.map(({ fill }) => (fill ? { fill } : {}));
    const isMulticolor = layers.length > 1;
    return {
      icon: {
        paths: layers.map(({ path }) => path),
        attrs,
        isMulticolor,
        isMulticolor2: isMulticolor,
        grid: 0,
        tags: [name],
        colorPermutations: {},
      },
      attrs,
      properties: {
        order: place + 1,
        id: place,
        name,
        prevSize: 32,
        code: codes[0],
        ...(isMulticolor ? { codes } : {}),
      },
      setIdx: 0,
      setId: 1,
      iconIdx: place,
    };
  }),
  height: 1024,
  metadata: { name: family },
  preferences: {
    showGlyphs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: family },
      metrics: { emSize: 1024, baseline: 6.25, whitespace: 50 },
      embed: false,
    },
  },
};

const fonts = join(root, 'src/resources/fonts');
writeFileSync(join(fonts, `${family}.ttf`), await makeFont());
writeFileSync(join(fonts, `${family}.json`), `${JSON.stringify(selection, null, 1)}\n`);
writeFileSync(
  join(fonts, 'iconNames.ts'),
  `// Written by scripts/iconFont.mjs.\nexport const appIcons = [\n${names.map(name => `  '${name}',\n`).join('')}] as const;\n`,
);
