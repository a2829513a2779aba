// Only our own modules load on first use. Packages keep their order, because some of them have side effects.
const isLocal = specifier => specifier.startsWith('@/') || specifier.startsWith('./');

module.exports = api => {
  api.cache.forever();
  return { presets: [['babel-preset-expo', { lazyImports: isLocal }]] };
};
