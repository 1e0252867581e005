import { act, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { rootNavigationRef } from '../../../core/rootNavigation';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { HomeCoachMarksOverlay } from './HomeCoachMarksOverlay';

test('the marks wait for a learner who has already gone to another page', () => {
  let page = 'AcademyHome';
  let move = () => {};
  vi.spyOn(rootNavigationRef, 'getCurrentRoute').mockImplementation(
    () => ({ key: page, name: page }) as never,
  );
  vi.spyOn(rootNavigationRef, 'addListener').mockImplementation((_event, moved) => {
    move = moved as () => void;
    return () => {};
  });
  renderWithLayers(<HomeCoachMarksOverlay userId="7" onFinish={() => {}} />);
  expect(screen.queryByText('从这里开始')).toBeNull();
  page = 'StudyHome';
  act(move);
  expect(screen.getByText('从这里开始')).toBeTruthy();
});
