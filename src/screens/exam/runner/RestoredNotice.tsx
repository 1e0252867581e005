import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Tells how many answers an earlier visit has left; a tap takes it away. */
export function RestoredNotice({ count }: { count: number }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [isRead, setRead] = useState(false);
  if (count === 0 || isRead) return null;
  return (
    <Tap onPress={() => setRead(true)} style={[styles.notice, { backgroundColor: colors.accentSoft }]}>
      <AcademyText style={[styles.text, { color: colors.accentInk }]}>
        {t('exam.draftRestored', { n: count })}
      </AcademyText>
    </Tap>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 12, borderRadius: 14 },
  text: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
