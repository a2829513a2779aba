const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('wasm');

const replacements = new Map([
  // Browsers get the HTTP client as phones do, in one file: its sources are over fifty modules, all needed at the start.
  ['axios', join(dirname(require.resolve('axios/package.json')), 'dist/esm/axios.js')],
  // What the screen containers freeze hidden screens with; ours says why.
  ['react-freeze', join(__dirname, 'src/platform/screens/Freeze.tsx')],
]);
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, replacements.get(name) ?? name, platform);

// Settings are written into the translated files: without this, one market's bundle would get another's from the cache.
config.cacheVersion += Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(entry => JSON.stringify(entry))
  .sort()
  .join('');

// Together these load a module when one of its names is first used. Without them a barrel loads every file it names.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
