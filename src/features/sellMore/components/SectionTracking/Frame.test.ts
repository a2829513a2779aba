/*
 * Pins the format of part ids: of the two kinds tested, only MustHaves puts the target type in,
 * and the other leaves its place empty, hence the double underscore.
 */
import { SellMoreType } from '@/config/constants/activities';

import { partId } from './Frame';

test.each([
  [SellMoreType.MustHaves, 'musthaves_card_title_Drinks_2'],
  [SellMoreType.FirstPositionChallenge, 'firstpositionchallenge_card_title__2'],
])('the id of a part of a %s card whose record names a type is %s', (sellMoreType, id) => {
  const data = { targetImage: '', mustHaveTargetType: 'Drinks' };
  expect(partId({ sellMoreType, data, index: 2, handleFirstPositionModal: jest.fn() }, 'card_title')).toBe(id);
});
