let account: string | null = null;

/** What a learner has completed in the courses, kept for each account. */
export const academyProgress = {
  get identity(): string | null {
    return account;
  },

  activate(accountId: string | null): void {
    account = accountId;
  },

  /** Nothing is kept yet, so there is nothing to send. */
  async sync(_languageCode: string): Promise<void> {},
};
