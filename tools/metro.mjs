/** The package and the arguments that write the phone's bundle, for the language of NORVA_LANGUAGE or for all. */
export const bundling = (file) => [
  ...['react-native', 'bundle', '--platform', 'android', '--dev', 'false', '--minify', 'false'],
  ...['--entry-file', 'index.js', '--config', 'metro.config.cjs', '--bundle-output', file],
];
