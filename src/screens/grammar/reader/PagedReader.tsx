import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GrammarChapter } from '../../../core/records/grammar';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useCompleteGrammarChapter } from '../../../lessons/grammar/useGrammar';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { EmptyState } from '../../../ui/EmptyState';
import { CONTENT_WIDTH } from '../../../ui/responsive';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { ChapterFinished } from './ChapterFinished';
import { ChapterHead } from './ChapterHead';
import { FavoriteButton } from './FavoriteButton';
import { ModulePage } from './ModulePage';
import { ReaderNavigation } from './ReaderNavigation';
import { readerModules } from './readerModules';

/** A chapter that is written as a text, part by part. */
export function PagedReader({ chapter }: { chapter: GrammarChapter & { id: string } }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const complete = useCompleteGrammarChapter();
  const [place, setPlace] = useState(0);
  const [isFinished, setFinished] = useState(false);
  const modules = useMemo(() => readerModules(chapter, t), [chapter, t]);
  const module = modules[place];
  const meta = module ? `${place + 1}/${modules.length} · ${module.title}` : t('study.chapterStudy');
  const goOn = () => {
    if (place < modules.length - 1) setPlace(place + 1);
    else if (complete(chapter.id)) setFinished(true);
    else toast.error(t('profile.saveFailed'));
  };
  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <AcademySubpageHeader title={chapter.title} meta={meta} right={<FavoriteButton chapter={chapter} />} />
      {!module ? (
        <EmptyState title={t('study.noContent')} />
      ) : isFinished ? (
        <ChapterFinished
          chapter={chapter}
          total={modules.length}
          onReadAgain={() => {
            setFinished(false);
            setPlace(0);
          }}
        />
      ) : (
        <>
          <ChapterHead chapter={chapter} place={place} total={modules.length} />
          {/* Each part begins at its top. */}
          <ScrollView key={place} style={styles.fill} contentContainerStyle={styles.page}>
            <View style={[academyCard(colors), styles.column]}>
              <ModulePage module={module} place={place} total={modules.length} />
            </View>
          </ScrollView>
          <ReaderNavigation place={place} total={modules.length} onGo={setPlace} onNext={goOn} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  page: { alignItems: 'center', padding: 14, paddingBottom: 32 },
  column: { width: '100%', maxWidth: CONTENT_WIDTH.prose, padding: 16, gap: 4 },
});
