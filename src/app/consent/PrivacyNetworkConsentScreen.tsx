import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AuthTopBar } from '../../auth/kit/headings';
import { LegalReader } from '../../auth/legal/LegalReader';
import type { LegalDocumentKind } from '../../auth/legal/legalDocumentKind';
import { getAppConfig } from '../../core/edition';
import { useUiLocale } from '../../i18n/uiLocale';
import { OPERATOR_NAME } from '../../platform/buildSettings';
import { appAlert } from '../../ui/alerts';
import { GradientPill } from '../../ui/GradientPill';
import { ArrowRight, FileText, Hand, ShieldCheck } from '../../ui/icons';
import { useBackKey } from '../../ui/layers/useBackKey';
import { CONTENT_WIDTH } from '../../ui/responsive';
import { ScenicBackground } from '../../ui/ScenicBackground';
import { glassCircle, tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { CONSENT_GREETINGS } from './greetings';
import { LegalChip } from './LegalChip';

interface Props {
  /** The learner has agreed, and what comes next is on its way. */
  isOpening: boolean;
  onAgree: () => void;
}

/** The first screen on a device. Nothing behind it exists yet, so nothing can use the network. */
export function PrivacyNetworkConsentScreen({ isOpening, onAgree }: Props) {
  const { t } = useUiLocale();
  const { top } = useSafeAreaInsets();
  const [reading, setReading] = useState<LegalDocumentKind | null>(null);

  function disagree(): boolean {
    appAlert(t('auth.consent.disagreeAlert.title'), t('auth.consent.disagreeAlert.message'), [
      { text: t('auth.consent.viewPrivacy'), onPress: () => setReading('privacy') },
      { text: t('common.back'), style: 'cancel' },
    ]);
    return true;
  }
  useBackKey(disagree);

  return (
    <View style={{ flex: 1 }}>
      <ScenicBackground />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingTop: top + 14 }]}
      >
        <Hero />
        <Panel isOpening={isOpening} onAgree={onAgree} onDisagree={disagree} onRead={setReading} />
      </ScrollView>
      <LegalReader kind={reading} onClose={() => setReading(null)} />
    </View>
  );
}

function Hero() {
  const { t } = useUiLocale();
  const theme = useAppTheme();
  const { colors } = theme;
  const { variant, languageCode } = getAppConfig();
  return (
    <View style={styles.hero}>
      <AuthTopBar
        trailing={
          <View aria-hidden style={glassCircle(colors, 34)}>
            <Hand size={16} strokeWidth={2.1} color={colors.accentInk} />
          </View>
        }
      />
      <View style={styles.greeting}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          lang={languageCode}
          style={{
            color: colors.ink,
            fontFamily: theme.fonts.contentBlack || fonts.uiBold,
            fontSize: 40,
            lineHeight: 56,
            fontWeight: '900',
          }}
        >
          {CONSENT_GREETINGS[variant]}
        </Text>
        <Text style={{ fontSize: 15, lineHeight: 23, color: colors.ink2 }}>
          {t('auth.consent.heroSubtitle')}
        </Text>
      </View>
    </View>
  );
}

interface PanelProps extends Props {
  onDisagree: () => void;
  onRead: (kind: LegalDocumentKind) => void;
}

function Panel({ isOpening, onAgree, onDisagree, onRead }: PanelProps) {
  const { t } = useUiLocale();
  const { isDark, colors } = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const termsTitle = t('auth.legal.termsTitle');
  const privacyTitle = t('auth.legal.privacyTitle');
  return (
    <View
      style={[
        styles.panel,
        {
          marginBottom: Math.max(10, bottom),
          backgroundColor: isDark ? 'rgba(28,27,23,0.94)' : 'rgba(245,244,240,0.94)',
          borderColor: isDark ? 'rgba(255,255,255,0.16)' : 'rgba(255,255,255,0.7)',
        },
      ]}
    >
      <View style={styles.head}>
        <View style={[styles.chip, { backgroundColor: tint(colors.accent, isDark ? '33' : '24') }]}>
          <Text style={[styles.chipText, { color: colors.accentInk }]}>{t('auth.consent.firstUse')}</Text>
        </View>
        <Text numberOfLines={1} style={[styles.operator, { color: colors.ink3 }]}>
          {OPERATOR_NAME}
        </Text>
      </View>
      <View style={{ gap: 4 }}>
        <Text accessibilityRole="header" style={[styles.title, { color: colors.ink }]}>
          {t('auth.consent.title')}
        </Text>
        <Text style={[styles.subtitle, { color: colors.ink3 }]}>{t('auth.consent.subtitle')}</Text>
      </View>
      <Text style={[styles.body, { color: colors.ink2 }]}>{t('auth.consent.body')}</Text>
      <View style={styles.documents}>
        <LegalChip
          icon={FileText}
          title={termsTitle}
          tintColor="#4A6DA7"
          accessibilityLabel={t('auth.consent.viewDocument', { title: termsTitle })}
          onPress={() => onRead('terms')}
        />
        <LegalChip
          icon={ShieldCheck}
          title={privacyTitle}
          tintColor={colors.accentInk}
          accessibilityLabel={t('auth.consent.viewDocument', { title: privacyTitle })}
          onPress={() => onRead('privacy')}
        />
      </View>
      <GradientPill
        height={48}
        label={t('auth.consent.agree')}
        loading={isOpening}
        gradientColors={[colors.accent, colors.accent]}
        accentShadowColor={colors.accent}
        iconRight={<ArrowRight size={17} strokeWidth={2.4} color={colors.onAccent} />}
        onPress={onAgree}
      />
      <Tap label={t('auth.consent.disagree')} room={7} onPress={onDisagree} style={styles.disagree}>
        <Text style={{ fontSize: 13.5, lineHeight: 19, color: colors.ink3 }}>
          {t('auth.consent.disagree')}
        </Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 10 },
  hero: { flex: 1, width: '100%', maxWidth: CONTENT_WIDTH.prose, paddingHorizontal: 12, minHeight: 200 },
  greeting: { flex: 1, justifyContent: 'center', gap: 6, paddingVertical: 24 },
  panel: {
    width: '100%',
    maxWidth: CONTENT_WIDTH.prose,
    borderRadius: 38,
    borderWidth: 1,
    padding: 20,
    paddingBottom: 12,
    gap: 14,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  chip: { height: 24, borderRadius: 12, paddingHorizontal: 10, justifyContent: 'center' },
  chipText: { fontFamily: fonts.uiBold, fontSize: 11.5, lineHeight: 16 },
  operator: { flex: 1, fontSize: 11.5, lineHeight: 16 },
  title: { fontFamily: fonts.uiBold, fontSize: 20, lineHeight: 28 },
  subtitle: { fontSize: 12.5, lineHeight: 18 },
  body: { fontSize: 13.5, lineHeight: 22 },
  documents: { flexDirection: 'row', gap: 10 },
  disagree: { height: 34, alignSelf: 'center', paddingHorizontal: 16, justifyContent: 'center' },
});
