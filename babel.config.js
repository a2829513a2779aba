// Only our own modules load on first use. Packages keep their order, because some of them have side effects.
const isLocal = specifier => specifier.startsWith('@/') || specifier.startsWith('./');

module.exports = api => {
  const isPhoneBundle = api.caller(caller => caller?.bundler === 'metro' && caller.platform !== 'web');
  return {
    presets: [['babel-preset-expo', { lazyImports: isLocal }]],
    // On phones the recorder sees what `fsClass` masks only with its help.
    plugins: isPhoneBundle ? ['@fullstory/react-native'] : [],
  };
};
