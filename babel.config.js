// Only our own modules load on first use. Packages keep their order, because some of them have side effects.
const isLocal = specifier => specifier.startsWith('@/') || specifier.startsWith('./');

/**
 * The plugin lengthens this option with each file that it translates, and uses it in its bundle mode alone. Jest would
 * see new settings each time, and translate every file again in every run.
 */
const withoutGrowing = options =>
  Object.defineProperty(options, 'importForwarding', { get: () => undefined, set: () => {} });

module.exports = api => {
  const isPhoneBundle = api.caller(caller => caller?.bundler === 'metro' && caller.platform !== 'web');
  const isBrowserBundle = api.caller(caller => caller?.platform === 'web');
  const hasRecorder = api.cache.using(() => Boolean(process.env.EXPO_PUBLIC_RECORDER_ORG));
  return {
    presets: [['babel-preset-expo', { lazyImports: isLocal, worklets: false, reanimated: false }]],
    plugins: [
      // On phones the recorder sees what `fsClass` masks only with its help. It makes every press load the recorder's
      // package, which a build without the recorder must not.
      ...(isPhoneBundle && hasRecorder ? ['@fullstory/react-native'] : []),
      // A phone runs animations on a second thread, from a copy of their code as text. A browser needs no copy.
      ['react-native-worklets/plugin', withoutGrowing({ omitNativeOnlyData: isBrowserBundle })],
    ],
  };
};
