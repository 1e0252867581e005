/** Only the newest counts: whoever has waited can ask whether something else has begun since. */
export function createTurns() {
  let turn = 0;

  /** The question to ask after every wait. */
  function watch(): () => boolean {
    const own = turn;
    return () => own === turn;
  }

  return {
    watch,
    /** Whatever was begun before is outdated from now on. */
    begin(): () => boolean {
      turn += 1;
      return watch();
    },
  };
}
