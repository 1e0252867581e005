/** What JavaScript itself and React Native ask of any object, whether it has it or not. */
const ASKED_OF_ALL = new Set(['then', 'toJSON', 'getConstants', 'addListener', 'removeListeners']);

/**
 * A module of the host that names whatever it is asked for and does not have. The client would often swallow what
 * follows ("nothing can be played"), and nobody would know why. A member that is undefined is known, but missing here.
 */
export const named = (name, module, onError) =>
  new Proxy(module, {
    get(members, member) {
      if (typeof member === 'string' && !(member in members) && !ASKED_OF_ALL.has(member)) {
        onError(`The host's ${name} has no "${member}".`);
      }
      return members[member];
    },
  });
