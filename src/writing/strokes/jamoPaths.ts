/** Every basic letter in a square of 100: a path a stroke, in writing order. "O" is a full circle (centre, radius). */
export const JAMO_PATHS: Record<string, string[]> = {
  ㄱ: ['M15 20H85V88'],
  ㄴ: ['M20 12V80H88'],
  ㄷ: ['M15 20H85', 'M15 20V80H88'],
  ㄹ: ['M15 16H85V50', 'M15 50H85', 'M15 50V84H88'],
  ㅁ: ['M18 18V82', 'M18 18H82V82', 'M18 82H82'],
  ㅂ: ['M20 12V86', 'M80 12V86', 'M20 50H80', 'M20 86H80'],
  ㅅ: ['M52 12Q46 60 12 88', 'M50 46Q64 72 88 88'],
  ㅇ: ['O50 50 36'],
  ㅈ: ['M16 18H82L16 88', 'M50 52L88 88'],
  ㅊ: ['M50 4V16', 'M16 28H82L16 90', 'M50 60L88 90'],
  ㅋ: ['M15 18H85V88', 'M15 52H85'],
  ㅌ: ['M15 16H85', 'M15 48H85', 'M15 16V82H88'],
  ㅍ: ['M12 18H88', 'M35 18V82', 'M65 18V82', 'M8 82H92'],
  ㅎ: ['M50 2V14', 'M18 24H82', 'O50 64 22'],
  ㅏ: ['M40 4V96', 'M40 50H84'],
  ㅐ: ['M30 4V96', 'M30 50H62', 'M74 4V96'],
  ㅑ: ['M40 4V96', 'M40 36H84', 'M40 64H84'],
  ㅒ: ['M30 4V96', 'M30 36H62', 'M30 64H62', 'M74 4V96'],
  ㅓ: ['M16 50H60', 'M60 4V96'],
  ㅔ: ['M8 50H42', 'M42 4V96', 'M76 4V96'],
  ㅕ: ['M16 36H60', 'M16 64H60', 'M60 4V96'],
  ㅖ: ['M4 36H38', 'M4 64H38', 'M38 4V96', 'M74 4V96'],
  ㅣ: ['M50 4V96'],
  ㅗ: ['M50 14V60', 'M4 60H96'],
  ㅛ: ['M35 14V60', 'M65 14V60', 'M4 60H96'],
  ㅜ: ['M4 36H96', 'M50 36V88'],
  ㅠ: ['M4 36H96', 'M35 36V88', 'M65 36V88'],
  ㅡ: ['M4 50H96'],
};

export interface PathStep {
  command: 'M' | 'L' | 'H' | 'V' | 'Q' | 'O';
  values: number[];
}

const OPERANDS = { M: 2, L: 2, H: 1, V: 1, Q: 4, O: 3 };

/** The steps of a path. What is neither a command nor its number is passed over. */
export function readPath(path: string): PathStep[] {
  const tokens = path.match(/[A-Za-z]|-?[\d.]+/g) ?? [];
  const steps: PathStep[] = [];
  for (let i = 0; i < tokens.length; i++) {
    const command = tokens[i] as PathStep['command'];
    if (!Object.hasOwn(OPERANDS, command)) continue;
    const count = OPERANDS[command];
    steps.push({ command, values: tokens.slice(i + 1, i + 1 + count).map(Number) });
    i += count;
  }
  return steps;
}
