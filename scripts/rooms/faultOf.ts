/*
 * Judges one import by the lists in `rooms.ts`. The checks run in order and the first that applies
 * decides, so the exemptions have to stand before the rules they lift.
 */
import { posix } from 'node:path';

import { barrels, domains, rooms, screenFolders } from './rooms';

const isIn = (path: string, folder: string) => path === folder || path.startsWith(`${folder}/`);
/**
 * The first matching line wins, so `components/atoms/Text` gets the level of `components/atoms`,
 * not that of the wider `components` further down.
 */
const levelOf = (path: string) => rooms.findIndex(line => line.some(room => isIn(path, room)));
const barrelOf = (path: string) => barrels.find(barrel => path === barrel || path === `${barrel}/index`);

function placeInFeature(path: string) {
  const [room, feature = '', folder = ''] = path.split('/');
  if (room !== 'features') return undefined;
  // `basket` has rank 3; features without a name in the list share rank 6 and may therefore import
  // each other.
  const rank = domains.includes(feature) ? domains.indexOf(feature) : domains.length;
  return { rank, folder, isScreen: screenFolders.includes(folder) };
}

/** Why a module may not import what it does; nothing when it may. `module` is its path below `src`, without ending. */
export function faultOf(module: string, specifier: string): string | undefined {
  if (levelOf(module) < 0) return 'Its folder is in no room: add it to scripts/rooms/rooms.ts.';
  if (/^\.\.(\/|$)/.test(specifier)) return 'Import by alias, or with ./ inside one folder.';
  if (isIn(specifier, '@sandbox') || isIn(specifier, '@/testing'))
    return 'Tests and the sandbox are not part of the app.';
  if (!/^[.@]\//.test(specifier)) return undefined;

  // From `features/basket/reducer`, `./hooks/useCart` becomes `features/basket/hooks/useCart`.
  const target = specifier.startsWith('@') ? specifier.slice(2) : posix.join(posix.dirname(module), specifier);
  const from = placeInFeature(module);
  const to = placeInFeature(target);

  if (barrelOf(target) && from?.folder !== 'views') return 'Barrels are doors for screens: import the file itself.';
  if (barrelOf(module) || /^features\/\w+\/types$/.test(target)) return undefined;
  if (module === 'state/rootReducer' && /^features\/\w+\/reducer$/.test(target)) return undefined;
  // A smaller index is a higher room. A target in no room has level -1 and is refused here too.
  if (levelOf(target) < levelOf(module)) return 'Imports go down the list of rooms, never up.';

  if (!from || from.isScreen) return undefined;
  if (to?.isScreen || isIn(target, 'components')) return "A feature's domain floor imports no screen and no component.";
  if (to && to.rank > from.rank) return 'A domain imports only the domains that are named before it.';
  return undefined;
}
