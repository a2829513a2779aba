/*
 * Checks the wording, state icons and tags of targets, then draws the cards themselves. Models are
 * built by createTarget from partial server data, so the defaults it fills in are tested along
 * with the cards. The plain functions are called with a wording taken from the real hook, while
 * the drawing tests wrap the cards in the app's providers with a store for the chosen language.
 * The last two tests look for broken texts and for the colour of the tags.
 */
import { translationsIn } from '@sandbox/world/translations/translations';
import { render, renderHook, screen } from '@testing-library/react-native';

import { targetTypes as types } from '@/config/codes/targetTypes';
import { LayeredTargetCampaignCard } from '@/features/targets/components/LayeredTargetCampaignCard';
import { MonthlyTarget } from '@/features/targets/components/MonthlyTarget';
import { TargetCampaignCard } from '@/features/targets/components/TargetCampaignCard';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import type { SalesTarget } from '@/features/targets/types';
import { createTarget } from '@/pricing/targets/createTarget';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';
import { shownTexts } from '@/testing/shownTexts';
import { color } from '@/theme';

import { getMonthlyTargetTemplate, stateIconOf } from './monthly';
import { orderTypeTags } from './orderTypeTags';

// The hook gives an empty object, so the cards can be drawn without a navigator around them.
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));

const featureFlags = [{ uid: 'FF.Poland.Target.ShowTargetOrderTypeTag', enable: 'true' }];

/**
 * Gives the options that both render and renderHook take. The language goes into the store twice:
 * as the current language and as the translations loaded for it.
 */
function inLanguage(currentLanguage: string) {
  setMarket('Poland');
  return {
    wrapper: appProviders(
      createTestStore({ global: { currentLanguage, featureFlags, translation: translationsIn(currentLanguage) } }),
    ),
  };
}

async function wordingIn(language: string) {
  const { result } = await renderHook(useTargetWording, inLanguage(language));
  // Only the money formatter is replaced, so the patterns below can name plain amounts such as
  // €300. The points formatter stays the real one.
  return { ...result.current, money: (amount: number) => `€${amount}` };
}

type Sent = Partial<SalesTarget>;
/**
 * The sent fields are spread last, so a test can replace the type as well as add amounts.
 */
const model = (sent: Sent) => createTarget({ salesTargetId: 1, type: types.monthlyTarget, ...sent });
/**
 * The sums (300 for 30 points) differ from the best tier (200 for 20 points), so a test can tell
 * which of the two was used.
 */
const layered = {
  type: types.monthlyTargetLayered,
  tierTable: [
    { dollarTarget: 100, pointsToAward: 10 },
    { dollarTarget: 200, pointsToAward: 20 },
  ],
};
/**
 * Without an argument the spend stays undefined, as for a prerequisite nobody has bought yet. The
 * category holds a tag and capitals to show that it is escaped and put in lower case.
 */
const withPrerequisite = (dollarSpend?: number) => ({
  type: types.MonthlyPrerequisiteTarget,
  prerequisiteTargets: { dollarTarget: 5, dollarSpend, category: { en: '<B>Nuts' } },
});

// The cases sit on the borders. A spend of 3 without a goal only unlocks, 10 of 10 completes, but
// not while the prerequisite of 5 has no spend. For the layered target 199 falls short and 200
// completes, even with individual points, because the top tier is the goal and not the sum of 300.
test.each<[Sent, string]>([
  [{ dollarTarget: 10 }, 'locked'],
  [{ dollarSpend: 3 }, 'unlocked'],
  [{ dollarTarget: 10, dollarSpend: 10 }, 'completed'],
  [{ ...withPrerequisite(), dollarTarget: 10, dollarSpend: 10 }, 'unlocked'],
  [{ ...withPrerequisite(1), dollarTarget: 10 }, 'unlocked'],
  [{ ...withPrerequisite(5), dollarTarget: 10, dollarSpend: 10 }, 'completed'],
  [{ ...layered, dollarSpend: 199 }, 'unlocked'],
  [{ ...layered, dollarSpend: 200, pointDisplay: 'individual' }, 'completed'],
])('the icon of %j is %s', (sent, icon) => {
  expect(stateIconOf(model(sent))).toBe(icon);
});

// The display code is compared with its case, so 'Individual' falls to the best tier. An empty
// tier table falls back to the target's own 7 and 8. The two Polish cases need different word
// forms for 3 and 0.
test.each<[string, Sent, RegExp]>([
  ['en', { ...layered, pointDisplay: 'individual' }, /€300 .* 30 points/],
  ['en', { ...layered, pointDisplay: 'Individual' }, /€200 .* 20 points/],
  ['en', { ...layered, tierTable: [], dollarTarget: 7, pointsToAward: 8 }, /€7 .* 8 points/],
  ['en', withPrerequisite(), /€5 on &[^<]+nuts/],
  ['pl_PL', { pointsToAward: 3 }, /3 punkty/],
  ['pl_PL', {}, /0 punktów/],
])('the sentence in %s of %j', async (language, sent, sentence) => {
  expect(getMonthlyTargetTemplate(model(sent), await wordingIn(language))).toMatch(sentence);
});

// 'OFFLINE' shows that case is ignored. Offline alone gives no channel tag, since that tag depends
// on online being listed.
test.each([
  [['Online', 'OFFLINE'], false, ['All orders count']],
  [['offline'], true, ['Orders in the app']],
  [['online'], true, ['Online orders only', 'Orders in the app']],
])('the tags of %j, platform only: %p', async (orderTypes, isPlatformOnly, tags) => {
  expect(orderTypeTags({ orderTypes, isPlatformOnly }, (await wordingIn('en')).texts)).toEqual(tags);
});

test.each(Object.values(types))('a "%s" without amounts, texts and tiers draws, joined or not', async type => {
  // The empty testID is enough here, as the test reads the shown texts and finds nothing by id.
  const card = { testID: '', onJoinCampaign: jest.fn(), onShowProducts: jest.fn(), onShowTerms: jest.fn() };
  for (const requireOptIn of [true, false]) {
    // Each type goes through all three cards, including cards the carousel would not choose for
    // it, so none may rely on fields that only its own type has.
    const target = model({ type, requireOptIn, prerequisiteTargets: { product: [] } });
    await render(
      <>
        <MonthlyTarget target={target} onJoin={jest.fn()} />
        <TargetCampaignCard {...card} target={target} />
        <LayeredTargetCampaignCard {...card} target={target} />
      </>,
      inLanguage('en'),
    );
    const shown = shownTexts(screen.toJSON()).join(' ');
    expect(shown).toContain('0 points');
    // Catches numbers and dates that failed to format, missing values printed as words, and
    // placeholders a template left unfilled.
    expect(shown).not.toMatch(/NaN|undefined|Invalid|[{}]/);
  }
});

// Without a design the tag falls back to the dark default, and a design's own text colour must
// reach the tag too.
test.each<[SalesTarget['design'], string]>([
  [undefined, color._171717],
  [{ textColor: '#FFFFFF' }, '#FFFFFF'],
])("a joined campaign's tags have the colour of its texts, with the design %j", async (design, textColor) => {
  const target = model({ type: types.layeredTarget, design, orderTypes: ['online'] });
  const card = { testID: '', onJoinCampaign: jest.fn(), onShowProducts: jest.fn(), onShowTerms: jest.fn() };
  await render(<LayeredTargetCampaignCard {...card} target={target} />, inLanguage('en'));
  expect(screen.getByText('Online orders only')).toHaveStyle({ color: textColor });
});
