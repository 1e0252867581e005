import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, test } from 'vitest';
import { fakeServer } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { NotebookScreen } from './NotebookScreen';

const entries = ['사과', '배'].map((word) => ({ id: word, contentType: 'word', wordInfo: { word } }));

beforeEach(() => {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
});

test('a note that is saved late leaves the entry alone that is being written by then', async () => {
  let answer = () => {};
  const apple = { ...entries[0], userNote: '' };
  fakeServer(async ({ method, body }) => {
    if (method !== 'PATCH') return { entries: [apple, entries[1]], pagination: { total: 2, totalPages: 1 } };
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    apple.userNote = body.userNote;
  });
  renderWithLayers(
    <NavigationContainer>
      <NotebookScreen />
    </NavigationContainer>,
  );
  const write = async (value: string) =>
    fireEvent.change(await screen.findByRole('textbox', { name: '我的笔记' }), { target: { value } });
  const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
  await screen.findByText('사과');
  press(/^사과/);
  await write('red');
  press('保存笔记');
  press('关闭');
  press(/^배/);
  await write('juicy');
  answer();
  await screen.findByText('red');
  screen.getByDisplayValue('juicy');
});
