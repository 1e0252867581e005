/*
 * Draws the head of the profile page: the ringed picture with its sticker, the name, a line of
 * short facts and two round buttons at the top right. The account comes from useAuth, while the
 * level, the sticker and the actions for editing and settings come from the parent. A guest gets a
 * login button in place of the edit button, and fixed texts in place of the name and the facts.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { useAuth } from '../../../auth/useAuth';
import { getAppConfig } from '../../../core/edition';
import type { StickerSeries } from '../../../core/records/progress';
import { useUiLocale } from '../../../i18n/uiLocale';
import { type Icon, LogIn, Pencil, Settings } from '../../../ui/icons';
import { PressableScale } from '../../../ui/PressableScale';
import { ProfileAvatarImage } from '../../../ui/ProfileAvatarImage';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { StickerAvatarBadge } from '../stickers/StickerAvatarBadge';

interface Props {
  /**
   * A finished text, not a number: it joins the line under the name as it is, and is left out when
   * absent or empty.
   */
  level?: string;
  /** The sticker on the learner's picture. */
  sticker?: StickerSeries;
  /**
   * Also called by a press on the picture, and there for guests too, so the handler has to expect
   * them.
   */
  onEdit: () => void;
  onSettings: () => void;
}

/** Who is studying here. */
export function IdentityBlock({ level, sticker, onEdit, onSettings }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { user, status, requestLoginFromGuest } = useAuth();
  // Any other status takes the learner's branch, even if no user is there, which is why user is
  // read with ?. below.
  const isGuest = status === 'guest';
  const language = t(`language.${getAppConfig().languageCode}`);
  // Trimmed so that a name made of blanks counts as none and does not leave a lone @ in the line
  // of facts.
  const username = user?.username?.trim();
  const learner = t('profile.learnerOf', { language });
  // The name falls back from nickname to username to a general word, and || lets an empty text
  // fall through as well. Empty facts are dropped before joining, so without a level the line ends
  // after the learner text and not with a dot. The badge's key holds id and tier, so a change of
  // either mounts a new badge instead of updating the old one.
  return (
    <View style={styles.block}>
      <View style={styles.buttons}>
        {isGuest ? (
          <HeaderCircleButton icon={LogIn} label={t('common.goLogin')} onPress={requestLoginFromGuest} />
        ) : (
          <HeaderCircleButton icon={Pencil} label={t('profile.editProfile')} onPress={onEdit} />
        )}
        <HeaderCircleButton icon={Settings} label={t('profile.openSettings')} onPress={onSettings} />
      </View>
      <PressableScale accessibilityLabel={t('profile.editProfile')} onPress={onEdit}>
        <RingedPicture url={user?.avatar} />
        {sticker && <StickerAvatarBadge key={`${sticker.id} ${sticker.tier}`} series={sticker} />}
      </PressableScale>
      <Text role="heading" numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
        {isGuest ? t('profile.guest') : user?.nickname || user?.username || t('profile.learner')}
      </Text>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.85}
        style={[styles.handle, { color: colors.ink2 }]}
      >
        {isGuest
          ? t('profile.guestHandle')
          : [username && `@${username}`, learner, level].filter(Boolean).join(' · ')}
      </Text>
    </View>
  );
}

function RingedPicture({ url }: { url?: string }) {
  // The circle finds its gradient by this id, so each picture needs its own in case several are on
  // the page.
  const id = useId();
  // Half the stroke, 1.5, added to the radius of 34.5 makes 36, so the ring reaches the edge of
  // the 72 box without being cut. Its inner edge lies at 33, which leaves a gap of 2 around a
  // picture 62 wide.
  return (
    <View style={styles.ring}>
      <Svg width={72} height={72} style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#708780" />
            <Stop offset="0.5" stopColor="#BC8A2F" />
            <Stop offset="1" stopColor="#708780" />
          </LinearGradient>
        </Defs>
        <Circle cx={36} cy={36} r={34.5} strokeWidth={3} stroke={`url(#${id})`} fill="none" />
      </Svg>
      <ProfileAvatarImage url={url} size={62} />
    </View>
  );
}

interface CircleButtonProps {
  icon: Icon;
  /**
   * The button shows only an icon, so this is the one text that names it.
   */
  label: string;
  onPress: () => void;
}

function HeaderCircleButton({ icon: Drawing, label, onPress }: CircleButtonProps) {
  const { colors, isDark } = useAppTheme();
  return (
    <Tap
      label={label}
      room={5}
      onPress={onPress}
      style={[
        styles.circle,
        { backgroundColor: isDark ? 'rgba(255,255,255,0.12)' : 'rgba(255,255,255,0.75)' },
      ]}
      pressedStyle={styles.pressed}
    >
      <Drawing size={15} strokeWidth={2.2} color={colors.ink2} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: 10 },
  buttons: { position: 'absolute', top: 4, right: 0, flexDirection: 'row', gap: 10 },
  circle: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
  ring: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 10, fontSize: 20, lineHeight: 28, fontWeight: '900' },
  handle: { marginTop: 2, fontSize: 12, lineHeight: 17, maxWidth: '100%' },
});
