// The words of the Lottie format that our animations need.
import { SVGPathData } from 'svg-pathdata';

const round = value => Math.round(value * 100) / 100;

export const still = value => ({ a: 0, k: value });

const soft = { o: { x: [0.4], y: [0] }, i: { x: [0.3], y: [1] } };
const even = { o: { x: [0], y: [0] }, i: { x: [1], y: [1] } };

/** Key frames from pairs of a frame and its value. A movement starts and ends softly unless its pace is even. */
export function moving(pairs, isEven = false) {
  const pace = isEven ? even : soft;
  return { a: 1, k: pairs.map(([t, value], at) => ({ t, s: [value].flat(), ...(at < pairs.length - 1 && pace) })) };
}

const withoutTangents = corners => corners.map(() => [0, 0]);

export const polygon = v => ({ v, i: withoutTangents(v), o: withoutTangents(v), c: true });

/** One shape for each part of an SVG path. Lottie keeps the handles of a point relative to it. */
export function pathShapes(d) {
  const shapes = [];
  let shape;
  for (const command of new SVGPathData(d).toAbs().normalizeHVZ(false).normalizeST().qtToC().aToC().commands) {
    const point = [round(command.x), round(command.y)];
    if (command.type === SVGPathData.MOVE_TO) {
      shape = { v: [point], i: [[0, 0]], o: [[0, 0]], c: false };
      shapes.push(shape);
    } else if (command.type === SVGPathData.CLOSE_PATH) {
      shape.c = true;
    } else {
      const from = shape.v.at(-1);
      const isCurve = command.type === SVGPathData.CURVE_TO;
      shape.o[shape.o.length - 1] = isCurve ? [round(command.x1 - from[0]), round(command.y1 - from[1])] : [0, 0];
      shape.i.push(isCurve ? [round(command.x2 - point[0]), round(command.y2 - point[1])] : [0, 0]);
      shape.o.push([0, 0]);
      shape.v.push(point);
    }
  }
  return shapes.map(k => ({ ty: 'sh', ks: still(k) }));
}

/** From the text that the browser gives for a colour: "rgb(0, 115, 218)" or "rgba(0, 115, 218, 0.5)". */
function colour(text) {
  const [red, green, blue, alpha = 1] = text.match(/[\d.]+/g).map(Number);
  return { c: still([...[red, green, blue].map(part => round(part / 255)), 1]), o: still(alpha * 100) };
}

export const fill = text => ({ ty: 'fl', ...colour(text), r: 1 });

const caps = { butt: 1, round: 2, square: 3 };
const joins = { miter: 1, round: 2, bevel: 3 };

export const stroke = (text, { width, cap, join }) => ({
  ty: 'st',
  ...colour(text),
  w: still(width),
  lc: caps[cap],
  lj: joins[join],
});

/** What is not named stays as it is: `position`, `scale` in percent, `turn` in degrees, `opacity` in percent. */
export const transform = ({ anchor, position, scale, turn, opacity } = {}) => ({
  a: anchor ?? still([0, 0]),
  p: position ?? still([0, 0]),
  s: scale ?? still([100, 100]),
  r: turn ?? still(0),
  o: opacity ?? still(100),
});

export const group = (items, moves) => ({ ty: 'gr', it: [...items, { ty: 'tr', ...transform(moves) }] });

export const layer = (kind, name, length, rest) => ({
  ddd: 0,
  ty: { composition: 0, picture: 2, shapes: 4 }[kind],
  nm: name,
  sr: 1,
  ks: transform(),
  ao: 0,
  ip: 0,
  op: length,
  st: 0,
  bm: 0,
  ...rest,
});
