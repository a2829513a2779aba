/*
 * Makes a Lottie animation from an SVG scene that is open in a browser page. First readScene,
 * inside the page, reduces the drawing to nested plain data: geometry, computed colours, placement
 * and data attributes. Then shapeOf walks that tree in Node and turns each part into a Lottie
 * group. Lists of parts are reversed on the way, because SVG paints its last element on top and
 * Lottie its first.
 */
import { fill, group, layer, moving, pathShapes, still, stroke } from './lottie.mjs';

// As long as an onboarding slide stays, at 30 frames per second.
const LENGTH = 150;

/**
 * Turns the open drawing into an animation of one market's slide. The drawing says how a group moves, in pairs of a
 * frame and a value: data-move="0:0,0 75:0,-10 150:0,0" (pixels), data-grow (percent), data-turn (degrees),
 * data-fade (percent). data-pivot="x,y" is the point it grows and turns round, the middle when there is none, and
 * data-pace="even" keeps one speed.
 */
export async function sceneAnimation(page, market) {
  // Playwright sends the function's source to the page, so readScene can use nothing else from
  // this module and must return plain data.
  const scene = await page.evaluate(readScene, market);
  return {
    v: '4.8.0',
    fr: 30,
    ip: 0,
    op: LENGTH,
    w: scene.width,
    h: scene.height,
    nm: `${scene.name} ${market}`,
    ddd: 0,
    assets: [],
    layers: [{ ind: 1, ...layer('shapes', scene.name, LENGTH, { shapes: scene.parts.map(shapeOf).reverse() }) }],
    markers: [],
  };
}

/** Runs in the browser, which knows the colours that apply and the middle of a group. */
async function readScene(market) {
  const svg = document.documentElement;
  svg.setAttribute('class', market);
  // The content of a use element is not among its children, so read would miss it. A copy takes
  // its place, in a group that keeps the other attributes, such as transform.
  for (const use of document.querySelectorAll('use')) {
    const [file, id] = use.getAttribute('href').split('#');
    const other = new DOMParser().parseFromString(await (await fetch(file)).text(), 'image/svg+xml');
    const copy = document.importNode(other.getElementById(id), true);
    const place = document.createElementNS(svg.namespaceURI, 'g');
    for (const { name, value } of use.attributes) if (name !== 'href') place.setAttribute(name, value);
    place.append(copy);
    use.replaceWith(place);
  }

  const numbers = (element, names) => names.map(name => element[name].baseVal.value);
  const geometry = {
    path: element => ({ d: element.getAttribute('d') }),
    rect: element => ({ box: numbers(element, ['x', 'y', 'width', 'height', 'rx']) }),
    circle: element => ({ oval: numbers(element, ['cx', 'cy', 'r', 'r']) }),
    ellipse: element => ({ oval: numbers(element, ['cx', 'cy', 'rx', 'ry']) }),
  };

  function read(element) {
    const style = getComputedStyle(element);
    // Whatever the market's styles hide becomes an empty list, which flatMap drops.
    if (style.display === 'none') return [];
    // Without a transform, consolidate gives null and place stays undefined. Only a, b, e and f
    // are kept, which describe shifting, turning and even scaling.
    const matrix = element.transform.baseVal.consolidate()?.matrix;
    const part = {
      place: matrix && [matrix.a, matrix.b, matrix.e, matrix.f],
      opacity: Number(style.opacity),
      moves: { ...element.dataset },
    };
    if (element.tagName === 'g') {
      // The box is in the group's own coordinates, before its transform, as the pivot is.
      const box = element.getBBox();
      return [
        {
          ...part,
          middle: [box.x + box.width / 2, box.y + box.height / 2],
          parts: [...element.children].flatMap(read),
        },
      ];
    }
    const line = { width: Number.parseFloat(style.strokeWidth), cap: style.strokeLinecap, join: style.strokeLinejoin };
    return [{ ...part, ...geometry[element.tagName](element), fill: style.fill, stroke: style.stroke, line }];
  }

  const { width, height } = svg.viewBox.baseVal;
  const drawn = [...svg.children].filter(element => element instanceof SVGGraphicsElement);
  return { width, height, name: document.querySelector('title').textContent, parts: drawn.flatMap(read) };
}

const outline = ({ d, box, oval }) => {
  if (d) return pathShapes(d);
  // Lottie wants whole widths and heights, so the radii are doubled.
  if (oval) return [{ ty: 'el', p: still(oval.slice(0, 2)), s: still([oval[2] * 2, oval[3] * 2]) }];
  const [x, y, width, height, radius] = box;
  // Lottie places a rectangle by its middle: x 10, y 20, width 100 and height 40 give the position
  // 60, 40.
  return [{ ty: 'rc', p: still([x + width / 2, y + height / 2]), s: still([width, height]), r: still(radius) }];
};

/**
 * "0:0,0 75:0,-10" becomes [[0, [0, 0]], [75, [0, -10]]].
 */
const keyFrames = text =>
  text.split(' ').map(pair => {
    const [frame, value] = pair.split(':');
    return [Number(frame), value.split(',').map(Number)];
  });

function shapeOf(part) {
  const isDrawn = colour => colour && colour !== 'none';
  // The stroke stands before the fill so that it is painted over it, as in SVG.
  const items = part.parts
    ? part.parts.map(shapeOf).reverse()
    : [
        ...outline(part),
        ...(isDrawn(part.stroke) ? [stroke(part.stroke, part.line)] : []),
        ...(isDrawn(part.fill) ? [fill(part.fill)] : []),
      ];

  const { move, grow, turn, fade, pivot, pace } = part.moves;
  // A missing attribute gives undefined, so that the still value applies instead.
  const frames = (text, change = value => value) =>
    text &&
    moving(
      keyFrames(text).map(([frame, value]) => [frame, change(value)]),
      pace === 'even',
    );
  const anchor = pivot ? pivot.split(',').map(Number) : (part.middle ?? [0, 0]);
  // Anchor and position are equal at rest, so nothing shifts. With the anchor at 50, 50, a move of
  // 0, -10 gives the position 50, 40.
  const moved =
    move || grow || turn || fade
      ? group(items, {
          anchor: still(anchor),
          position: frames(move, ([x, y]) => [anchor[0] + x, anchor[1] + y]) ?? still(anchor),
          scale: frames(grow, ([x, y = x]) => [x, y]),
          turn: frames(turn),
          opacity: frames(fade),
        })
      : undefined;
  if (!part.place && part.opacity === 1) return moved ?? group(items);

  // A matrix with a = 0 and b = 2 gives a scale of 200 percent and a turn of 90 degrees.
  const [a, b, x, y] = part.place ?? [1, 0, 0, 0];
  const size = Math.hypot(a, b) * 100;
  // The movement lies inside the placement, so its pixels are scaled and turned along with the
  // part.
  return group(moved ? [moved] : items, {
    position: still([x, y]),
    scale: still([size, size]),
    turn: still((Math.atan2(b, a) * 180) / Math.PI),
    opacity: still(part.opacity * 100),
  });
}
