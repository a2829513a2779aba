/*
 * Holds the import rules to examples: pairs that `faultOf` must refuse, pairs that it must let
 * pass, and a small source whose specifiers must all be found. The examples use the real lists of
 * `rooms.ts`, so moving a folder or a domain there can change what is expected here.
 */
import { faultOf } from './faultOf';
import { specifiersIn } from './specifiersIn';

// The third column is a piece of the expected reason, so a row fails when another rule answers
// first. Two rows mark where exemptions end: the root reducer may import a feature's `reducer` but
// not its `actions`, and `types` is open to lower rooms only directly below the feature.
test.each([
  ['config/markets', '@/api/outcome', /never up/],
  ['components/atoms/Text/Text', '@/components/molecules/Tag', /never up/],
  ['features/home/views/HomeView', '@/navigation/links', /never up/],
  ['state/store', '@/features/basket/reducer', /never up/],
  ['state/rootReducer', '@/features/basket/actions', /never up/],
  ['pricing/prices', '@/features/basket/lines/types', /never up/],
  ['features/home/hooks/useHome', '@/hooks', /Barrels/],
  ['app/Root', '@/components/atoms/index', /Barrels/],
  ['app/Root', '../config/markets', /by alias/],
  ['app/Root', '@/testing/setMarket', /not part of the app/],
  ['features/home/views/HomeView', '@sandbox/server', /not part of the app/],
  ['features/basket/reducer', './hooks/useCart', /no screen/],
  ['features/basket/lines/recompute', '@/components/atoms/Text', /no screen/],
  ['features/session/stores/stores', '@/features/rewards/reducer', /named before it/],
  ['features/orders/reducer', '@/features/targets/actions', /named before it/],
  ['gadgets/thing', 'react', /in no room/],
])('%s may not import %s', (module, specifier, reason) => {
  expect(faultOf(module, specifier)).toMatch(reason);
});

// Some of these go upwards and pass by an exemption, such as `hooks/index`, which is a barrel.
test.each([
  ['pricing/prices', '@/translations/keys'],
  ['config/markets', '@/features/session/types'],
  ['state/rootReducer', '@/features/basket/reducer'],
  ['hooks/index', '@/features/basket/hooks/useCart'],
  ['features/home/views/HomeView', '@/components/atoms'],
  ['features/session/hooks/useUser', '@/features/orders/hooks/useOrder'],
  ['features/orders/reducer', '@/features/basket/actionTypes'],
  ['features/targets/actions', '@/features/points/transfer'],
  ['utils/dates', '@noble/hashes'],
])('%s may import %s', (module, specifier) => {
  expect(faultOf(module, specifier)).toBeUndefined();
});

// The breaks inside the braces and after `require(` matter, because formatted code wraps long
// imports there.
test('every way to import is seen', () => {
  const source = [
    "import type {\n  A,\n} from './a';",
    "import './b';",
    "export * from '@/c';",
    "const d = () => import('./d');",
    "const e = require(\n  '@/e.png');",
  ].join('\n');
  expect(specifiersIn(source)).toEqual(['./a', './b', '@/c', './d', '@/e.png']);
});
