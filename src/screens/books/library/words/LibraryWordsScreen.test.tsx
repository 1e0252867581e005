import { NavigationContainer, NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { fakeServer, refusal } from '../../../../core/endpoints/fakeServer';
import { useLearner } from '../../../../core/learner';
import { queryClient } from '../../../../core/queries/queryClient';
import { renderWithLayers } from '../../../../ui/layers/renderWithLayers';
import { LibraryWordsScreen } from './LibraryWordsScreen';

beforeEach(() => {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
});

/** Nothing has a height here, so the list around the row is given one. */
function scrollToEnd(row: HTMLElement): void {
  for (let node = row.parentElement; node; node = node.parentElement) {
    Object.defineProperty(node, 'scrollHeight', { value: 100 });
    fireEvent.scroll(node, { target: { scrollTop: 100 } });
  }
}

test('words that were read stay when a further page fails, and their end offers to try again', async () => {
  let isDown = true;
  fakeServer(({ path }) => {
    const isFirst = path.includes('page=1');
    if (!isFirst && isDown) throw refusal(500);
    const record = { id: isFirst ? 'a' : 'b', word: isFirst ? '학교' : '바다', state: 'fuzzy', strength: 1 };
    return { page: isFirst ? 1 : 2, pageSize: 1, total: 2, records: [record], counts: { learned: 2 } };
  });
  renderWithLayers(
    <NavigationContainer>
      <NavigationRouteContext value={{ key: 'a', name: 'LibraryWords' }}>
        <LibraryWordsScreen />
      </NavigationRouteContext>
    </NavigationContainer>,
  );
  scrollToEnd(await screen.findByText('학교'));
  const again = await screen.findByText('加载失败，点击重试');
  expect(screen.getByText('학교')).toBeTruthy();
  isDown = false;
  fireEvent.click(again);
  await screen.findByText('바다');
  await waitFor(() => expect(screen.queryByText('加载失败，点击重试')).toBeNull());
});
