import { act, fireEvent, screen, within } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type FakeRequest, fakeServer, refusal } from '../../../core/endpoints/fakeServer';
import { useLearner } from '../../../core/learner';
import { queryClient } from '../../../core/queries/queryClient';
import { practiceSession } from '../../../learning/practice/practiceSession';
import { renderWithLayers } from '../../../ui/layers/renderWithLayers';
import { EliminateScreen } from './EliminateScreen';

const words = (count: number) =>
  Array.from({ length: count }, (_, i) => ({
    id: String(i + 1),
    word: `단어${i + 1}`,
    translation: `词${i + 1}`,
    classes: [],
  }));

let requests: FakeRequest[];
let submit: () => unknown;

beforeEach(() => {
  queryClient.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  submit = () => ({});
  requests = fakeServer(({ path }) => (path.endsWith('/submit') ? submit() : {}));
});

const results = () => requests.filter(({ path }) => path.endsWith('/submit')).map(({ body }) => body);
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));
const clear = async (from: number, to: number) => {
  for (let i = from; i <= to; i++) {
    await press(`词${i}`);
    await press(`단어${i}`);
  }
};

test('missed words come ten at a time, and only a result that could not be sent stands in the way', async () => {
  const onNextWrongRound = vi.fn();
  const round = practiceSession(words(12), undefined, 'wrong_answers', 'kr');
  renderWithLayers(<EliminateScreen round={round} onNextWrongRound={onNextWrongRound} />);
  submit = () => {
    throw new Error('登录已失效');
  };
  await clear(1, 10);
  expect(screen.getByText('登录已失效')).toBeTruthy();
  submit = () => ({});
  await press('重试');
  await press('再来一组 · 继续学');
  submit = () => {
    throw refusal(500, '网络请求失败');
  };
  await clear(11, 12);
  expect(screen.getByText('有 2 个结果没有保存')).toBeTruthy();
  await press('再来一组 · 继续学');
  expect(onNextWrongRound).toHaveBeenCalledOnce();
  const id = `${round.roundId}:eliminate`;
  expect(results().map(({ actionId }) => actionId)).toEqual([`${id}:0`, `${id}:0`, `${id}:1`]);
});

test('a refused result holds nobody up, and is not passed off as saved', async () => {
  submit = () => {
    throw refusal(400, '无效');
  };
  const round = practiceSession(words(2), 'book', undefined, 'kr');
  renderWithLayers(<EliminateScreen round={round} onNextWrongRound={vi.fn()} />);
  await clear(1, 2);
  expect(screen.getByText('有 2 个结果没有保存')).toBeTruthy();
  expect(results()).toMatchObject([{ courseId: 'book', mistakeCount: 0, results: [{}, {}] }]);
  expect(results()[0]).not.toHaveProperty('actionId');
  await press('重新洗牌');
  expect(screen.getAllByRole('button').filter((card) => within(card).queryByText(/^(词|단어)/))).toHaveLength(
    4,
  );
});

test('a guest plays and nothing is sent', async () => {
  useLearner.setState({ status: 'guest', user: null });
  const round = practiceSession(words(1), undefined, undefined, 'kr');
  renderWithLayers(<EliminateScreen round={round} onNextWrongRound={vi.fn()} />);
  await clear(1, 1);
  expect(screen.getByText('100')).toBeTruthy();
  expect(requests).toEqual([]);
});

test.each([null, { words: null }])('when the server answers %j there is nothing to play', async (list) => {
  fakeServer(({ path }) => (path.endsWith('/eliminate/words') ? list : {}));
  renderWithLayers(<EliminateScreen round={null} onNextWrongRound={vi.fn()} />);
  expect(await screen.findByText('暂时没有可练的单词')).toBeTruthy();
});
