import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import type { AcademyLesson, LessonExample } from '../../../courses/academyLessons';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck, Lightbulb, LightbulbOff, MessageCircle } from '../../../ui/icons';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LessonParagraph } from './LessonParagraph';

export type CoachingPart = 'start' | 'readMission' | 'personalTry' | 'takeaway';

interface Props {
  coaching: NonNullable<AcademyLesson['coaching']>;
  examples: LessonExample[];
  part: CoachingPart;
}

/** What the lesson is for, what to listen for, how to try it oneself and what to keep. */
export function AcademyLessonCoaching({ coaching, examples, part }: Props) {
  const focus = examples[coaching.focusExample];
  if (part === 'readMission') return <Note title="scenario.readMission" text={coaching.listenFor} />;
  if (part === 'takeaway') return <Note title="scenario.takeaway" text={coaching.takeaway} />;
  if (part === 'personalTry') return <PersonalTry coaching={coaching} focus={focus} />;
  return <Start coaching={coaching} focus={focus} />;
}

type Focus = LessonExample | undefined;

function Start({ coaching, focus }: { coaching: Props['coaching']; focus: Focus }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={styles.column}>
      <View style={[academyCard(colors), styles.card]}>
        <AcademyText style={[styles.intro, { color: colors.ink }]}>{coaching.intro}</AcademyText>
        <AcademyText style={[styles.small, { color: colors.ink3 }]}>{coaching.objective}</AcademyText>
      </View>
      {focus && (
        <>
          <View style={styles.row}>
            <MessageCircle size={16} color={colors.ink2} />
            <AcademyText role="heading" style={[styles.heading, { color: colors.ink2 }]}>
              {t('scenario.startHere')}
            </AcademyText>
          </View>
          <FocusExample focus={focus} />
          <LessonParagraph>{coaching.focusReason}</LessonParagraph>
        </>
      )}
    </View>
  );
}

function PersonalTry({ coaching, focus }: { coaching: Props['coaching']; focus: Focus }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [hinted, setHinted] = useState(false);
  const Bulb = hinted ? LightbulbOff : Lightbulb;
  const label = t(hinted ? 'scenario.hideHint' : 'scenario.showHint');
  return (
    <View style={styles.column}>
      <Note title="scenario.personalTry" text={coaching.personalPrompt} />
      <Tap
        label={label}
        expanded={hinted}
        onPress={() => setHinted(!hinted)}
        style={[styles.row, styles.hint]}
      >
        <Bulb size={17} color={colors.oliveInk} />
        <AcademyText style={[styles.heading, { color: colors.oliveInk }]}>{label}</AcademyText>
      </Tap>
      {hinted && focus && <FocusExample focus={focus} />}
      {hinted && <LessonParagraph>{coaching.hint}</LessonParagraph>}
      <View style={[academyCard(colors), styles.card]}>
        {coaching.checkpoints.map((checkpoint) => (
          <View key={checkpoint} style={styles.row}>
            <CircleCheck size={16} color={colors.ink3} />
            <AcademyText style={[styles.small, styles.fill, { color: colors.ink2 }]}>
              {checkpoint}
            </AcademyText>
          </View>
        ))}
      </View>
    </View>
  );
}

function FocusExample({ focus }: { focus: NonNullable<Focus> }) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <AcademyText
        localize={false}
        lang={getLearningLanguage()}
        selectable
        style={[styles.sentence, { color: colors.ink, fontFamily: fonts.content }]}
      >
        {focus.sentence}
      </AcademyText>
      <AcademyText style={[styles.small, { color: colors.ink3 }]}>{focus.translation}</AcademyText>
    </View>
  );
}

function Note({ title, text }: { title: MessageKey; text: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={[styles.note, { backgroundColor: colors.oliveSoft, borderColor: colors.line }]}>
      <AcademyText style={[styles.heading, { color: colors.oliveInk }]}>{t(title)}</AcademyText>
      <AcademyText style={[styles.large, { color: colors.ink }]}>{text}</AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  card: { padding: 14, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  hint: { minHeight: 44 },
  intro: { fontSize: 19, lineHeight: 27, fontWeight: '800' },
  heading: { fontSize: 13, lineHeight: 18, fontWeight: '800' },
  small: { fontSize: 13, lineHeight: 20 },
  large: { fontSize: 16, lineHeight: 24 },
  sentence: { fontSize: 18, lineHeight: 26 },
  note: { padding: 14, gap: 4, borderRadius: 16, borderWidth: hairline },
});
