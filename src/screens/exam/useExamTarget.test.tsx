import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { storage } from '../../core/storage/storage';
import { useExamTarget } from './useExamTarget';

test('the choice outlasts its old name, and only an exam of the language can be chosen', () => {
  storage.setItem('exam-target:kr', 'topik');
  const { result } = renderHook(useExamTarget);
  expect(result.current).toMatchObject({ target: { id: 'topik1' }, targetLanguage: 'kr' });
  expect(result.current.groups.map(({ options }) => options.length)).toEqual([2]);
  act(() => result.current.setTarget(' TOPIK2 '));
  act(() => result.current.setTarget('jlpt-n3'));
  expect(result.current.target?.id).toBe('topik2');
  expect(storage.getItem('exam-target:kr')).toBe('topik2');
});
