import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Button } from '../../../ui/Button';
import { BadgeCheck, BookOpen, CloudOff } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useRadioPalette } from '../device/palette';
import { useRadio } from '../state/radioStore';
import { retryLists } from '../state/sync';
import { whyEmpty } from './tapePlace';
import { WalkmanSkeleton } from './WalkmanSkeleton';

const SAYINGS = {
  failed: { Icon: CloudOff, title: 'radio.syncRetry' },
  known: { Icon: BadgeCheck, title: 'radio.allKnown' },
  none: { Icon: BookOpen, title: 'radio.noWords' },
} as const;

/** Shown instead of words: while they load, when they could not be read, when all are known, or when there are none. */
export function EmptyTapeView() {
  const { t } = useUiLocale();
  const { line, mute, ink, accent } = useRadioPalette();
  const why = useRadio(whyEmpty);
  if (why === 'loading') return <WalkmanSkeleton color={line} label={t('radio.syncing')} labelColor={mute} />;
  const { Icon, title } = SAYINGS[why];
  return (
    <View style={styles.view}>
      <Icon color={accent} size={30} strokeWidth={1.8} />
      <Text style={[styles.title, { color: ink }]}>{t(title)}</Text>
      {why === 'failed' ? (
        <Button label={t('common.retry')} onPress={retryLists} />
      ) : (
        <Text style={[styles.hint, { color: mute }]}>{t('radio.newWordsHint')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700', textAlign: 'center' },
  hint: { fontSize: 12.5, lineHeight: 18, textAlign: 'center' },
});
