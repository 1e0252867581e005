import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../../i18n/uiLocale';
import { TapSubject } from '../../../ui/doubleTap';
import { useIsSideways } from '../../../ui/FullPage';
import { BookOpen, ChevronLeft, ChevronRight } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { getStudyDesign } from '../../../ui/theme/studyDesign';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export interface FlipNavigationProps {
  index: number;
  /** Counts the whole list, loaded or not. */
  total: number;
  loadingNext?: boolean;
  detailsAvailable?: boolean;
  onPrevious(): void;
  onNext(): void;
  onDetail(): void;
}

export function FlipNavigation(props: FlipNavigationProps) {
  const { index, total, loadingNext = false, detailsAvailable = true } = props;
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const isFirst = index === 0 || loadingNext;
  const isLast = index + 1 >= total || loadingNext;
  const ink = (disabled: boolean) => (disabled ? colors.inkFaint : colors.ink2);
  const nextInk = isLast ? colors.inkFaint : colors.onAccent;
  return (
    <View style={useIsSideways() ? styles.column : [styles.row, { paddingBottom: Math.max(16, bottom) }]}>
      <NavigationButton disabled={isFirst} onPress={props.onPrevious}>
        <ChevronLeft color={ink(isFirst)} size={17} strokeWidth={2.4} />
        <Text style={[styles.text, { color: ink(isFirst) }]}>{t('study.browse.previous')}</Text>
      </NavigationButton>
      <NavigationButton
        isNarrow
        label={t('study.browse.detail')}
        disabled={!detailsAvailable}
        onPress={props.onDetail}
      >
        <BookOpen color={ink(!detailsAvailable)} size={18} strokeWidth={2.2} />
      </NavigationButton>
      <TapSubject value={`${index}`}>
        <NavigationButton
          fill={isLast ? undefined : colors.accent}
          disabled={isLast}
          busy={loadingNext}
          onPress={props.onNext}
        >
          <Text style={[styles.text, { color: nextInk }]}>{t('study.browse.next')}</Text>
          {loadingNext ? (
            <Spinner silent size="small" color={colors.accent} />
          ) : (
            <ChevronRight color={nextInk} size={17} strokeWidth={2.4} />
          )}
        </NavigationButton>
      </TapSubject>
    </View>
  );
}

interface ButtonProps {
  label?: string;
  isNarrow?: boolean;
  fill?: string;
  disabled: boolean;
  busy?: boolean;
  onPress(): void;
  children: ReactNode;
}

function NavigationButton({ isNarrow, fill, children, ...press }: ButtonProps) {
  const { isDark } = useAppTheme();
  const design = getStudyDesign(isDark);
  const isSideways = useIsSideways();
  return (
    <Tap
      {...press}
      haptic="selection"
      style={[
        styles.button,
        !isSideways && (isNarrow ? styles.narrow : styles.wide),
        { backgroundColor: fill ?? design.elevated, borderColor: fill ?? design.line },
      ]}
    >
      {children}
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  column: { width: 124, justifyContent: 'center', gap: 10 },
  button: {
    height: 50,
    borderRadius: 25,
    borderWidth: hairline,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  wide: { flex: 1 },
  narrow: { width: 58 },
  text: { fontSize: 14.5, lineHeight: 20, fontWeight: '700' },
});
