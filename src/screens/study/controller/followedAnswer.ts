/**
 * What the run has made of the last answer about its words: each is compared with it once. An answer is outdated when
 * the learner has marked one of its words as known since; nothing is taken from it any more.
 */
export class FollowedAnswer {
  private version = '';
  private standing: 'compared' | 'outdated' = 'compared';

  is(standing: 'compared' | 'outdated', version: string): boolean {
    return this.version === version && this.standing === standing;
  }

  mark(standing: 'compared' | 'outdated', version: string): void {
    this.version = version;
    this.standing = standing;
  }

  /** The run is compared once more with the answer at hand. */
  forget(): void {
    this.version = '';
  }
}
