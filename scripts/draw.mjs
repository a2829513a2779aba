// Renders the drawings in assets/drawings to the pictures and animations that the app loads.
//   node scripts/draw.mjs              everything
//   node scripts/draw.mjs noInternet   only drawings with this text in their path
// It needs Chromium, pngquant and, for the animated picture, ImageMagick.
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, extname, join, sep } from 'node:path';
import { chromium } from 'playwright-core';

import { logoDrawing } from './drawing/logoDrawing.mjs';
import { sceneAnimation } from './drawing/sceneAnimation.mjs';
import { findChromium, root, stop } from './setup.mjs';

const drawings = join(root, 'assets', 'drawings');
const resources = join(root, 'src', 'resources');
// A web address rather than files, because a drawing may use a part of another one.
const address = 'http://drawings.test/';
const contentTypes = { '.svg': 'image/svg+xml', '.css': 'text/css' };

function write(file, content) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}

/**
 * Gives input to a program and returns its standard output as a Buffer, up to 100 MB. A program
 * that cannot start leaves an error and one that fails a status other than 0; both go to stop with
 * what is known.
 */
function pipe(command, args, input) {
  const { status, stdout, stderr, error } = spawnSync(command, args, { input, maxBuffer: 1e8 });
  if (error || status !== 0) stop(`${command} failed: ${error?.message ?? stderr}`);
  return stdout;
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
// The path after the host is read below assets/drawings, so a drawing can load a style sheet or
// another drawing by a relative address.
await page.route(`${address}**`, route => {
  const path = new URL(route.request().url()).pathname;
  route.fulfill({ contentType: contentTypes[extname(path)], body: readFileSync(join(drawings, path)) });
});

async function open(drawing) {
  await page.goto(address + drawing.split(sep).join('/'));
  // The viewport takes the size of the svg element, so that a screenshot holds the drawing and no
  // margin.
  const size = await page.evaluate(() => {
    const { width, height } = document.documentElement;
    return { width: width.baseVal.value, height: height.baseVal.value };
  });
  await page.setViewportSize(size);
}

/**
 * The screenshot keeps its transparent background, and pngquant reduces it to at most 64 colours,
 * reading from standard input.
 */
const picture = async () =>
  pipe('pngquant', ['--speed=1', '--strip', '64', '-'], await page.screenshot({ omitBackground: true }));

/** One frame for each element of the class "frame". */
async function animatedPicture() {
  const folder = mkdtempSync(join(tmpdir(), 'frames-'));
  const frames = [];
  const count = await page.locator('.frame').count();
  for (let shown = 0; shown < count; shown++) {
    // The callback runs in the browser and cannot see shown, which therefore goes along as an
    // argument and arrives as index.
    await page.locator('.frame').evaluateAll((elements, index) => {
      elements.forEach((element, at) => {
        element.style.visibility = at === index ? 'visible' : 'hidden';
      });
    }, shown);
    frames.push(join(folder, `${shown}.png`));
    await page.screenshot({ omitBackground: true, path: frames[shown] });
  }
  // Debian calls the program convert-im6, which no other program answers to.
  const gif = pipe('convert-im6', [
    '+dither',
    '-delay',
    '12',
    '-loop',
    '0',
    ...frames,
    '+remap',
    '-layers',
    'optimize',
    'gif:-',
  ]);
  // The frames can go only now, since convert-im6 reads them from this folder.
  rmSync(folder, { recursive: true });
  return gif;
}

/**
 * The keys are the first folders below assets/drawings, so a drawing in a new folder needs an
 * entry here.
 */
const makers = {
  app: async name => write(join(root, 'assets', `${name}.png`), await picture()),
  gif: async name => write(join(resources, 'gif', `${name}.gif`), await animatedPicture()),
  icons: async name => write(join(resources, 'icons', `${name}.png`), await picture()),
  images: async name => write(join(resources, 'images', `${name}.png`), await picture()),
  logo: async name => {
    // This picture comes first because logoDrawing resizes the page and hides half of the logo.
    write(join(resources, 'logo', `${name}.png`), await picture());
    const logo = await logoDrawing(page, picture);
    write(join(resources, 'animations', 'logos', `${logo.name}.json`), JSON.stringify(logo));
  },
  onboarding: async name => {
    // One open page serves the three markets in turn: each call replaces the class on the svg,
    // which selects the market's look.
    for (const market of ['Mexico', 'Argentina', 'Chile']) {
      const file = join(resources, 'animations', 'onboarding', `${market}-${name}.json`);
      write(file, JSON.stringify(await sceneAnimation(page, market)));
    }
  },
};

const wanted = process.argv[2] ?? '';
for (const drawing of readdirSync(drawings, { recursive: true }).sort()) {
  const [kind, ...path] = drawing.split(sep);
  // Folders and style sheets drop out by their extension. A name that starts with an underscore
  // gets no picture of its own, but other drawings can still load it.
  if (extname(drawing) !== '.svg' || basename(drawing).startsWith('_') || !drawing.includes(wanted)) continue;
  await open(drawing);
  // For example, images/basket/empty.svg calls images with basket/empty, which writes
  // src/resources/images/basket/empty.png.
  await makers[kind](path.join(sep).replace(/\.svg$/, ''));
}
await browser.close();
