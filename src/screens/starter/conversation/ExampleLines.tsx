import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CourseLesson } from '../../../courses/starter/courseRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyRouteHairline } from '../../../lessons/kit/AcademyRouteHairline';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SpokenLine } from './SpokenLine';

interface Props {
  lesson: Pick<CourseLesson, 'grammarExamples'>;
  ttsLang: string;
  /** Says before each meaning that it is one. */
  isNamed?: boolean;
}

/** The sentences in which a lesson shows its pattern. */
export function ExampleLines({ lesson, ttsLang, isNamed = false }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  if (lesson.grammarExamples.length === 0) return null;
  return (
    <View style={[academyCard(colors), styles.card]}>
      {lesson.grammarExamples.map(({ text, reading, meaning }, i) => {
        const shown = meaning.trim() || t('adv.exampleFallback');
        return (
          <Fragment key={text}>
            {i > 0 && <AcademyRouteHairline colors={colors} />}
            <SpokenLine
              text={text}
              reading={reading}
              meaning={shown}
              shownMeaning={isNamed ? t('adv.cnPrefix', { meaning: shown }) : shown}
              ttsLang={ttsLang}
            />
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 14, gap: 12 } });
