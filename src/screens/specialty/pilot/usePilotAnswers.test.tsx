import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { ThaiPilotPackage, ThaiPilotQuestion } from '../../../courses/thaiPilot/pilot';
import { UiLocaleProvider } from '../../../i18n/uiLocale';
import { usePilotAnswers } from './usePilotAnswers';

const pilot = { id: 'pilot', version: 1 } as unknown as ThaiPilotPackage;
const questions = ['a', 'b'].map((id) => ({ id, options: [{ id: 'x' }] })) as unknown as ThaiPilotQuestion[];

test('two tabs with the same questions keep each other’s answers', () => {
  const open = () =>
    renderHook(() => usePilotAnswers(pilot, 'unit', questions), { wrapper: UiLocaleProvider });
  const tabs = [open().result, open().result];
  for (const [i, { id }] of questions.entries()) act(() => void tabs[i]?.current.submit(id, 'x'));
  expect(tabs[1]?.current.answers).toEqual({ a: 'x', b: 'x' });
});
