import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { BookOpen, Sparkles } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { tint } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { MarkdownLite } from './MarkdownLite';
import type { GrammarReaderModule } from './readerModules';

interface Props {
  module: GrammarReaderModule;
  place: number;
  total: number;
}

export function ModulePage({ module, place, total }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const isIntro = module.type === 'intro';
  const Mark = isIntro ? Sparkles : BookOpen;
  const ground = { backgroundColor: tint(colors.accent, '1c') };
  return (
    <>
      <View style={styles.chips}>
        <View style={[styles.chip, ground]}>
          <Mark size={13} strokeWidth={2.3} color={colors.accentInk} />
          <AcademyText style={[styles.chipText, { color: colors.accentInk }]}>
            {isIntro ? t('study.intro') : t('study.moduleN', { n: place + 1 })}
          </AcademyText>
        </View>
        <Num style={[styles.chipText, { color: colors.ink3 }]}>
          {[place + 1, total].map(twoDigits).join(' / ')}
        </Num>
      </View>
      <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
        {module.title}
      </AcademyText>
      <View style={[styles.rule, { backgroundColor: colors.accent }]} />
      <MarkdownLite text={module.content} />
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderRadius: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
  chipText: { fontSize: 12, fontWeight: '700' },
  title: { fontSize: 21, lineHeight: 30, fontWeight: '900', marginTop: 8 },
  rule: { width: 34, height: 4, borderRadius: 2, marginTop: 4, marginBottom: 10 },
});
