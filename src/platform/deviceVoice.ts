export interface DeviceVoice {
  /** Resolves when the speech has ended or was stopped; to false when no voice speaks the language. */
  speak(text: string, languageCode: string, rate: number): Promise<boolean>;
  stop(): void;
}

/** A phone's host brings the Korean voice alone. All else that is heard there was recorded. */
export const deviceVoice = (): DeviceVoice | null => null;
