import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CourseLesson, StarterCourse } from '../../../courses/starter/courseRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { LearningText } from '../../../lessons/kit/LearningText';
import { SentenceSpeakButton } from '../../../lessons/kit/SentenceSpeakButton';
import { AcademyText } from '../../../ui/AcademyText';
import { TapSubject } from '../../../ui/doubleTap';
import { EmptyState } from '../../../ui/EmptyState';
import { useIsSideways } from '../../../ui/FullPage';
import { CircleCheck, RotateCcw } from '../../../ui/icons';
import { Screen } from '../../../ui/Screen';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { WriteCanvas, type WriteCanvasHandle } from '../../../writing/pad/WriteCanvas';
import { RunnerButton } from '../lesson/RunnerButton';
import { PadFrame } from '../PadFrame';
import {
  courseHandwritingItems,
  readCourseHandwritingProgress,
  writeCourseHandwritingProgress,
} from './handwritingProgress';
import { ItemChips } from './ItemChips';

interface Props {
  lesson: CourseLesson;
  course: StarterCourse;
  onLeave(): void;
}

export function HandwritingPage({ lesson, course: { lang, ttsLang }, onLeave }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isSideways = useIsSideways();
  const pad = useRef<WriteCanvasHandle>(null);
  const items = courseHandwritingItems(lesson);
  const [marked, setMarked] = useState(() => readCourseHandwritingProgress(lang, lesson.id).completedItemIDs);
  const firstOpen = (ids: readonly string[]) => items.findIndex(({ id }) => !ids.includes(id));
  // Null when everything is written and the learner has not begun again.
  const [place, setPlace] = useState<number | null>(() => {
    const open = firstOpen(marked);
    return open >= 0 ? open : null;
  });
  const written = items.filter(({ id }) => marked.includes(id)).length;
  const label = t(lang === 'th' ? 'starter.keyExpr' : 'starter.vocabAtom');
  const item = place === null ? undefined : items[place];

  function markCurrent(): void {
    if (!item || place === null) return;
    const ids = [...new Set([...marked, item.id])];
    if (!writeCourseHandwritingProgress(lang, lesson.id, ids)) {
      toast.error(t('profile.saveFailed'));
      return;
    }
    setMarked(ids);
    pad.current?.clear();
    const open = firstOpen(ids);
    // A second round goes through all items in order.
    const isAgain = written === items.length;
    if (isAgain) setPlace(place + 1 < items.length ? place + 1 : null);
    else setPlace(open >= 0 ? open : null);
  }

  if (items.length === 0) {
    return (
      <Screen header={<AcademySubpageHeader title={lesson.title} subtitle={t('starter.inLessonWrite')} />}>
        <EmptyState title={t('starter.noWriteItems', { label })} body={t('starter.noWriteBody')} />
      </Screen>
    );
  }
  return (
    <Screen
      scroll="whenLow"
      header={
        <AcademySubpageHeader
          title={lesson.title}
          subtitle={t('starter.writeMeta', { label })}
          meta={`${written}/${items.length}`}
        />
      }
      contentStyle={[{ paddingBottom: 20 }, isSideways && { minHeight: 0 }]}
    >
      {item ? (
        <>
          <ItemChips items={items} current={item.id} marked={marked} onChoose={setPlace} />
          <View style={[styles.page, isSideways && styles.sideways]}>
            <View style={[academyCard(colors), styles.item, isSideways && styles.aside]}>
              <View style={styles.fill}>
                <LearningText style={styles.front}>{item.front}</LearningText>
                {item.reading && (
                  <LearningText style={[styles.small, { color: colors.ink3 }]}>{item.reading}</LearningText>
                )}
                <AcademyText style={[styles.meaning, { color: colors.ink2 }]}>{item.meaning}</AcademyText>
              </View>
              <SentenceSpeakButton text={item.speakText} lang={ttsLang} color={colors.accentInk} />
            </View>
            <PadFrame least={isSideways ? 0 : 200}>
              <WriteCanvas
                ref={pad}
                embedded
                hint={item.front}
                language={lang}
                backgroundColor="transparent"
                onStrokeEnd={() => {}}
              />
            </PadFrame>
          </View>
          <View style={styles.row}>
            <Tap
              label={t('starter.rewrite')}
              onPress={() => pad.current?.clear()}
              style={[styles.clear, { borderColor: colors.line }]}
            >
              <RotateCcw size={17} strokeWidth={2.3} color={colors.ink2} />
            </Tap>
            <TapSubject value={item.id}>
              <RunnerButton label={t('starter.finishThis')} onPress={markCurrent} />
            </TapSubject>
          </View>
        </>
      ) : (
        <View style={[academyCard(colors), styles.finished]}>
          <CircleCheck size={44} strokeWidth={1.9} color={colors.olive} />
          <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
            {t('starter.writeFinished', { label })}
          </AcademyText>
          <AcademyText style={[styles.meaning, { color: colors.ink3 }]}>
            {t('starter.writeLocal')}
          </AcademyText>
          <View style={styles.stack}>
            <RunnerButton label={t('starter.backToStarter')} onPress={onLeave} />
            <RunnerButton quiet label={t('starter.rewrite')} onPress={() => setPlace(0)} />
          </View>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  // The buttons stand right below the pad, which does not fill a tall window.
  page: { flex: 1, maxHeight: 492, gap: 10 },
  sideways: { flexDirection: 'row' },
  aside: { width: 200 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
  front: { fontSize: 22, lineHeight: 31, fontWeight: '900' },
  small: { fontSize: 13, lineHeight: 19 },
  meaning: { fontSize: 14, lineHeight: 21 },
  row: { flexDirection: 'row', gap: 10, paddingTop: 6 },
  clear: {
    width: 50,
    height: 50,
    borderWidth: 1,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  finished: { alignItems: 'center', gap: 10, padding: 22 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '900', textAlign: 'center' },
  stack: { alignSelf: 'stretch', gap: 8, paddingTop: 6 },
});
