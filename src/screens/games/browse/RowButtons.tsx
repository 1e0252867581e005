import { StyleSheet, View } from 'react-native';
import type { QuickBrowseItem } from '../../../core/records/study';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Check, Info, Undo2, Volume2 } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { toast } from '../../../ui/toasts';
import { BrowseButton } from './BrowseButton';
import { playWord } from './playWord';

export interface RowProps {
  item: QuickBrowseItem;
  /** Whether its meaning shows. */
  isOpen: boolean;
  /** The learner's own texts are not translated. */
  isOwnText: boolean;
  /** No word can be marked at the moment. */
  isLocked: boolean;
  /** This word is being marked. */
  isChanging: boolean;
  onReveal(item: QuickBrowseItem): void;
  onDetail(item: QuickBrowseItem): void;
  onMastery(item: QuickBrowseItem): void;
}

type Props = Pick<RowProps, 'item' | 'isOpen' | 'isLocked' | 'isChanging' | 'onDetail' | 'onMastery'>;

export function RowButtons({ item, isOpen, isLocked, isChanging, onDetail, onMastery }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { word, status } = item;
  const isMastered = status === 'mastered';
  const Sign = isMastered ? Undo2 : Check;
  return (
    <View style={styles.buttons}>
      {/* Its place stays free, so that the others never move. */}
      <View aria-hidden={!isOpen} style={!isOpen && styles.away}>
        <BrowseButton
          size={32}
          label={t('study.quick.details')}
          disabled={!isOpen}
          onPress={() => onDetail(item)}
        >
          <Info color={colors.ink2} size={15} strokeWidth={2.2} />
        </BrowseButton>
      </View>
      <BrowseButton
        label={t('study.quick.play', { word })}
        onPress={() => void playWord(item).catch((error: Error) => toast.error(error.message))}
      >
        <Volume2 color={colors.ink2} size={15} strokeWidth={2.2} />
      </BrowseButton>
      <BrowseButton
        active={isMastered}
        label={`${word}, ${t(isMastered ? 'study.quick.restore' : 'study.quick.master')}`}
        disabled={isLocked}
        busy={isChanging}
        onPress={() => onMastery(item)}
      >
        {isChanging ? (
          <Spinner silent size="small" color={colors.accentInk} />
        ) : (
          <Sign color={isMastered ? colors.accentInk : colors.inkFaint} size={16} strokeWidth={2.6} />
        )}
      </BrowseButton>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  away: { opacity: 0, pointerEvents: 'none' },
});
