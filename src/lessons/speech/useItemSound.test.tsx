import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useItemSound } from './useItemSound';

const voice = vi.hoisted(() => ({ speak: vi.fn(), stop: () => {} }));
vi.mock('../../platform/koreanVoice', () => ({ koreanVoice: () => voice }));

test.each([
  ['is heard', true, () => Promise.resolve(true)],
  ['is stopped by another sound', null, () => Promise.resolve(false)],
  ['has no voice', false, () => Promise.reject({ code: 'E_SUNHI_MISSING' })],
])('a sentence that %s answers %j', async (_, answer, speak) => {
  voice.speak.mockImplementation(speak);
  const { result } = renderHook(() => useItemSound('ko-KR'));
  expect(await result.current.play('안녕하세요?')).toBe(answer);
});
