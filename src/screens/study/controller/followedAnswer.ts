type Standing = 'compared' | 'outdated';

/**
 * What the run has made of the last answer about its words. Each one is compared with it once; it is outdated when the
 * learner has marked one of its words as known since, and nothing more is taken from it.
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

  /** The answer at hand is compared once more. */
  forget(): void {
    this.version = '';
  }
}
