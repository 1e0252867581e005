import { hostModule } from './hostModule';

export interface KoreanVoice {
  /** Resolves true once the speech has ended; rejects with the code E_SUNHI_MISSING when there is no voice for it. */
  speak(text: string, rate: number): Promise<boolean>;
  stop(): void;
  /** Milliseconds. */
  progress(): Promise<{ position: number; duration: number }>;
}

export const koreanVoice = (): KoreanVoice | null => hostModule<KoreanVoice>('KoreanSunHi');
