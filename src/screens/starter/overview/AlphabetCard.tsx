import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import type { LetterLesson, StarterContent } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronDown, ChevronRight, ChevronUp } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  content: StarterContent;
  /** The finished lessons. */
  done: ReadonlySet<string>;
  letterDone: number;
  onOpenAll(): void;
  onLetter(lesson: LetterLesson, letter: string): void;
}

/** The alphabet, folded to the letters that come next. */
export function AlphabetCard({ content, done, letterDone, onOpenAll, onLetter }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { lessons, allLetters, letterStageTitle } = content;
  const [isExpanded, setExpanded] = useState(false);
  const nextGroup = lessons.find(({ id }) => !done.has(id));
  const shown = isExpanded ? lessons : [nextGroup ?? lessons.at(-1)].filter((lesson) => lesson !== undefined);
  const count = `${letterDone}/${allLetters.length}`;
  const Chevron = isExpanded ? ChevronUp : ChevronDown;
  return (
    <View style={academyCard(colors)}>
      <Tap label={t('starter.viewAllLetters')} onPress={onOpenAll} style={styles.head}>
        <Num style={{ fontSize: 13, color: colors.accentInk }}>{twoDigits(1)}</Num>
        <Text style={[styles.title, { color: colors.ink }]}>{letterStageTitle}</Text>
        <Num style={{ fontSize: 14, color: colors.ink2 }}>{count}</Num>
        <ChevronRight size={18} strokeWidth={2} color={colors.inkFaint} />
      </Tap>
      {shown.map((lesson) => (
        <LetterGroup
          key={lesson.id}
          lesson={lesson}
          isDone={done.has(lesson.id)}
          isNext={lesson === nextGroup}
          onLetter={onLetter}
        />
      ))}
      {lessons.length > 1 && (
        <Tap
          expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          style={[styles.more, { borderTopColor: colors.line }]}
        >
          <Text style={[styles.moreText, { color: colors.accentInk }]}>
            {isExpanded ? t('starter.collapseAlphabet') : t('starter.expandRest', { n: lessons.length - 1 })}
          </Text>
          <Chevron size={16} strokeWidth={2.2} color={colors.accentInk} />
        </Tap>
      )}
    </View>
  );
}

interface GroupProps {
  lesson: LetterLesson;
  isDone: boolean;
  /** Its first letter is the one to learn now. */
  isNext: boolean;
  onLetter: Props['onLetter'];
}

function LetterGroup({ lesson, isDone, isNext, onLetter }: GroupProps) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const { title, letters } = lesson;
  const count = `${isDone ? letters.length : 0}/${letters.length}`;
  return (
    <View style={styles.group}>
      <View style={styles.groupHead}>
        <Text style={[styles.groupTitle, { color: colors.ink2 }]}>{title}</Text>
        <Num style={{ fontSize: 12, color: colors.ink3 }}>{count}</Num>
      </View>
      <View style={styles.cells}>
        {letters.map(({ main, r }, i) => {
          const isCurrent = isNext && i === 0;
          const look = isDone
            ? { backgroundColor: colors.accentSoft }
            : isCurrent
              ? { backgroundColor: colors.accentSoft, borderWidth: 1.2, borderColor: colors.accent }
              : { backgroundColor: colors.academySurface };
          return (
            <Tap
              key={main}
              label={isCurrent ? t('starter.currentProgress', { char: main, roman: r }) : `${main} ${r}`}
              current={isCurrent}
              room={3}
              onPress={() => onLetter(lesson, main)}
              style={[styles.cell, look]}
            >
              <Text
                style={[
                  styles.letter,
                  { color: isDone || isCurrent ? colors.accentInk : colors.ink2, fontFamily: fonts.content },
                ]}
              >
                {main}
              </Text>
            </Tap>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingTop: 14,
    minHeight: 44,
  },
  title: { flex: 1, fontSize: 17, lineHeight: 24, fontWeight: '800' },
  group: { paddingHorizontal: 14, paddingTop: 10, paddingBottom: 6, gap: 8 },
  groupHead: { flexDirection: 'row', justifyContent: 'space-between' },
  groupTitle: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  cell: { minWidth: 44, minHeight: 44, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 19, lineHeight: 27 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minHeight: 44,
    marginTop: 8,
    borderTopWidth: hairline,
  },
  moreText: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
