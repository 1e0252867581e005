import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Text } from '../../ui/Text';
import { SpokenVerdict } from './SpokenVerdict';

const card = (answer: string, verdict: string) => (
  <SpokenVerdict answer={answer}>{verdict && <Text>{verdict}</Text>}</SpokenVerdict>
);
const told = () => {
  const region = screen.getByRole('status');
  return [region.textContent, region.parentElement?.textContent];
};

test('the verdict on a new answer goes into a region that was there before, an earlier one stays out of it', () => {
  const { rerender } = render(card('', ''));
  const region = screen.getByRole('status');
  rerender(card('A', '错'));
  expect(told()).toEqual(['错', '错']);
  const first = region.firstChild;
  // The next answer is wrong too, and the same words have to be heard again.
  rerender(card('B', '错'));
  expect(told()).toEqual(['错', '错']);
  expect(region.firstChild).not.toBe(first);
  expect(screen.getByRole('status')).toBe(region);
});

test.each([
  ['given on an earlier visit', '错'],
  ['only judged now', ''],
])('the verdict on an answer that was %s is shown and not said', (_, before) => {
  const { rerender } = render(card('A', before));
  rerender(card('A', '错'));
  expect(told()).toEqual(['', '错']);
  rerender(card('B', '对'));
  expect(told()).toEqual(['对', '对']);
});
