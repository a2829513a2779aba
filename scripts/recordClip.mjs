// Records the sandbox's one video from its drawings: node scripts/recordClip.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';

const seconds = 10;
/**
 * The drawings travel inside their addresses, so the blank page needs no access to files.
 */
const scenes = ['video-new-drinks', 'video-shelf-tips', 'video-registration'].map(
  name => `data:image/svg+xml;base64,${readFileSync(`sandbox/pictures/${name}.svg`, 'base64')}`,
);

/** Runs in the browser: one drawing after the other, under a line that grows with the time. */
async function record({ scenes, seconds }) {
  const pictures = scenes.map(src => Object.assign(new Image(), { src }));
  // Drawing has to wait until each picture is decoded.
  await Promise.all(pictures.map(picture => picture.decode()));
  const [width, height] = [480, 270];
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  const start = performance.now();
  const drawing = setInterval(() => {
    // Staying below 1 keeps the index in range: with three pictures, 5 of 10 seconds give 0.5 and
    // picture 1, while a full 1 would ask for picture 3, which does not exist.
    const done = Math.min((performance.now() - start) / (seconds * 1000), 0.999);
    pen.drawImage(pictures[Math.floor(done * pictures.length)], 0, 0, width, height);
    pen.fillStyle = '#ffe14a';
    pen.fillRect(0, 0, width * done, 6);
  }, 100);

  const recorder = new MediaRecorder(canvas.captureStream(10), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 150_000,
  });
  // As start gets no interval, the data comes in one piece after stop. The listener is there
  // before recording begins.
  const recorded = new Promise(resolve => recorder.addEventListener('dataavailable', ({ data }) => resolve(data)));
  recorder.start();
  setTimeout(() => recorder.stop(), seconds * 1000);
  const clip = await recorded;
  clearInterval(drawing);
  // The result of evaluate has to be serialised, so the bytes leave the browser as an array of
  // numbers, which Buffer.from turns back into bytes.
  return [...new Uint8Array(await clip.arrayBuffer())];
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
writeFileSync('sandbox/backends/media/clip.mp4', Buffer.from(await page.evaluate(record, { scenes, seconds })));
await browser.close();
