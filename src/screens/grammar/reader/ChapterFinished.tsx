import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { GrammarChapter } from '../../../core/records/grammar';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useGrammarChapters } from '../../../lessons/grammar/useGrammar';
import { AcademyText } from '../../../ui/AcademyText';
import { Button } from '../../../ui/Button';
import { Trophy } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useGoBack } from '../../../ui/useGoBack';
import { nextGrammarChapter } from './nextGrammarChapter';

interface Props {
  chapter: GrammarChapter & { id: string };
  total: number;
  onReadAgain(): void;
}

/** The end of a chapter, and the way to the next one. */
export function ChapterFinished({ chapter, total, onReadAgain }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const goBack = useGoBack();
  const { data: chapters, isSuccess } = useGrammarChapters(chapter.subcategoryId);
  const next = nextGrammarChapter(chapters, chapter.id);
  const figures = [
    [String(total), t('study.modules')],
    ['100%', t('study.complete')],
    ['✓', t('study.passed')],
  ] as const;
  return (
    <View style={styles.page}>
      <View style={[academyCard(colors), styles.card]}>
        <View style={[styles.seal, { backgroundColor: tint(colors.amber, '24') }]}>
          <Trophy size={32} strokeWidth={2} color={colors.amberInk} />
        </View>
        <AcademyText style={[styles.small, { color: colors.ink3 }]}>{t('study.grammar')}</AcademyText>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {t('study.chapterComplete')}
        </AcademyText>
        <AcademyText numberOfLines={2} style={[styles.text, { color: colors.ink2 }]}>
          {t('study.chapterCompleteBody', { title: chapter.title, total })}
        </AcademyText>
        <View style={styles.figures}>
          {figures.map(([figure, label]) => (
            <View key={label} style={styles.figure}>
              <Num style={styles.number}>{figure}</Num>
              <AcademyText style={[styles.small, { color: colors.ink3 }]}>{label}</AcademyText>
            </View>
          ))}
        </View>
        <View style={styles.buttons}>
          <Button tone="ghost" label={t('study.readAgain')} onPress={onReadAgain} />
          <Button tone="ghost" label={t('study.backToList')} onPress={goBack} />
        </View>
        {next ? (
          <View style={styles.next}>
            <Button
              label={t('study.nextChapter')}
              spokenLabel={t('study.nextChapterA11y', { title: next.title })}
              onPress={() =>
                navigate('GrammarReader', { chapterId: next.id, title: next.title }, { pop: true })
              }
            />
          </View>
        ) : (
          isSuccess && (
            <AcademyText style={[styles.text, { color: colors.oliveInk }]}>
              {t('study.allChaptersDone')}
            </AcademyText>
          )
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  card: { width: '100%', maxWidth: 360, alignItems: 'center', padding: 22, gap: 6 },
  seal: { width: 66, height: 66, borderRadius: 33, alignItems: 'center', justifyContent: 'center' },
  small: { fontSize: 12, lineHeight: 17 },
  title: { fontSize: 21, lineHeight: 30, fontWeight: '900' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  figures: { flexDirection: 'row', gap: 22, marginVertical: 10 },
  figure: { alignItems: 'center' },
  number: { fontSize: 18, lineHeight: 26 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  next: { alignSelf: 'stretch', marginTop: 8 },
});
