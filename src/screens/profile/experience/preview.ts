/*
 * Supplies sample records in the same types as the server's: a fixed experience hub, and a
 * function that builds a list with one daily quest.
 */
import type { DailyQuest, ExperienceHub } from '../../../core/records/progress';
import type { Translate } from '../../../i18n/uiLocale';

/** Shown to guests, so that they see what the page is for. */
export const PREVIEW_HUB: ExperienceHub = {
  xpInfo: {
    level: 12,
    totalXp: 4280,
    currentLevelXp: 4000,
    nextLevelXp: 4500,
    progressPercent: 74,
    rank: 24,
  },
  streakInfo: { streakDays: 12, totalLoginDays: 68 },
  leaderboard: [
    {
      userId: 'preview-1',
      displayName: '晨读的小林',
      username: '晨读的小林',
      avatar: '',
      totalXp: 6120,
      level: 15,
      rank: 1,
    },
    {
      userId: 'preview-2',
      displayName: '阿禾',
      username: '阿禾',
      avatar: '',
      totalXp: 5740,
      level: 14,
      rank: 2,
    },
    {
      userId: 'profile-preview',
      displayName: '新同学',
      username: '新同学',
      avatar: '',
      totalXp: 4280,
      level: 12,
      rank: 24,
    },
  ],
};

/**
 * Built on demand because the name and description need the caller's translator. The figures have
 * to agree when one is changed: 18 of 20 is 90 percent, and below 20 the quest is neither
 * completed nor claimed.
 */
export const previewQuests = (t: Translate): DailyQuest[] => [
  {
    id: 'profile-preview-quest-words',
    code: 'preview_words',
    type: 'daily',
    name: t('profile.questPreviewWords'),
    description: t('profile.questPreviewWordsDesc'),
    targetValue: 20,
    xpReward: 20,
    progress: 18,
    progressPercent: 90,
    isCompleted: false,
    isClaimed: false,
  },
];
