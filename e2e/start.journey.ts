import { openApp } from './openApp';

test.each(['Poland', 'Mexico'] as const)('the app opens as %s', async market => {
  const { page, site } = await openApp({ market });
  await page.getByTestId('vw_not_built_LandingPage').waitFor();
  expect(site.requests('GET', 'main*/featuresList')).toHaveLength(1);
  expect(page.url()).not.toContain('LandingPage');
});
