/*
 * Checks that each market finds its logo, spinner and splash, that an unknown country falls back,
 * and that reading an animation twice gives one object.
 */
import { CountryIdentifier, type Market, markets } from '@/config/markets';

import { images, marketImage } from './images';

/**
 * Several markets share a drawing, as both Mexican ones do. The Record type demands an entry here
 * for each new market.
 */
const apps: Record<Market, string> = {
  Colombia: 'Quelmar',
  Brazil: 'Ostravel',
  Spain: 'Brivanta',
  Turkey: 'Morvelik',
  Russia: 'Sentrova',
  Portugal: 'Calvioro',
  NewZealand: 'Trisnova',
  DominicanRepublic: 'Quelmar',
  Romania: 'Halvestra',
  Mexico: 'Ferolanta',
  MexicoWholesaler: 'Ferolanta',
  Thailand: 'Pradelune',
  Poland: 'Tarnix',
  Chile: 'Quelmar',
  Argentina: 'Quelmar',
};

test.each(markets)('%s has its logo, spinner and splash', market => {
  const country = CountryIdentifier[market];

  expect(marketImage('AppIcon_', country)).toBe(images[`AppIcon_${country}`]);
  expect(images[`AppIcon_${country}`]).toBeTruthy();
  // The name joins drawing and kind, so an entry that points to another country's drawing, or to a
  // splash instead of a spinner, fails here.
  expect(images[`AppIconGif_${country}`]).toMatchObject({ nm: `${apps[market]}-spinner`, op: 60 });
  expect(images[`SplashIcon_${country}`]).toMatchObject({ nm: `${apps[market]}-splash`, op: 70 });
});

test('an unknown country has the pictures of Colombia', () => {
  expect(marketImage('SplashIcon_', 'Atlantis')).toBe(images.SplashIcon_Columbia);
});

test('an animation stays the same object, so that a player does not start again', () => {
  expect(images.AppIconGif_Poland).toBe(images.AppIconGif_Poland);
});
