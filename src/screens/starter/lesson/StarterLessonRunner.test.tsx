import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { readCourseDone } from '../../../courses/starter/progress';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { screens } from '../screens';
import { StarterLessonRunner } from './StarterLessonRunner';

const navigation = { isFocused: () => true, addListener: () => () => {} };
const lesson = (lessonId: string) => (
  <NavigationContext value={navigation as never}>
    <NavigationRouteContext value={{ key: 'a', name: 'b', params: { lessonId } }}>
      <StarterLessonRunner />
    </NavigationRouteContext>
  </NavigationContext>
);
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

test('a lesson is done once its page says so, and the next one in its place begins at its start', async () => {
  await screens.StarterCourseLesson?.();
  const { rerender } = renderWithLayers(lesson('kr_s0_l01'));
  await press('本课目录');
  await screen.findAllByRole('button', { name: /^标为掌握 / });
  const known = () => screen.queryAllByRole('button', { name: /^标为掌握 / })[0];
  for (let next = known(); next; next = known()) fireEvent.click(next);
  await screen.findByText('第 1 课完成');
  expect(readCourseDone('kr')).toEqual(new Set(['kr_s0_l01']));

  rerender(lesson('kr_s0_l02'));
  await screen.findByText(/^第 2 课 · /);
  await screen.findByRole('button', { name: '去听一听' });
});
