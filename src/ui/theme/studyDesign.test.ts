/*
 * Checks getStudyDesign for colours worked out by hand and for the identity of the records that it
 * hands out.
 */
import { expect, test } from 'vitest';
import { getStudyDesign } from './studyDesign';

test('an accent washes the cards and leaves the rest', () => {
  const rose = getStudyDesign(false, '#F3E7E8');
  expect(rose).toMatchObject({ card: '#fefdfd', pad: '#faf8f6', nested: '#F5F4F0' });
  // toBe asks for the very same object, which a second blend would not give.
  expect(getStudyDesign(false, '#F3E7E8')).toBe(rose);
  expect(getStudyDesign(true, '#213936').card).toBe('#222320');
});

test.each([undefined, '#abc', 'F3E7E8', 'rgba(1,2,3,0.5)'])('%s gives the plain palette', (accent) => {
  expect(getStudyDesign(false, accent)).toBe(getStudyDesign(false));
});
