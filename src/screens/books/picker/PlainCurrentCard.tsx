import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { BookOpen } from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BookCover } from './BookCover';
import { InUseChip } from './InUseChip';

interface CardProps {
  picture: ReactNode;
  title: string;
  detail: string;
  chip?: ReactNode;
  children?: ReactNode;
}

function CurrentCard({ picture, title, detail, chip, children }: CardProps) {
  const { colors } = useAppTheme();
  return (
    <AppSheetCardGroup style={styles.card}>
      {picture}
      <View style={styles.texts}>
        {chip}
        <Text numberOfLines={1} style={[styles.title, { color: colors.ink }]}>
          {title}
        </Text>
        <Text numberOfLines={3} style={[styles.detail, { color: colors.ink3 }]}>
          {detail}
        </Text>
      </View>
      {children}
    </AppSheetCardGroup>
  );
}

/** Shown while the wrong answers are what is studied. */
export function WrongBookCard({ summary, settings }: { summary: string; settings: ReactNode }) {
  const { t } = useUiLocale();
  const picture = (
    <View aria-hidden style={styles.tile}>
      <BookOpen color="#FFFFFF" size={24} strokeWidth={2} />
    </View>
  );
  return (
    <CurrentCard picture={picture} title={t('study.wrongBook')} detail={summary} chip={<InUseChip />}>
      {settings}
    </CurrentCard>
  );
}

/** For a book that the catalogue does not list, or when there is none yet. */
export const UnlistedBookCard = ({ title, detail }: { title: string; detail: string }) => (
  <CurrentCard picture={<BookCover name={title} width={52} height={70} />} title={title} detail={detail} />
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 13, padding: 14 },
  tile: {
    width: 52,
    height: 70,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#C0503A',
  },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 3 },
  title: { fontSize: 15.5, lineHeight: 22, fontWeight: '700' },
  detail: { fontSize: 11.5, lineHeight: 17 },
});
