import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { hasSpeechLevels, type LessonLine, textOfLine } from '../../../courses/scenario/lines';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ON_TINT } from '../../../lessons/kit/academyTints';
import { AcademyText } from '../../../ui/AcademyText';
import { BookOpen, Lightbulb, RotateCcw } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';
import { ActionChip } from './controls';
import { LessonFrame } from './LessonFrame';
import type { OpenLesson } from './openLesson';
import { Player } from './Player';
import { Heading, LessonCard, Tip } from './pieces';

/** The room above the line that the page scrolls to. */
const ABOVE = 90;

/** The text, line by line. */
export function UnderstandPhase({ open }: { open: OpenLesson }) {
  const { t } = useUiLocale();
  const { palette: p, lesson, lines, session, change, playLessonAudio } = open;
  const { lineIndex, casualSpeech } = session;
  const speakers = [...new Set(lines.map(({ speaker }) => speaker))].join(' · ');

  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const current = useRef<View>(null);
  const isFirstLook = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each line comes into sight when its turn comes
  useEffect(() => {
    if (isFirstLook.current) {
      isFirstLook.current = false;
      return;
    }
    if (!content.current) return;
    current.current?.measureLayout(content.current, (_x, y) => {
      scroller.current?.scrollTo({ y: Math.max(0, y - ABOVE), animated: true });
    });
  }, [lineIndex]);

  const playLine = (index: number, wanted = false) => {
    const line = lines[index];
    if (line) playLessonAudio(textOfLine(line, casualSpeech), { id: line.id, wanted });
  };
  const goTo = (index: number) => {
    change({ lineIndex: index });
    playLine(index);
  };
  return (
    <LessonFrame
      ref={scroller}
      footer={<Player open={open} onGo={goTo} onPlay={() => playLine(lineIndex, true)} />}
    >
      <View ref={content} style={styles.page}>
        <View style={styles.head}>
          <View style={{ flex: 1, minWidth: 0 }}>
            <Heading p={p}>{lesson.coaching?.listenFor || lesson.body.title || open.typeLabel}</Heading>
            <AcademyText style={[styles.small, { color: p.ink3 }]}>
              {t('scenario.lesson.linesCount', { speakers, n: lines.length })}
            </AcademyText>
          </View>
          {hasSpeechLevels(lines) && <SpeechLevel open={open} />}
        </View>
        {lesson.body.context && (
          <AcademyText style={[styles.translation, { color: p.ink2 }]}>{lesson.body.context}</AcademyText>
        )}
        {lines.map((line, i) => (
          <View key={line.id} ref={i === lineIndex ? current : undefined}>
            {i < lines.length - 1 && <View style={[styles.thread, { backgroundColor: p.hairline }]} />}
            {i === lineIndex ? (
              <CurrentLine open={open} line={line} onReplay={() => playLine(i, true)} />
            ) : (
              <OtherLine open={open} line={line} onPress={() => goTo(i)} />
            )}
          </View>
        ))}
      </View>
    </LessonFrame>
  );
}

function SpeechLevel({ open: { palette: p, session, change } }: { open: OpenLesson }) {
  const { t } = useUiLocale();
  const levels = [
    { casualSpeech: false, label: t('scenario.lesson.polite') },
    { casualSpeech: true, label: t('scenario.lesson.casual') },
  ];
  return (
    <View role="tablist" style={[styles.levels, { backgroundColor: p.segment }]}>
      {levels.map(({ casualSpeech, label }) => {
        const isOn = casualSpeech === session.casualSpeech;
        return (
          <Tap
            key={label}
            role="tab"
            on={isOn}
            haptic="selection"
            room={{ top: 7, bottom: 7 }}
            onPress={() => change({ casualSpeech })}
            style={[styles.level, isOn && { backgroundColor: p.card }]}
          >
            <AcademyText style={[styles.small, { color: isOn ? p.ink : p.ink3, fontWeight: '700' }]}>
              {label}
            </AcademyText>
          </Tap>
        );
      })}
    </View>
  );
}

interface LineProps {
  open: OpenLesson;
  line: LessonLine;
}

function Avatar({ open: { palette: p }, line: { isLearner, speaker } }: LineProps) {
  const { t } = useUiLocale();
  const mark = isLearner ? t('scenario.lesson.me') : ([...speaker.trim()][0] ?? '·');
  return (
    <View aria-hidden style={[styles.avatar, { backgroundColor: isLearner ? p.tint : p.chip }]}>
      <AcademyText numberOfLines={1} style={[styles.small, { color: isLearner ? ON_TINT : p.ink2 }]}>
        {mark}
      </AcademyText>
    </View>
  );
}

function OtherLine({ open, line, onPress }: LineProps & { onPress(): void }) {
  const { palette: p, language, session } = open;
  return (
    <Tap onPress={onPress} style={styles.line}>
      <Avatar open={open} line={line} />
      <View style={{ flex: 1, minWidth: 0 }}>
        <AcademyText localize={false} lang={language} style={[styles.other, { color: p.muted }]}>
          {textOfLine(line, session.casualSpeech)}
        </AcademyText>
        <AcademyText style={[styles.small, { color: p.muted }]}>{line.translation}</AcademyText>
      </View>
    </Tap>
  );
}

function CurrentLine({ open, line, onReplay }: LineProps & { onReplay(): void }) {
  const { t } = useUiLocale();
  const { palette: p, lines, session, explain } = open;
  const text = textOfLine(line, session.casualSpeech);
  const { translation, note } = line;
  const count = `${session.lineIndex + 1} / ${lines.length}`;
  const speaker = line.isLearner ? t('scenario.lesson.you') : line.speaker;
  const label = `${speaker} · ${t('scenario.lesson.nowPlaying')}`;
  return (
    <LessonCard p={p}>
      <View style={styles.head}>
        <Avatar open={open} line={line} />
        <AcademyText style={[styles.small, { flex: 1, color: p.tint, fontWeight: '700' }]}>
          {label}
        </AcademyText>
        <Num style={[styles.small, { color: p.ink3 }]}>{count}</Num>
      </View>
      <TappableLookupText
        localize={false}
        inheritFont
        text={text}
        contextTranslation={translation}
        style={[styles.text, { color: p.ink }]}
      />
      <AcademyText style={[styles.translation, { color: p.ink2 }]}>{translation}</AcademyText>
      {note && (
        <Tip p={p} icon={Lightbulb}>
          <AcademyText style={[styles.small, { color: p.ink2 }]}>{note}</AcademyText>
        </Tip>
      )}
      <View style={styles.chips}>
        <ActionChip p={p} icon={RotateCcw} label={t('scenario.lesson.replay')} onPress={onReplay} />
        <ActionChip
          p={p}
          icon={BookOpen}
          label={t('scenario.lesson.detail')}
          haptic="selection"
          onPress={() => explain({ target: text, translation, note })}
        />
      </View>
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  small: { fontSize: 13, lineHeight: 19 },
  levels: { flexDirection: 'row', padding: 3, borderRadius: 12 },
  level: { minHeight: 30, paddingHorizontal: 12, borderRadius: 9, justifyContent: 'center' },
  line: { flexDirection: 'row', gap: 10, paddingHorizontal: 14, paddingVertical: 4, minHeight: 44 },
  /** From one avatar to the next. */
  thread: { position: 'absolute', top: 32, bottom: -16, left: 28, width: hairline },
  avatar: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  other: { fontSize: 15, lineHeight: 22 },
  text: { fontSize: 20, lineHeight: 31, fontWeight: '700' },
  translation: { fontSize: 15, lineHeight: 22 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
