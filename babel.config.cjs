/** The preset's own, which it does not let anybody set. */
const modules = require.resolve('@babel/plugin-transform-modules-commonjs', {
  paths: [require.resolve('@react-native/babel-preset')],
});

module.exports = {
  presets: ['module:@react-native/babel-preset'],
  overrides: [
    {
      // Each icon's module runs when it is first drawn, not all of them at the start.
      test: './src/ui/icons.ts',
      plugins: [[modules, { lazy: () => true, strictMode: false }]],
    },
  ],
};
