// The sides are swapped, 800 by 400, so 10 percent has to give 40 and 80. The spy comes before
// `require`, because the window is measured on loading.
test('a start on its side gives the sizes of an upright phone', () => {
  const { Dimensions }: typeof import('react-native') = require('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 800, height: 400, scale: 2, fontScale: 1 });
  const { share, shareOfHeight }: typeof import('./sizes') = require('./sizes');
  expect([share(10), shareOfHeight(10)]).toEqual([40, 80]);
});
