import { useState } from 'react';
import type { StarterContent } from '../../../courses/starter/letters/letterRecords';
import { packProgress } from '../../../courses/starter/letters/packProgress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Grid } from '../../../ui/Grid';
import { useBackKey } from '../../../ui/layers/useBackKey';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent, useStarterDone } from '../useStarterContent';
import { PackCard } from './PackCard';
import { PackWords } from './PackWords';

/** The first words, by theme. */
export function StarterVocabularyScreen() {
  const { t } = useUiLocale();
  const content = useStarterContent();
  return content ? <Packs content={content} /> : <StarterSubpage title={t('starter.basicVocab')} />;
}

function Packs({ content: { vocabPacks, ttsLang } }: { content: StarterContent }) {
  const { t } = useUiLocale();
  const done = useStarterDone('vocab');
  const [openId, setOpenId] = useState('');
  const open = vocabPacks.find(({ id }) => id === openId);
  // The way back leads to the themes first.
  useBackKey(() => {
    setOpenId('');
    return true;
  }, open !== undefined);
  const learned = vocabPacks.reduce((sum, pack) => sum + packProgress(pack, done).learned, 0);
  const total = vocabPacks.reduce((sum, { words }) => sum + words.length, 0);
  return (
    <StarterSubpage
      title={t('starter.basicVocab')}
      meta={t('starter.themePacks', { done: learned, total })}
      onBack={open && (() => setOpenId(''))}
    >
      {open ? (
        <PackWords pack={open} done={done} ttsLang={ttsLang} onClose={() => setOpenId('')} />
      ) : (
        <Grid columns={2}>
          {vocabPacks.map((pack, i) => (
            <PackCard
              key={pack.id}
              pack={pack}
              tone={i % 2 === 0 ? 'starter' : 'exam'}
              {...packProgress(pack, done)}
              onPress={() => setOpenId(pack.id)}
            />
          ))}
        </Grid>
      )}
    </StarterSubpage>
  );
}
