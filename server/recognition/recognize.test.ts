import { describe, expect, it } from 'vitest';
import type { InkStroke } from '../../src/core/records/ink';
import fixture from './handwriting.fixture.json';
import { recognize } from './recognize';

const written = fixture as { language: string; text: string; ink: InkStroke[] }[];
const inkOf = (text: string) => written.find((word) => word.text === text)?.ink ?? [];

it.each(written)('reads $text', ({ language, text, ink }) => {
  expect(recognize(ink, language)).toContain(text);
});

describe('what it does not know', () => {
  it('takes one letter for no other', () => {
    expect(recognize(inkOf('나'), 'ko')).not.toContain('가');
    expect(recognize(inkOf('가'), 'ko')).not.toContain('나');
  });

  it('answers nothing to a scribble, to an empty pad and in a language it cannot read', () => {
    const scribble: InkStroke = [
      [0, 90, 10, 80, 0, 95, 40, 5, 90, 15, 60, 2, 88],
      [0, 80, 75, 5, 40, 50, 99, 20, 10, 90, 0, 60, 99],
    ];
    for (const language of ['ko', 'ja', 'th', 'zh_TW']) expect(recognize([scribble], language)).toEqual([]);
    expect(recognize([], 'ko')).toEqual([]);
    expect(recognize(inkOf('가'), 'xx')).toEqual([]);
  });
});
