/*
 * Pins down which backgrounds count as transparent and which style wins when two names fit.
 */
import { getAnnouncementsBannerColors, getPromotionBannerColors } from './bannerColours';

test.each([
  [' transparent ', true],
  ['#ffffff', true],
  ['#FFFFFF', false],
  [undefined, true],
])('a promotion banner on %p is transparent: %p', (background, isTransparent) => {
  // Without the style the colour comes out as '', which counts as transparent. Spaces are trimmed
  // for that check only, so ' transparent ' is returned unchanged.
  const styles = background === undefined ? [] : [{ key: 'background-color', value: background }];
  expect(getPromotionBannerColors(styles)).toMatchObject({ backgroundColor: background ?? '', isTransparent });
});

test('an announcement takes the first of two names in the list', () => {
  // The list order decides, not the order in which the names are asked for.
  const styles = [
    { key: 'background-color', value: 'red' },
    { key: 'background', value: 'blue' },
    { key: 'title_color', value: 'white' },
  ];
  expect(getAnnouncementsBannerColors(styles)).toEqual({ backgroundColor: 'red', textColor: 'white' });
});
