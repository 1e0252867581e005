/** The flows of the files that were loaded, in their order. */
export const flows = [];

/**
 * Something that has to work on a phone. `starts` is what the learner does, or a list of it: each entry is one start of
 * the app and finds on the disk what the one before has left. `phone` says what is unusual:
 *   edition  another one than the Korean, or 'every'
 *   size     width and height of the screen
 *   isNew    the account has not been through the first run
 *   missed   so many words have gone wrong before
 *   modules  host modules that differ from host/clientModules.mjs; null for one that this build does not bring
 */
export function flow(name, starts, phone = {}) {
  flows.push({ name, starts: [starts].flat(), phone: { edition: 'korean', isNew: false, ...phone } });
}
