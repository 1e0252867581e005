import { useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { focusAfterKey } from '../../../platform/keyboardFocus';
import { AcademyText } from '../../../ui/AcademyText';
import { LiveView } from '../../../ui/LiveView';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** Tells how many answers an earlier visit has left; a tap takes it away. */
export function RestoredNotice({ count }: { count: number }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const [isRead, setRead] = useState(false);
  const place = useRef<View>(null);
  if (count === 0) return null;
  function takeAway(): void {
    setRead(true);
    focusAfterKey(place.current);
  }
  return (
    <LiveView ref={place} live="status">
      {!isRead && (
        <Tap onPress={takeAway} style={[styles.notice, { backgroundColor: colors.accentSoft }]}>
          <AcademyText style={[styles.text, { color: colors.accentInk }]}>
            {t('exam.draftRestored', { n: count })}
          </AcademyText>
        </Tap>
      )}
    </LiveView>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 12, borderRadius: 14 },
  text: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
