/*
 * Lists grammar points of the Japanese starter course as rows that open the `StarterGrammar`
 * screen. The caller passes only ids; names and units are looked up in the course for the current
 * locale. Nothing is drawn, not even the heading, when no id leads to a known point.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getStarterGrammarCourse } from '../../../courses/grammarPoints';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** The Japanese grammar points that are built with the form. */
export function RelatedGrammar({ pointIds }: { pointIds: readonly string[] }) {
  const { colors, fonts } = useAppTheme();
  const { locale, t } = useUiLocale();
  const { navigate } = useNavigation();
  // The hooks above run before this return, because React needs the same hooks in the same order
  // on each render.
  if (pointIds.length === 0) return null;
  const known = getStarterGrammarCourse('ja', locale)?.points ?? [];
  // `?? []` makes `flatMap` drop an id the course doesn't know. The order of `pointIds` is kept,
  // not that of the course: with b and a known, the ids b, x, a give the rows b, a.
  const points = pointIds.flatMap((id) => known.find((point) => point.id === id) ?? []);
  // Also reached when there is no course for the locale, since `known` is then empty.
  if (points.length === 0) return null;
  return (
    <>
      <AcademyText role="heading" style={[styles.heading, { color: colors.ink }]}>
        {t('academy.specialty.relatedGrammar')}
      </AcademyText>
      <LessonCard style={styles.card}>
        {points.map(({ id, unitId, name, nameCn }) => (
          <Tap
            key={id}
            onPress={() => navigate('StarterGrammar', { unitId, pointId: id })}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={[styles.name, { color: colors.ink, fontFamily: fonts.content }]}>{name}</Text>
              <AcademyText style={[styles.title, { color: colors.ink2 }]}>{nameCn}</AcademyText>
            </View>
            <ChevronRight size={18} color={colors.ink3} />
          </Tap>
        ))}
      </LessonCard>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '800', marginTop: 4 },
  card: { gap: 0, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: 10 },
  texts: { flex: 1, minWidth: 0 },
  name: { fontSize: 16, lineHeight: 23, fontWeight: '700' },
  title: { fontSize: 13, lineHeight: 19 },
});
