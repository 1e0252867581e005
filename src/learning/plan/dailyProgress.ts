import { create } from 'zustand';

/** How much of today's study is done, from 0 to 1: the study screen fills it, the tab bar draws it. */
export const useDailyProgress = create<{ progress: number; setProgress(value: number): void }>((set) => ({
  progress: 0,
  setProgress: (value) => set({ progress: Math.min(1, Math.max(0, value)) }),
}));
