import type { AnimationObject } from 'lottie-react-native';

/** How an app's logo draws itself: two pictures and the composition `comp_0`, which lasts 65 frames. */
interface LogoDrawing {
  assets: AnimationObject['assets'];
}

const drawings = {
  Quelmar: (): LogoDrawing => require('./logos/Quelmar.json'),
  Ostravel: (): LogoDrawing => require('./logos/Ostravel.json'),
  Brivanta: (): LogoDrawing => require('./logos/Brivanta.json'),
  Morvelik: (): LogoDrawing => require('./logos/Morvelik.json'),
  Sentrova: (): LogoDrawing => require('./logos/Sentrova.json'),
  Calvioro: (): LogoDrawing => require('./logos/Calvioro.json'),
  Trisnova: (): LogoDrawing => require('./logos/Trisnova.json'),
  Ferolanta: (): LogoDrawing => require('./logos/Ferolanta.json'),
  Halvestra: (): LogoDrawing => require('./logos/Halvestra.json'),
  Pradelune: (): LogoDrawing => require('./logos/Pradelune.json'),
  Tarnix: (): LogoDrawing => require('./logos/Tarnix.json'),
};

type LogoName = keyof typeof drawings;

const still = (value: number | number[]) => ({ a: 0, k: value });

/** The drawn logo, 600 pixels wide, in the middle of a canvas of 700. */
const logo = {
  ddd: 0,
  ind: 1,
  ty: 0,
  nm: 'logo',
  refId: 'comp_0',
  sr: 1,
  ks: { o: still(100), r: still(0), p: still([350, 350, 0]), a: still([300, 300, 0]), s: still([100, 100, 100]) },
  ao: 0,
  w: 600,
  h: 600,
  ip: 0,
  st: 0,
  bm: 0,
};

const ease = { o: { x: [0.4], y: [0] }, i: { x: [0.6], y: [1] } };

const grows = {
  a: 1,
  k: [
    { t: 47, s: [100, 100, 100], ...ease },
    { t: 60, s: [125, 125, 100] },
  ],
};

const fades = {
  a: 1,
  k: [
    { t: 50, s: [100], ...ease },
    { t: 59, s: [0] },
  ],
};

const kinds = {
  spinner: { op: 60, layers: [{ ...logo, op: 60, ks: { ...logo.ks, s: grows, o: fades } }] },
  // Starts 6 frames late: the drawing is shorter than the splash, whose last frame stays on the screen.
  splash: { op: 70, layers: [{ ...logo, op: 70, st: 6 }] },
};

const made = new Map<string, AnimationObject>();

/** Always the same object for a logo and kind, because a player starts again when its source changes. */
export function logoAnimation(name: LogoName, kind: keyof typeof kinds): AnimationObject {
  const nm = `${name}-${kind}`;
  const known = made.get(nm);
  if (known) return known;

  const animation = {
    v: '4.8.0',
    meta: { g: 'scripts/draw.mjs 1.0.0', a: '', k: '', d: '', tc: '' },
    fr: 29.9700012207031,
    ip: 0,
    w: 700,
    h: 700,
    nm,
    ddd: 0,
    assets: drawings[name]().assets,
    markers: [],
    ...kinds[kind],
  };
  made.set(nm, animation);
  return animation;
}
