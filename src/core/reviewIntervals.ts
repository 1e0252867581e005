/** Days until a word comes back, after each answer: 忘记, 模糊, 记住, and 简单 for what was known at once. */
export const REVIEW_INTERVALS = { again: 1, hard: 2, good: 7, easy: 14 } as const;

/** However well a word is known, it comes back after so many days. */
export const LONGEST_REVIEW_INTERVAL = 180;
