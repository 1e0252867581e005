/** Only the newest counts: after a wait, code can ask whether something newer has begun. */
export function createTurns() {
  let turn = 0;

  /** Returns the question to ask after every wait. */
  function watch(): () => boolean {
    const own = turn;
    return () => own === turn;
  }

  return {
    watch,
    /** Everything that was begun before is outdated from now on. */
    begin(): () => boolean {
      turn += 1;
      return watch();
    },
  };
}
