export interface Streak {
  streakDays: number;
}

export interface LeaderboardEntry {
  userId: string;
  username?: string;
  displayName?: string;
  avatar?: string;
  totalXp: number;
  level: number;
  rank: number;
}

export interface ExperienceHub {
  xpInfo?: {
    level: number;
    totalXp: number;
    currentLevelXp: number;
    nextLevelXp: number;
    progressPercent: number;
    rank?: number;
  };
  streakInfo?: Streak & { totalLoginDays?: number };
  /** Only in the full form, like the statistics below. */
  leaderboard?: LeaderboardEntry[];
  achievementStats?: { totalAchievements: number };
}

export interface LearningHub {
  learningStats?: { totalMastered: number; reviewWordsDue: number };
  learningOverview?: { statusDistribution: { remembered: number } };
  wordClassification?: {
    totalWords: number;
    classifications: { category: 'new' | 'learning' | 'forgotten' | 'mastered'; count: number }[];
  };
  learningHistory?: unknown;
  streakInfo?: Streak;
}

export interface DailyQuest {
  id: string;
  code: string;
  type: string;
  name: string;
  description?: string;
  targetValue: number;
  xpReward: number;
  progress: number;
  progressPercent: number;
  isCompleted: boolean;
  isClaimed: boolean;
}

/** A tier that was reached and not yet celebrated. */
export interface StickerCelebration {
  series: string;
  /** 0 when the sticker is new. */
  fromTier: number;
  toTier: number;
  xp: number;
}

export interface StickerSeries {
  id: string;
  /** 0 is locked. */
  tier: number;
  thresholds: number[];
  value: number;
  tierDates: string[];
  pinned: boolean;
}

export interface StickerWall {
  series: StickerSeries[];
  pinnedSeries: string | null;
  celebrations: StickerCelebration[];
  earnedTiers: number;
  totalTiers: number;
  unlockedSeries: number;
  xpAwarded: number;
}

export interface ReportPage {
  reports: Record<string, unknown>[];
  total: number;
  totalPages: number;
}

export interface ReportSummary {
  moduleStats?: Record<string, { totalCompleted: number; averageAccuracy: number }>;
  reviewStats?: { overdue: number; dueToday: number; dueTomorrow: number; dueThisWeek: number };
  totalWords?: number;
  totalMastered?: number;
}

export interface KeyboardSpelling {
  completed: number;
  dueCount: number;
  independent: number;
  practicedWords: number;
  weakCount: number;
}
