import { group, layer, moving, pathShapes, polygon, still, stroke, transform } from './lottie.mjs';

const SIZE = 600;
const LENGTH = 65;

/**
 * How a logo draws itself: two pens write its mark, then the finished mark and the name appear over their lines.
 * The splash and the spinner play it. `page` shows the logo's drawing, `picture` photographs the page. In the drawing
 * data-size gives the pixels of each half's picture; the names are outlines of the font Fredoka SemiBold.
 */
export async function logoDrawing(page, picture) {
  const logo = await page.evaluate(() => {
    const [mark, name] = ['mark', 'name'].map(id => document.getElementById(id));
    const size = element => element.dataset.size.split(' ').map(Number);
    return {
      name: document.querySelector('title').textContent,
      lines: [...mark.querySelectorAll('path')].map(line => ({
        d: line.getAttribute('d'),
        colour: getComputedStyle(line).stroke,
      })),
      sizes: { mark: size(mark), name: size(name) },
    };
  });

  /** A picture of one half of the logo, where it stands in the square. */
  async function half(id) {
    const [width, height = width] = logo.sizes[id];
    await page.setViewportSize({ width, height });
    await page.evaluate(
      ([shown, width, height, square]) => {
        const svg = document.documentElement;
        svg.setAttribute('width', width);
        svg.setAttribute('height', height);
        svg.setAttribute('viewBox', `0 0 ${square} ${(square * height) / width}`);
        const [mark, name] = ['mark', 'name'].map(part => document.getElementById(part));
        mark.style.display = shown === 'mark' ? '' : 'none';
        name.style.display = shown === 'name' ? '' : 'none';
        mark.setAttribute('transform', 'translate(165 85) scale(2.7)');
        const box = name.getBBox(); // empty while the name is hidden
        name.setAttribute('transform', `translate(${square / 2 - 1.55 * (box.x + box.width / 2)} 478) scale(1.55)`);
      },
      [id, width, height, SIZE],
    );
    return { w: width, h: height, u: '', p: `data:image/png;base64,${(await picture()).toString('base64')}`, e: 1 };
  }

  const images = [await half('mark'), await half('name')];

  const pens = logo.lines.map(({ d, colour }, at) =>
    group([
      ...pathShapes(d),
      {
        ty: 'tm',
        s: still(0),
        e: moving([
          [at * 10, 0],
          [at * 10 + 24, 100],
        ]),
        o: still(0),
        m: 1,
      },
      stroke(colour, { width: 15, cap: 'round', join: 'round' }),
    ]),
  );
  const placed = transform({ position: still([165, 85]), scale: still([270, 270]) });

  const rectangle = (width, height, top = 0) =>
    polygon([
      [0, top],
      [width, top],
      [width, height],
      [0, height],
    ]);
  const appearing = (image, name, start, end, from) => {
    const { w, h } = images[image];
    return layer('picture', name, LENGTH, {
      refId: `image_${image}`,
      ks: transform({
        scale: still([(SIZE / w) * 100, (SIZE / w) * 100]),
        opacity: moving([
          [start, 0],
          [end - 6, 100],
        ]),
      }),
      hasMask: true,
      masksProperties: [
        {
          inv: false,
          mode: 'a',
          pt: moving([
            [start, from(w, h)],
            [end, rectangle(w, h)],
          ]),
          o: still(100),
          x: still(0),
        },
      ],
    });
  };
  const layers = [
    appearing(1, 'name', 16, 42, (_, height) => rectangle(1, height)),
    appearing(0, 'mark', 26, 40, (width, height) => rectangle(width, height, height - 1)),
    layer('shapes', 'pens', LENGTH, { ks: placed, shapes: pens.reverse() }),
  ];
  return {
    name: logo.name,
    assets: [
      ...images.map((image, at) => ({ id: `image_${at}`, ...image })),
      { id: 'comp_0', layers: layers.map((each, at) => ({ ind: at + 1, ...each })) },
    ],
  };
}
