import { getPointTextForPoland } from './pointsTexts';

const Points_Keys = '["pkt","punkt","punkty","punktów"]';

test.each([
  [1, 'Masz 1 punktów', 'Masz 1 punkt'],
  [3, 'Masz 3 punktów', 'Masz 3 punkty'],
  [7, '7 pkt', '7 punktów'],
  ['22', '22 punkty', '22 punktów'],
  [0, '0 punktów', '0 punkt'],
  ['0', '0 punkt', '0 punktów'],
  [undefined, '', 'punkt'],
  [5, 'Brak', 'Brak'],
])('%p in %p: %p', (count, text, expected) => {
  expect(getPointTextForPoland(count, { Points_Keys }, text)).toBe(expected);
});

test.each([undefined, '', 'punkt, punkty', '["pkt","punkt"]', '["p","p","p",""]', '{}'])(
  'forms that name no word for the number leave the text alone: %p',
  forms => {
    expect(getPointTextForPoland(5, { Points_Keys: forms }, '5 punkt')).toBe('5 punkt');
  },
);

test('forms are words, not patterns', () => {
  expect(getPointTextForPoland(5, { Points_Keys: '["pt(","pt.","pt?","pt$&"]' }, '5 pt. (ptak)')).toBe('5 pt$& (ptak)');
});
