import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '../../i18n/uiLocale';
import { ArrowRight, Check, Sparkles, X } from '../../ui/icons';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { fonts } from '../../ui/theme/fonts';
import { DialogCard, springRise } from './dialogKit';
import { ReleaseLayer } from './ReleaseLayer';
import { useReleasePalette } from './releasePalette';
import { SageButton } from './SageButton';
import { useWhatsNewMotion } from './useWhatsNewMotion';
import { WhatsNewPage } from './WhatsNewPage';
import { markWhatsNewSeen, WHATS_NEW_FEATURES, WHATS_NEW_VERSION } from './whatsNew';

const LAST = WHATS_NEW_FEATURES.length - 1;

/** Presents the new features of a release, one a page. */
export function WhatsNewDialog({ onFinish }: { onFinish: () => void }) {
  const { t } = useUiLocale();
  const palette = useReleasePalette();
  const { bottom } = useSafeAreaInsets();
  const [page, setPage] = useState(0);
  const motion = useWhatsNewMotion(page);
  const closing = useRef(false);
  const feature = WHATS_NEW_FEATURES[page];
  const news = t('settings.whatsNew.badge', { version: WHATS_NEW_VERSION });

  function close(): void {
    if (closing.current) return;
    closing.current = true;
    markWhatsNewSeen();
    motion.leave(onFinish);
  }

  return (
    <ReleaseLayer
      label={news}
      dimming={motion.dimming}
      side={12}
      bottom={Math.max(26, bottom + 12)}
      onPressBeside={close}
    >
      <DialogCard
        radius={34}
        backgroundColor={palette.card}
        style={[styles.card, springRise(motion.card)]}
        innerStyle={styles.inner}
      >
        <View style={styles.row}>
          <View style={[styles.badge, { backgroundColor: palette.sageSoft }]}>
            <Sparkles size={12} strokeWidth={2.4} color={palette.sageDeep} />
            <Text style={[styles.badgeText, { color: palette.sageDeep }]}>{news}</Text>
          </View>
          <View style={{ flex: 1 }} />
          <Text style={[styles.position, { color: palette.inkFaint }]}>{`${page + 1} / ${LAST + 1}`}</Text>
          <Tap
            label={t('settings.update.close')}
            room={10}
            onPress={close}
            style={[styles.close, { backgroundColor: palette.nested }]}
          >
            <X size={14} strokeWidth={2.4} color={palette.inkTertiary} />
          </Tap>
        </View>
        {feature && <WhatsNewPage feature={feature} content={motion.content} icon={motion.icon} />}
        <View style={styles.row}>
          <View aria-hidden style={styles.dots}>
            {WHATS_NEW_FEATURES.map(({ id }, index) => (
              <Tap key={id} role="none" room={8} onPress={() => setPage(index)}>
                <View
                  style={[
                    styles.dot,
                    index === page
                      ? { width: 18, backgroundColor: '#708780' }
                      : { width: 6, backgroundColor: palette.ring },
                  ]}
                />
              </Tap>
            ))}
          </View>
          <View style={{ flex: 1 }} />
          {page < LAST && (
            <Tap onPress={close} style={styles.later}>
              <Text style={[styles.laterText, { color: palette.inkTertiary }]}>
                {t('settings.whatsNew.later')}
              </Text>
            </Tap>
          )}
          {/* A new one for each page: a double tap turns only one, and the focus goes on to the page. */}
          <SageButton
            key={page}
            height={46}
            onPress={() => (page < LAST ? setPage(page + 1) : close())}
            style={styles.primary}
          >
            <Text style={[styles.primaryText, { color: palette.onFill }]}>
              {t(page < LAST ? 'settings.whatsNew.next' : 'settings.whatsNew.start')}
            </Text>
            {page < LAST ? (
              <ArrowRight size={16} strokeWidth={2.4} color={palette.onFill} />
            ) : (
              <Check size={16} strokeWidth={2.6} color={palette.onFill} />
            )}
          </SageButton>
        </View>
      </DialogCard>
    </ReleaseLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 520 },
  inner: { padding: 18, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 26,
    borderRadius: 13,
    paddingHorizontal: 10,
  },
  badgeText: { fontFamily: fonts.uiBold, fontSize: 11.5, lineHeight: 16 },
  position: { fontFamily: fonts.latin, fontSize: 12, lineHeight: 16 },
  close: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { height: 6, borderRadius: 3 },
  later: { height: 46, justifyContent: 'center', paddingHorizontal: 8 },
  laterText: { fontSize: 14, lineHeight: 20 },
  primary: { minWidth: 112, paddingHorizontal: 20 },
  primaryText: { fontFamily: fonts.uiBold, fontSize: 15, lineHeight: 20 },
});
