/*
 * Checks the texts of racks, coolers, money targets and cooler shelves in a market that shows
 * quantities and in one that does not. The wording comes from namedWording, so an expected text
 * reads as the name of its key followed by the values filled in. Small builders make the targets,
 * and most tables pass a fixed date to keep the shelves' end predictable. A row therefore shows
 * which key was chosen and which number reached it.
 */
import type { DisplayTarget } from '@/features/activities/types';
import { namedWording } from '@/features/sellMore/namedWording';
import { racksTypes } from '@/features/sellMore/targetKinds';
import { entryOf } from '@/state/global/contentEntries';

import { displayFooter, displayLabels, efficiencyOf } from './cardTexts';
import { displayDetail } from './detailTexts';
import { categoryCard, categoryDetail, getButtonTitle } from './pictures';
import { shelfDescription, shelfDetail } from './shelf';
import { getTargetThumbnailTexts } from './thumbnailTexts';

/**
 * The two markets differ in countsNoDisplays alone, so a difference between their rows comes from
 * that switch.
 */
const markets = { Poland: namedWording(), Spain: namedWording({ countsNoDisplays: true }) };
/**
 * Months count from 0, so this is noon on 10 March 2030 in local time, the same day as "today"
 * below.
 */
const now = new Date(2030, 2, 10, 12);

/**
 * Own fields are spread last and win. The percentage is worked out before that, from a target of
 * 3, so a row that changes targetAmount keeps the old percentage unless it sets one itself.
 */
const target = (type: keyof typeof racksTypes, actualAmount: number, own: DisplayTarget = {}): DisplayTarget => ({
  mustHaveTargetType: racksTypes[type],
  targetName: { en: 'Own' },
  actualAmount,
  targetAmount: 3,
  actualTargetAmountPercentage: (actualAmount / 3) * 100,
  pointsToEarn: 90,
  estimatedPointsToAllocate: 30,
  ...own,
});
const racks = (actual: number, own?: DisplayTarget) => target('snacksRacksWithMinThreshold', actual, own);
/**
 * Despite the "cooler" in its name, this type is worded as a money target, with amounts of money
 * and the target's own name as title.
 */
const money = (actual: number) => target('coolerEfficiencyWithoutAvaiability', actual);
/**
 * The average doubles as the actual amount. With the minimum of 2 and the target of 3, averages of
 * 1, 2, 3 and 4 fall below the minimum, between the two, on the target and above it.
 */
const shelf = (average: number, end: string, own?: DisplayTarget) =>
  target('coolerShelfParticipation', average, { average, minThreshold: 2, targetActiveEndDate: end, ...own });
const [today, tomorrow] = ['2030-03-10', '2030-03-11'];

const noRacks = 'NoSnackRacksAvailable|ContactSalesRepForSnackRacks';
const completed = 'TargetCompleted|CongratsForPerfectStore';

// The first row holds 0 of 0 racks: the lines say that there are none, although the footer already
// counts the target as reached. The row with the lower-case type belongs to no kind, so its lines
// and title stay empty while the footer still has a text.
test.each<[keyof typeof markets, DisplayTarget, string, string]>([
  ['Poland', racks(0, { targetAmount: 0 }), `${noRacks}|ActualOutOfTargetDisplays 0 0`, 'earnedPoints 90'],
  [
    'Poland',
    racks(1),
    'TargetInProgress|ActualSnackRacksAvailable 1|ActualOutOfTargetDisplays 1 3',
    'activityEarnUpto 90',
  ],
  ['Spain', racks(1), `${noRacks}|NoSnackRacksDisplay`, 'activityEarn 90'],
  ['Poland', racks(3, { totalPointAvailable: 80 }), `${completed}|ActualOutOfTargetDisplays 3 3`, 'earnedPoints 80'],
  ['Spain', target('beverageRacksWithMinThreshold', 3), `${completed}|CongratsForBeverageRacks`, 'earnedPoints 90'],
  [
    'Spain',
    target('beverageCoolersEfficiencyWithMinThreshold', 0),
    'NoCoolerAvailable|ContactSalesRepForCoolers|NoCoolersDisplay',
    'activityEarn 90',
  ],
  ['Poland', racks(1, { mustHaveTargetType: 'cooler shelf participation' }), '||', 'activityEarnUpto 90'],
  ['Poland', money(0), '|ContactSalesRepToOrder|Own', 'activityEarnUpto 90'],
  ['Spain', money(1), '|TargetInProgress|Own', 'activityEarn 90'],
  ['Poland', money(3), `${completed}|Own`, 'earnedPoints 90'],
  ['Spain', shelf(3, tomorrow), '|TargetInProgress|Own', 'activityEarnUptoPoints 90'],
  ['Spain', shelf(1, today), 'tryAgain|Cooler_Shelf_Make_Sure_You_Reach|Own', 'tryAgain'],
  [
    'Spain',
    shelf(2, today),
    'Challenge_Ended|Cooler_Shelf_Keep_Up_Perfect_Store|Own',
    'Cooler_Shelf_Earned_Point_message 30',
  ],
  ['Poland', shelf(3, today), 'Cooler_Shelf_Target_Hit 100|CongratsForPerfectStore|Own', 'activityEarnUpto 90'],
  ['Poland', shelf(4, today), '||Own', 'activityEarnUpto 90'],
])('card %#, in %s', (market, record, lines, footer) => {
  const { header, subHeader, title } = getTargetThumbnailTexts(record, markets[market], now);
  // Header, subheader and title are joined by bars, so "||Own" means two empty lines above a card
  // that has a name.
  expect([`${header}|${subHeader}|${title}`, displayFooter(record, markets[market], now)]).toEqual([lines, footer]);
});

// The first row has not started and shows the bare percentage. The shelf with a targetAmount of 1
// takes the singular template, and the one that ends today at exactly 100 percent gets the
// congratulation.
test.each<[DisplayTarget, string, string]>([
  [racks(0, { targetGoalStatus: 'not_started' }), '0%', 'HundredPercent'],
  [racks(1), '33% (30 points)', 'HundredPercent'],
  [racks(4, { actualTargetAmountPercentage: 149.5 }), '150% ', 'congratsThumbnail'],
  [money(1), '$1 TargetCompleted', '$2 TargetProgress_remaining'],
  [money(3), '$3 TargetCompleted', 'congratsThumbnail'],
  [shelf(0, tomorrow), 'Cooler_Shelf_Average0', 'cooler_shelves 3'],
  [shelf(3, tomorrow, { targetAmount: 1 }), 'Cooler_Shelf_Average3', 'cooler_shelf 1'],
  [shelf(3, today), 'Cooler_Shelf_Average3', 'congratsThumbnail'],
])('labels %#', (record, ...expected) => {
  const { left, right } = displayLabels(record, markets.Poland, now);
  // The pieces are joined without a separator, so the expected texts also pin the blanks that the
  // labels bring along, such as the one after "150%".
  expect([left, right].map(label => label.map(({ text }) => text).join(''))).toEqual(expected);
});

test('a text that brings its own blank stands one blank behind the money', () => {
  const { texts } = markets.Poland;
  // The replaced text starts with a blank of its own. Without the trim in the money labels, the
  // result would have two.
  const wording = { ...markets.Poland, texts: { ...texts, TargetCompleted: ' bought' } };
  expect(
    displayLabels(money(1), wording, now)
      .left.map(({ text }) => text)
      .join(''),
  ).toBe('$1 bought');
});

// An actualEfficiency left out counts as nothing lacking and gives the success text. A target of 0
// asks for no efficiency, and the last type is not an efficiency type in spite of its name.
test.each<[keyof typeof racksTypes, DisplayTarget, string | undefined]>([
  ['beverageCoolersEfficiencyWithMinThreshold', { targetEfficiency: 80 }, 'Cooler_Efficiency_Success'],
  [
    'beverageCoolersEfficiencyWithoutMinThreshold',
    { targetEfficiency: 80, actualEfficiency: 15 },
    'Cooler_Not_Efficient_Yet 15',
  ],
  ['beverageCoolersEfficiencyWithMinThreshold', { targetEfficiency: 0 }, undefined],
  ['coolerEfficiencyWithoutAvaiability', { targetEfficiency: 80 }, undefined],
])('the efficiency of %s with %j', (type, figures, text) => {
  expect(efficiencyOf(target(type, 1, figures), markets.Poland)?.text).toBe(text);
});

test("a challenge's screen names quantities, except in Spain, and asks for nothing once it is reached", () => {
  // With 2 of 3 racks, one is missing. The 1 ends the subtitle, and the estimate is shown because
  // the target has started and is not reached.
  expect(displayDetail(racks(2), markets.Poland)).toMatchObject({
    primaryText: 'RacksAndCoolersPrimaryText 2 3 Snack_Rack_Header',
    estimate: '(30 HomeView_points)',
    prize: { badge: 'earnUpTo', points: '90 HomeView_points' },
    subtitle: 'RacksAndCoolerDetailSubTitleWithMinimum Snack_Rack_Body 1',
    quantityAvailable: 'RacksAndCooler_Quantity',
  });
  // The market without quantities gets the other subtitle, which names the coolers but no number.
  expect(displayDetail(target('beverageCoolersWithMinThreshold', 2), markets.Spain)).toMatchObject({
    prize: { badge: 'earn_label' },
    subtitle: 'RacksAndCoolerDetailSubTitle Coolers_Body',
    quantityAvailable: undefined,
    button: 'CoolerDetailButtonText',
  });
  expect(displayDetail(racks(3), markets.Poland)).toMatchObject({
    estimate: '',
    subtitle: '',
    prize: { badge: 'earned' },
  });
});

test('a cooler shelf is earned on its last day, also below its minimum', () => {
  // The title carries the number of shelves, then the months, then the end date: 3, 6 and
  // 10-03-2030. The average of 1 is below the minimum of 2 and the badge still says earned.
  expect(shelfDetail(shelf(1, today, { targetDurationInMonth: 6 }), markets.Poland, now)).toEqual({
    title: 'Cooler_Shelves_Descripation_Heading_Title 3 6 10-03-2030',
    shelves: 'Cooler_Shelves 3',
    prize: { badge: 'earned', points: 'Cooler_Shelf_Point 30' },
  });
  // One day more, and the same shelf promises the full 90 points instead of the estimated 30.
  expect(shelfDetail(shelf(1, tomorrow), markets.Poland, now).prize).toEqual({
    badge: 'earnUpTo',
    points: 'Cooler_Shelf_Point 90',
  });
  // An empty target has 0 shelves and 0 months, takes the singular heading and shows the date
  // passed as now.
  expect(shelfDescription({}, markets.Poland, now)).toBe('Cooler_Shelf_Heading_Title 0 0 10/03/2030');
});

test.each(Object.values(racksTypes))('"%s" without figures shows none that is none', mustHaveTargetType => {
  // The functions are called without a date here, so they fall back to the current time. That does
  // no harm, since these targets have no end date to compare and no date is expected.
  const says = [getTargetThumbnailTexts, displayLabels, displayFooter, displayDetail, shelfDetail];
  // JSON leaves out fields that are undefined and writes a bare NaN as null, so the pattern finds
  // these words only where they have slipped into a text.
  expect(JSON.stringify(says.map(say => say({ mustHaveTargetType }, markets.Poland)))).not.toMatch(/NaN|undefined/);
});

test("a category's card has its first picture and its thumbnail's label, its screen all but the thumbnail", () => {
  const tall = { id: 'tall', image: 'tall.png' };
  // The capital in "A-Thumbnail" shows that case is ignored, and its place after the tall picture
  // lets the card take a first image that is not the thumbnail.
  const category = entryOf({
    id: 'cooler-displays',
    images: [tall, { id: 'A-Thumbnail', image: 't.png', imageText: { en: 'Coolers' } }],
  });
  expect(categoryCard(category, 'en')).toEqual({ label: 'Coolers', picture: 'tall.png' });
  // Without a thumbnail the card has neither label nor picture, although the category still holds
  // an image.
  expect(categoryCard({ ...category, images: [tall] }, 'en')).toEqual({ label: '', picture: undefined });
  expect(categoryDetail(category, markets.Poland)).toMatchObject({
    rackCardItems: [tall],
    button: 'CoolerDetailButtonText',
  });
});

// The first two rows reach the cooler button by different ways, the id and the target type. The
// third differs from the first in case only and falls through to the button for racks.
test.each([
  [{ id: 'cooler-displays' }, 'RacksAndCoolerCarouselButton'],
  [{ targetType: racksTypes.beverageCoolersWithMinThreshold }, 'RacksAndCoolerCarouselButton'],
  [{ id: 'Cooler-Displays' }, 'RackDetailsCarouselButton'],
])('the button under the pictures of %j', (params, title) => {
  expect(getButtonTitle(params, markets.Poland)).toBe(title);
});
