/*
 * Checks that a picture is found by its id across several contents.
 */
import { getAnnouncementsBannerImage } from './contentImages';

test('the picture of an announcement', () => {
  const loyaltyData = [{}, { images: [{ id: 'a', image: 'a.png' }] }, { images: [{ id: 'b', image: 'b.png' }] }];
  expect(getAnnouncementsBannerImage({ loyaltyData, contentID: 'b' })).toBe('b.png');
  expect(getAnnouncementsBannerImage({ loyaltyData })).toBeUndefined();
  // No content has pictures, so the answer is null, not undefined.
  expect(getAnnouncementsBannerImage({ loyaltyData: [{}], contentID: 'b' })).toBeNull();
});
