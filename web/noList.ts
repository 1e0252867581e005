/** Stands in the browser's React Native in place of the lists; see src/platform/flatList.web.ts. */
export default class NoList {}
