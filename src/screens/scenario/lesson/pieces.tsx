import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import type { Icon } from '../../../ui/icons';
import { tint } from '../../../ui/styleHelpers';
import { TappableLookupText } from '../../../words/lookup/TappableLookupText';
import { DetailButton, PlayButton } from './controls';
import type { LessonPalette } from './lessonPalette';
import type { OpenLesson } from './openLesson';
import { quotedParts } from './quotes';

export function LessonCard({ p, children }: { p: LessonPalette; children: ReactNode }) {
  return <View style={[styles.card, { backgroundColor: p.card, borderColor: p.ring }]}>{children}</View>;
}

export function Heading({ p, children }: { p: LessonPalette; children: string }) {
  return (
    <AcademyText role="heading" style={[styles.heading, { color: p.ink }]}>
      {children}
    </AcademyText>
  );
}

interface TipProps {
  p: LessonPalette;
  icon: Icon;
  title?: string;
  children: ReactNode;
}

export function Tip({ p, icon: Drawing, title, children }: TipProps) {
  return (
    <View style={[styles.tip, { backgroundColor: tint(p.amber, '14') }]}>
      <Drawing size={16} color={p.amber} />
      <View style={{ flex: 1, minWidth: 0 }}>
        {title && <AcademyText style={[styles.tipTitle, { color: p.amber }]}>{title}</AcademyText>}
        {children}
      </View>
    </View>
  );
}

interface SentenceProps {
  open: OpenLesson;
  id: string;
  target: string;
  translation: string;
}

/** A sentence to hear and to look into. */
export function SentenceRow({ open, id, target, translation }: SentenceProps) {
  const { t } = useUiLocale();
  const { palette: p, language, playLessonAudio, playingId, explain } = open;
  return (
    <View style={styles.sentence}>
      <View style={{ flex: 1, minWidth: 0 }}>
        <AcademyText localize={false} lang={language} style={[styles.target, { color: p.ink }]}>
          {target}
        </AcademyText>
        <AcademyText style={[styles.translation, { color: p.ink3 }]}>{translation}</AcademyText>
      </View>
      <DetailButton
        p={p}
        label={t('scenario.lesson.detail')}
        onPress={() => explain({ target, translation })}
      />
      <PlayButton
        p={p}
        playing={playingId === id}
        onPress={() => playLessonAudio(target, { id, wanted: true })}
      />
    </View>
  );
}

interface ExplanationProps {
  open: OpenLesson;
  text: string;
  style?: object;
}

/** A text in the learner's language, in which the words of the lesson can be pressed. */
export function Explanation({ open, text, style }: ExplanationProps) {
  const { lines, lesson } = open;
  const own = [
    ...lines.flatMap(({ target, casualTarget = '' }) => [target, casualTarget]),
    ...lesson.expressions.map(({ target }) => target),
    ...lesson.vocabulary.flatMap(({ term, passageCue = '' }) => [term, passageCue]),
  ];
  return (
    <AcademyText style={[styles.text, { color: open.palette.ink2 }, style]}>
      {quotedParts(text, own).map((part, i) =>
        part.isQuoted ? (
          <TappableLookupText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece has no identity beyond its place
            key={i}
            localize={false}
            inheritFont
            text={part.text}
            style={[styles.text, style]}
          />
        ) : (
          part.text
        ),
      )}
    </AcademyText>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 10, borderRadius: 18, borderWidth: 0.6 },
  heading: { fontSize: 16, lineHeight: 23, fontWeight: '800' },
  tip: { flexDirection: 'row', gap: 9, padding: 12, borderRadius: 14 },
  tipTitle: { fontSize: 13, lineHeight: 19, fontWeight: '800' },
  sentence: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  target: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
  translation: { fontSize: 13, lineHeight: 19 },
  text: { fontSize: 14, lineHeight: 21 },
});
