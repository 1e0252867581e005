import { flow } from '../flow.mjs';
import { enterAsLearner } from '../learner/steps.mjs';

flow('a learner records a word and hears the take', async (me) => {
  await enterAsLearner(me);
  await me.tap('button', '跟读录音，最长10秒');
  await me.read(/^(0\.[6-9]|[1-9]\.\d)s$/);
  await me.tap('button', '停止录音并保存');
  await me.tap('button', '交替播放');
  await me.notice('speak', '안녕');
  await me.notice('play', /\/recordings\//);
  await me.tap('button', '录音墙');
  await me.read(/^1 个词 · 1 条录音/);
});

flow(
  'a phone without a place for recordings says so, not that the microphone is at fault',
  async (me) => {
    await enterAsLearner(me);
    await me.tap('button', '跟读录音，最长10秒');
    await me.see('alert', '当前版本不支持录音，请更新应用');
  },
  { modules: { SecureMediaCache: null } },
);
