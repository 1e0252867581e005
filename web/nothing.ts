/** Stands in the browser in place of those parts of packages that it does without. */
export default class Nothing {}

export {
  Nothing as Badge,
  Nothing as BottomTabItem,
  Nothing as camelCase,
  Nothing as getStateFromPath,
  Nothing as Header,
  Nothing as HeaderBackButton,
  Nothing as parse,
  Nothing as SvgAst,
  Nothing as SvgFromUri,
  Nothing as SvgFromXml,
  Nothing as SvgUri,
  Nothing as SvgXml,
};
