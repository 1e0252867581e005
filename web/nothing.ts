/** Stands in the browser in place of those parts of packages that it does without. */
export default class Nothing {}
