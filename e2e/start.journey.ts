import { openApp } from './openApp';

test.each(['Poland', 'Mexico'] as const)('the app opens as %s', async market => {
  const { page, site } = await openApp({ market });
  await page.getByText(market, { exact: true }).waitFor();
  await page.getByText('The back ends answer.').waitFor();
  expect(site.requests('GET', 'main/featuresList')).toHaveLength(1);
});
