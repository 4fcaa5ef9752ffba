/** The test runner can't load a module later: this mark turns each `import()` into a `require()`. */
const importAtOnce = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
});

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (api.env('test')) return { presets: ['babel-preset-expo'], plugins: [importAtOnce] };
  if (!isWeb) return { presets: ['babel-preset-expo'] };
  return {
    // The preset's own worklets plugin also writes the code that phones run on
    // their second thread: 0.4 MB that no browser needs.
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
