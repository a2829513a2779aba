// Only our own modules load on first use. Packages keep their order, because some of them have side effects.
const isLocal = specifier => specifier.startsWith('@/') || specifier.startsWith('./');

module.exports = api => {
  const isPhoneBundle = api.caller(caller => caller?.bundler === 'metro' && caller.platform !== 'web');
  const hasRecorder = api.cache.using(() => Boolean(process.env.EXPO_PUBLIC_RECORDER_ORG));
  return {
    presets: [['babel-preset-expo', { lazyImports: isLocal }]],
    // On phones the recorder sees what `fsClass` masks only with its help. It makes every press load the recorder's
    // package, which a build without the recorder must not.
    plugins: isPhoneBundle && hasRecorder ? ['@fullstory/react-native'] : [],
  };
};
