type Standing = 'compared' | 'outdated';

/**
 * Remembers what the run has done with the last answer about its words. Each answer is compared only once. It becomes
 * outdated when the learner marks one of its words as known, and is then ignored.
 */
export class FollowedAnswer {
  private version = '';
  private standing: Standing = 'compared';

  standingOf(version: string): Standing | 'new' {
    return version === this.version ? this.standing : 'new';
  }

  mark(version: string, standing: Standing): void {
    this.version = version;
    this.standing = standing;
  }

  /** Lets the last answer be compared again. */
  forget(): void {
    this.version = '';
  }
}
