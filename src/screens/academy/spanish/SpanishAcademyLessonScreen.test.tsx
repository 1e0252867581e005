/*
 * Opens a real grammar lesson at its last step, answers two questions and then changes the
 * interface language. The heading has to turn from Chinese to English while the step and the
 * answers remain. The test fails if the change of language resets the page.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useCurrentUiLocale } from '../../../core/currentUiLocale';
import { queryClient } from '../../../core/queries/queryClient';
import { loadAcademyCourse, multilingualLessons } from '../../../courses/academyLessons';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { SpanishAcademyLessonScreen } from './SpanishAcademyLessonScreen';

test('an open lesson turns into another interface language and keeps its step and answers', async () => {
  // The course has to be loaded first, since the next line reads its lessons synchronously.
  await loadAcademyCourse('es');
  const [lesson] = multilingualLessons('es', 'grammar');
  const route = { key: 'a', name: 'b', params: { section: 'grammar', lessonId: lesson?.id, step: 2 } };
  renderWithLayers(
    <QueryClientProvider client={queryClient}>
      <NavigationRouteContext value={route}>
        <SpanishAcademyLessonScreen />
      </NavigationRouteContext>
    </QueryClientProvider>,
  );
  await screen.findByRole('heading', { name: lesson?.title.zh });
  // Picks the second option in the first two questions, whether it is right or not.
  for (const question of screen.getAllByRole('radiogroup').slice(0, 2)) {
    fireEvent.click(question.querySelectorAll('[role=radio]')[1] as Element);
  }

  act(() => useCurrentUiLocale.setState({ locale: 'en' }));
  await screen.findByRole('heading', { name: lesson?.title.en });
  // Steps count from zero, so step 2 reads 3/3.
  expect(screen.getByText('3/3')).toBeTruthy();
  const chosen = screen.getAllByRole('radio', { checked: true });
  expect(chosen).toHaveLength(2);
});
