import type { VistrelTask } from '@/features/photoTasks/types';

import { needsOnboarding, statusHandling } from './card';
import { getMissingProductsData, handleNotificationData } from './result';
import { ensureThreePositions, imagesToSubmit, isPhotoApproved } from './slots';

/**
 * Both dates are far from the present, so expiry does not depend on the day the tests run.
 */
const [past, future] = ['2001-01-01T00:00:00Z', '2999-01-01T00:00:00Z'];
/**
 * The day must be a single digit, because the date is built with a zero in front of it.
 */
const photo = (day: number) => ({ imageId: day, imageUrl: `${day}.jpg`, imageCreatedAt: `2024-05-0${day}T10:00:00Z` });

// Each row holds the status, the last date, then the button, step class, step index and step
// level, and finally whether onboarding is needed.
test.each([
  ['Pending', future, ['start_here', '', 0, -1], true],
  ['Pending', undefined, ['start_here', '', 0, -1], true],
  ['PENDING', future, ['start_here', '', 0, -1], false],
  ['Pending', past, ['check_result', 'error', undefined, -1], false],
  ['Initiated', future, ['take_photo', '', 0, -1], false],
  ['in progress', future, ['submit_photo', '', 1, 0], false],
  ['InProgress', past, ['check_result', 'error', 1, 1], false],
  ['Submitted', past, ['check_details', '', 2, 1], false],
  ['Rejected', future, ['check_result', 'error', 2, 2], false],
  ['Approved', past, ['check_result', 'completed', 2, 2], false],
  [undefined, future, ['check_details', '', 2, 2], false],
])('the card of a task that is %s until %s', (status, taskLastDatePhotoSubmission, state, isNew) => {
  const task = { executionId: 1, status, taskLastDatePhotoSubmission };
  const { buttonText, stepClass, stepIndex, stepLevel } = statusHandling(task);
  expect([buttonText, stepClass, stepIndex, stepLevel]).toEqual(state);
  expect(needsOnboarding(task)).toBe(isNew);
});

describe('the result message', () => {
  const cooler = { taskType: 'Cooler Purity', threshold: '80%' };
  const snacks = { threshold: 5 };
  const issues = (...names: string[]) => names.map(imageQualityIssue => ({ imageId: 1, imageQualityIssue }));
  // All four placeholders follow the name, so a result shows which pair was filled: a cooler task
  // fills the percentages and a snack task the quantities.
  const text = (name: string) => `${name} $[percent]/$[minimumPercent] $[quantity]/$[minimumQuantity]`;
  // Only the description is compared, and 'none' stands for no message at all.
  const describeResult = (task: Partial<VistrelTask>, slots: Parameters<typeof handleNotificationData>[1]) =>
    handleNotificationData({ executionId: 1, ...task }, slots, text)?.description ?? 'none';

  // The expected words are fragments. The space after 'well_done ' matters, since it rules out the
  // longer names that end in cooler or snacks. The value 45.5 with '80%' shows that the threshold
  // keeps its percent sign in the text.
  test.each<[string, Partial<VistrelTask>, string]>([
    ['Approved', { ...cooler, coolerPurity: 80, missingProducts: [{ productId: 1 }] }, 'well_done_cooler 80/'],
    ['Approved', { ...cooler, coolerPurity: 70 }, 'well_done '],
    ['Approved', { ...snacks, productVariety: 9, missingProducts: [{ productId: 1 }] }, 'missing_products'],
    ['Approved', { ...snacks, productVariety: 9 }, 'well_done_snacks $[percent]/$[minimumPercent] 9/'],
    ['InProgress', { imageErrorResponses: issues('blurry') }, 'didnt_submit'],
    ['Rejected', { imageErrorResponses: issues('overexposed', ' BLURRY ') }, 'blurry'],
    ['Rejected', { imageErrorResponses: issues('Overexposed') }, 'unrelated'],
    ['Rejected', { ...cooler, coolerPurity: 0 }, 'photos_with_errors'],
    ['Rejected', { ...cooler, coolerPurity: 45.5 }, 'description_cooler 45.5/80%'],
    ['Rejected', { ...snacks, productVariety: 3 }, ' 3/5'],
    ['Rejected', { ...snacks, productVariety: 5 }, 'none'],
  ])('%s with %j', (status, task, words) => {
    // One photo is present, so 'didnt_submit' can come only from the status.
    expect(describeResult({ status, ...task }, [photo(1)])).toContain(words);
  });

  test('only a list that was received can say that nothing was sent', () => {
    const task = { status: 'Rejected', ...snacks, productVariety: 3 };
    // Three empty slots count as a received list without photos, and that outranks the low value.
    expect(describeResult(task, ensureThreePositions([]))).toContain('didnt_submit');
    // Without a list the check for photos is skipped, and 3 against 5 decides.
    expect(describeResult(task, undefined)).toContain('description_snacks');
  });
});

test('the three oldest photos fill the slots, are marked, and are sent without their pictures', () => {
  // Given in the order 4, 2, 1, 3, the photos end up as 1, 2, 3, and the newest is left out.
  const slots = ensureThreePositions([4, 2, 1, 3].map(day => ({ ...photo(day), imageBase64: 'AA' })));
  const task = { executionId: 1, imageErrorResponses: [{ imageId: 2 }] };
  // An error entry marks its photo even when it names no quality issue.
  expect(slots.map(slot => isPhotoApproved(slot, task))).toEqual([true, false, true]);
  expect(imagesToSubmit(slots)).toEqual([1, 2, 3].map(photo));
  expect(imagesToSubmit(ensureThreePositions([photo(1)]))).toEqual([photo(1)]);
});

test("missing products are found by their padded ids, once and in the catalogue's order", () => {
  // The unpadded '123' must not match, although the same number is among the missing ids.
  const catalogue = ['000000000000000007', '123', '000000000000000123'].map(externalId => ({ externalId }));
  const missing = [123, '7', 123, 9].map(productId => ({ productId }));
  expect(getMissingProductsData(missing, catalogue)).toEqual([catalogue[0], catalogue[2]]);
});
