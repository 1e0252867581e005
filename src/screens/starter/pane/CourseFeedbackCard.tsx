import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { academyCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

const STARS = '★★★★★';

/** What learners have said of the course. */
export function CourseFeedbackCard() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <View style={[academyCard(colors), styles.card]}>
      <View style={styles.head}>
        <AcademyText aria-hidden style={{ fontSize: 13, color: colors.amber }}>
          {STARS}
        </AcademyText>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {t('starter.quest.reviews')}
        </AcademyText>
        <AcademyText style={[styles.tag, { color: colors.ink3, backgroundColor: colors.surfaceSoft }]}>
          {t('starter.quest.betaFeedback')}
        </AcademyText>
      </View>
      <View style={styles.row}>
        <QuoteCard
          avatar="字"
          quote="starter.feedback.routeQuote"
          meta="starter.feedback.routeMeta"
          ground={colors.accentSoft}
          ink={colors.accentInk}
        />
        <QuoteCard
          avatar="日"
          quote="starter.feedback.dailyQuote"
          meta="starter.feedback.dailyMeta"
          ground={colors.greenSoft}
          ink={colors.greenInk}
        />
      </View>
    </View>
  );
}

interface QuoteProps {
  avatar: string;
  quote: MessageKey;
  meta: MessageKey;
  ground: string;
  ink: string;
}

function QuoteCard({ avatar, quote, meta, ground, ink }: QuoteProps) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const quoted = `“${t(quote)}”`;
  return (
    <View style={[styles.quote, { backgroundColor: ground }]}>
      <AcademyText aria-hidden style={[styles.avatar, { color: ink, backgroundColor: colors.paper }]}>
        {avatar}
      </AcademyText>
      <AcademyText style={[styles.text, { color: colors.ink2 }]}>{quoted}</AcademyText>
      <AcademyText numberOfLines={2} style={[styles.meta, { color: ink }]}>
        {t(meta)}
      </AcademyText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '800' },
  tag: { fontSize: 11, lineHeight: 18, borderRadius: 9, paddingHorizontal: 7, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 10 },
  quote: { flex: 1, gap: 6, padding: 12, borderRadius: 14 },
  avatar: {
    width: 26,
    height: 26,
    lineHeight: 26,
    borderRadius: 13,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 12,
    fontWeight: '800',
  },
  text: { fontSize: 12.5, lineHeight: 19 },
  meta: { fontSize: 11, lineHeight: 15, fontWeight: '700' },
});
