import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer, refusal } from '../endpoints/fakeServer';
import { useLearner } from '../learner';
import { storage } from '../storage/storage';
import { downloadExamPaperPackage } from './downloadExamPaper';
import {
  clearOfflinePackageManifests,
  formatOfflinePackageLabel,
  getOfflinePackageSnapshot,
  subscribeOfflinePackages,
  useOfflinePackage,
} from './offlinePackages';
import { persistQueryCache, restorePersistedQueryCache } from './persistence';
import { queryClient } from './queryClient';

const ID = 'exam-paper:p';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const shownStatus = () => renderHook(() => useOfflinePackage(ID), { wrapper }).result.current?.status;

let answers: Record<string, unknown>;
beforeEach(() => {
  storage.clear();
  useLearner.setState({ status: 'authenticated', user: { id: '7' } });
  storage.writeFor('7');
  queryClient.clear();
  queryClient.setQueryDefaults(['exam'], { retry: false });
  clearOfflinePackageManifests();
  answers = {
    'papers/p': { id: 'p', title: 'TOPIK 第 1 回', audioPath: '/audio/p.mp3' },
    'papers/p/questions': [
      { id: 'q1', audioUrl: '/audio/q1.mp3' },
      { id: 'q2' },
      { id: 'q3', audioUrl: '/audio/p.mp3' },
    ],
    'papers/p/mock-sets': [{ id: 'm1' }, { id: 'm2' }],
    'mock-sets/m1': { id: 'm1', questions: [{ id: 'q4', audioUrl: '/audio/q4.mp3' }] },
    'mock-sets/m2': refusal(404),
    'papers/p/lesson-packs': null,
  };
  fakeServer(({ path }) => {
    const { [path.replace(/^\/api\/exam\/|\?.*$/g, '')]: answer = [] } = answers;
    if (answer instanceof Error) throw answer;
    return answer;
  });
});

test('a paper is there after a restart, with the figures of what is missing', async () => {
  const labels: string[] = [];
  const stop = subscribeOfflinePackages(() =>
    labels.push(formatOfflinePackageLabel(getOfflinePackageSnapshot()[ID] ?? null)),
  );
  const done = await downloadExamPaperPackage('p');
  stop();
  expect(labels).toContain('缓存中 3/6');
  expect(labels.at(-1)).toBe('继续缓存');
  expect(done).toMatchObject({
    title: 'TOPIK 第 1 回',
    status: 'partial',
    progress: { total: 8, done: 7, failed: 1 },
    media: { total: 3, metadataOnly: 3, failed: 0 },
  });

  answers['mock-sets/m2'] = { id: 'm2' };
  expect((await downloadExamPaperPackage('p')).status).toBe('ready');
  queryClient.clear();
  restorePersistedQueryCache(queryClient);
  expect(queryClient.getQueryData(['exam', 'paper', 'p'])).toEqual(answers['papers/p']);
  expect(shownStatus()).toBe('ready');

  queryClient.removeQueries({ queryKey: ['exam', 'paper-questions'] });
  expect(shownStatus()).toBe('partial');
});

test('a saved paper outlives whatever was looked up since', async () => {
  await downloadExamPaperPackage('p');
  for (let i = 0; i < 90; i++) {
    queryClient.setQueryData(['classroom', 'ai-content', i], {}, { updatedAt: Date.now() + 1 });
  }
  persistQueryCache(queryClient);
  queryClient.clear();
  restorePersistedQueryCache(queryClient);
  expect(queryClient.getQueryCache().findAll({ queryKey: ['classroom'] })).toHaveLength(80);
  expect(queryClient.getQueryData(['exam', 'paper-questions', 'p'])).toEqual(answers['papers/p/questions']);
  expect(queryClient.getQueryData(['exam', 'mock-set', 'm1'])).toEqual(answers['mock-sets/m1']);
});

test('without the paper itself the download fails with the server’s words', async () => {
  answers['papers/p'] = refusal(403, '需要会员');
  await expect(downloadExamPaperPackage('p')).rejects.toThrow('需要会员');
  expect(getOfflinePackageSnapshot()[ID]).toMatchObject({
    status: 'failed',
    error: '需要会员',
    progress: { total: 1, done: 0, failed: 1 },
  });
});

test('a sign-out ends a running download for good', async () => {
  const download = downloadExamPaperPackage('p');
  clearOfflinePackageManifests();
  await expect(download).rejects.toThrow(`离线包不存在：${ID}`);
  expect(getOfflinePackageSnapshot()).toEqual({});
});

test('a download that a closed client left behind can be started again', async () => {
  const left = { id: ID, status: 'downloading', progress: { total: 6, done: 2, failed: 0 } };
  storage.setItem('offline-content-packages:v1', JSON.stringify({ [ID]: left }));
  vi.resetModules();
  (await import('../edition')).activateAppVariant('korean');
  const nextRun = await import('./offlinePackages');
  expect(nextRun.getOfflinePackageSnapshot()[ID]?.status).toBe('failed');
});
