import { landingPage } from './landmarks';
import { openApp } from './openApp';

test('the first screen opens on a slow phone too, and says how soon', async () => {
  const { page } = await openApp({
    market: 'Poland',
    before: async ({ page: fresh }) => {
      const browser = await fresh.context().newCDPSession(fresh);
      await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    },
  });
  // No limit for the figure itself: it depends on what else the machine does.
  await landingPage(page).waitFor({ timeout: 50_000 });
  const milliseconds = await page.evaluate(() => performance.now());
  process.stdout.write(`The first screen took ${(milliseconds / 1000).toFixed(1)} s.\n`);
});
