import { flow } from '../flow.mjs';
import { enterAsGuest, enterAsLearner } from '../learner/steps.mjs';

flow(
  'the first English word speaks from its built-in clip',
  async (me) => {
    await enterAsGuest(me);
    await me.tap('button', '播放发音');
    await me.notice('play', /^[a-z_0-9]+$/);
  },
  { edition: 'english' },
);

flow(
  'every second press plays a built-in sentence slowly',
  async (me) => {
    await enterAsGuest(me);
    await me.tap('tab', '详解');
    for (const speed of ['1', '0.7']) {
      await me.tap('button', '播放第 1 个例句');
      await me.notice('play', /^android\.resource:.+\/raw\/\w+$/);
      await me.notice('speed', speed);
    }
  },
  { edition: 'english' },
);

flow(
  'a word begins at the speed of the learner and is heard once',
  async (me) => {
    await enterAsLearner(me);
    await me.tap('button', '播放发音');
    await me.notice('play', /\.mp3$/);
    await me.notice('speed', '0.75');
  },
  { edition: 'english' },
);

flow('a Korean word speaks with the Korean voice', async (me) => {
  await enterAsGuest(me);
  await me.tap('button', '播放发音');
  await me.notice('speak', '안녕');
});

flow(
  'the words of the day play like a tape, and pause',
  async (me) => {
    await enterAsGuest(me);
    await me.tap('button', '收听');
    await me.tap('button', '播放');
    await me.notice('radio', 'hi');
    await me.tap('button', '暂停');
    await me.see('button', '播放');
  },
  { edition: 'english' },
);

flow(
  'a word that is pressed while another one plays can be paused, and so can the tape after a look at another tab',
  async (me) => {
    await enterAsGuest(me);
    await me.tap('button', '收听');
    await me.tap('button', '播放');
    await me.notice('radio', 'hi');
    await me.tap('button', /^please /);
    await me.notice('radio', 'please');
    await me.tap('button', '暂停');
    await me.tap('button', '学堂');
    await me.tap('button', '收听');
    await me.tap('button', '播放');
    await me.notice('radio', 'please');
    await me.tap('button', '暂停');
    await me.see('button', '播放');
  },
  { edition: 'english' },
);
