import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ArrowRight, Gamepad2, PenLine } from '../../../ui/icons';
import { KrDockButton } from './KrDockButton';
import type { ResultLayoutProps } from './resultProps';

/** The ways on from the result page. */
export function ResultDock(props: ResultLayoutProps) {
  const { loadingNextBatch, continueLabel, onMoreGames } = props;
  const { t } = useUiLocale();
  const count = props.figures.weak.length;
  return (
    <View style={styles.dock}>
      {count > 0 && (
        <KrDockButton
          label={t('study.kr.result.rewriteWeak', { count })}
          accessibilityLabel={t('study.retryUnmasteredA11y', { count })}
          disabled={loadingNextBatch}
          icon={(color) => <PenLine size={16} strokeWidth={2.2} color={color} />}
          onPress={props.onRetryAgain}
        />
      )}
      {onMoreGames && (
        <KrDockButton
          label={t('study.moreGames')}
          icon={(color) => <Gamepad2 size={16} strokeWidth={2.2} color={color} />}
          onPress={onMoreGames}
        />
      )}
      <KrDockButton
        primary
        label={loadingNextBatch ? t('study.nextBatchLoading') : (continueLabel ?? t('study.kr.result.again'))}
        disabled={loadingNextBatch}
        icon={(color) => <ArrowRight size={16} strokeWidth={2.4} color={color} />}
        onPress={props.onContinueNextBatch}
      />
    </View>
  );
}

const styles = StyleSheet.create({ dock: { flexDirection: 'row', gap: 8 } });
