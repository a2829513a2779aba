/** The folders of `src`, from the top down. A room imports from its own line and from those below it. */
export const rooms = [
  ['app'],
  ['controls'],
  ['navigation'],
  ['features'],
  ['content', 'writeback'],
  ['components/organisms'],
  ['components/molecules'],
  ['components/atoms'],
  ['components'],
  ['hooks'],
  ['translations', 'pricing', 'theme'],
  ['state'],
  ['api'],
  ['platform'],
  ['filters'],
  ['config'],
  ['resources'],
  ['utils'],
];

/** The folders of a feature that make its screen floor. All else in it is its domain floor. */
export const screenFolders = ['views', 'hooks', 'components'];

/** A domain imports only those named before it. The features that are not named come last, side by side. */
export const domains = ['session', 'rewards', 'catalogue', 'basket', 'orders', 'activities'];

/** Doors for the files under `views`. They also offer what lives in features, so they alone import upwards. */
export const barrels = ['components/atoms', 'components/molecules', 'components/organisms', 'hooks'];
