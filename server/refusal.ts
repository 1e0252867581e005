/** An answer that is not what was asked for; the learner may read the message. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly errorCode?: string,
  ) {
    super(message);
  }
}
