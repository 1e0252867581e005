import { useNavigation, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarChapters } from '../../../lessons/grammar/useGrammar';
import { AcademyRouteChapterHeader } from '../../../lessons/kit/AcademyRouteChapterHeader';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { AcademyRouteLessonRow } from '../../../lessons/kit/AcademyRouteLessonRow';
import { AcademyRouteListCard } from '../../../lessons/kit/AcademyRouteListCard';
import { useMemberPage } from '../../../lessons/kit/useMemberPage';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LibraryPage } from './LibraryPage';

/** The chapters of one topic. */
export function GrammarChaptersScreen() {
  const { subcategoryId, title } = useRoute().params as AcademyRoutes['GrammarChapters'];
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const openForMembers = useMemberPage();
  const answer = useGrammarChapters(subcategoryId);
  const name = title || t('study.grammarChapters');
  return (
    <LibraryPage
      title={name}
      meta={t('study.chaptersMeta', { count: answer.data?.length ?? 0 })}
      answer={answer}
      loading={t('study.loadingChapters')}
      empty={t('study.noChapters')}
    >
      {(chapters) => (
        <AcademyRouteListCard colors={colors}>
          <AcademyRouteChapterHeader
            eyebrow={t('study.chapter')}
            title={name}
            meta={String(chapters.length)}
            accent={colors.blue}
            colors={colors}
          />
          {chapters.map((chapter, i) => (
            <Fragment key={chapter.id}>
              <AcademyRouteHairline colors={colors} inset={i > 0} />
              <AcademyRouteLessonRow
                number={i + 1}
                title={chapter.title}
                titleLines={2}
                meta={chapter.summary}
                accent={colors.blue}
                colors={colors}
                onPress={() =>
                  openForMembers(() =>
                    navigate('GrammarReader', { chapterId: chapter.id, title: chapter.title }),
                  )
                }
              />
            </Fragment>
          ))}
        </AcademyRouteListCard>
      )}
    </LibraryPage>
  );
}
