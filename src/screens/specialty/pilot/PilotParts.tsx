import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { AcademyText } from '../../../ui/AcademyText';
import { HeaderButton } from '../../../ui/HeaderButton';
import { Square } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { PilotAnswers } from './usePilotAnswers';
import type { PilotPlayback } from './usePilotPlayback';

/** While a recording plays, it can be stopped from here. */
export function PilotHeader({ title, playback }: { title: string; playback: PilotPlayback }) {
  const { t } = useUiLocale();
  return (
    <AcademySubpageHeader
      title={title}
      right={
        playback.isBusy && (
          <HeaderButton icon={Square} accessibilityLabel={t('thaiPilot.stop')} onPress={playback.stop} />
        )
      }
    />
  );
}

export function Score({ score: { answered, correct, total } }: { score: PilotAnswers }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <Text live="status" style={[styles.score, { color: colors.ink2 }]}>
      {t('thaiPilot.score', { answered, correct, total })}
    </Text>
  );
}

export function Notice({ children }: { children: string | null }) {
  const { colors } = useAppTheme();
  return (
    <Text live="status" style={[styles.caption, { color: colors.ink2 }]}>
      {children}
    </Text>
  );
}

export function Caption({ children }: { children: string }) {
  const { colors } = useAppTheme();
  return <AcademyText style={[styles.caption, { color: colors.ink3 }]}>{children}</AcademyText>;
}

export function Paragraph({ children }: { children: string }) {
  const { colors } = useAppTheme();
  return <AcademyText style={[styles.paragraph, { color: colors.ink }]}>{children}</AcademyText>;
}

const styles = StyleSheet.create({
  score: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  caption: { fontSize: 12, lineHeight: 18 },
  paragraph: { fontSize: 15, lineHeight: 23 },
});
