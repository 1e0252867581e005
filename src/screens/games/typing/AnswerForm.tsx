import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { announce } from '../../../platform/announce';
import { GradientPill } from '../../../ui/GradientPill';
import { GhostPill } from '../../../ui/glass/StudyGlassControls';
import { languageMark } from '../../../ui/languageMark';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { AnswerField } from './AnswerField';
import { isLatinScript } from './typeableWord';
import type { TypingAnswerOptions } from './typingAnswers';
import type { TypingGameState } from './useTypingGame';

interface Props {
  game: TypingGameState;
  options: TypingAnswerOptions;
  /** True after a first typed word: the next field then takes the focus by itself. */
  startsTyping: boolean;
}

export function AnswerForm({ game, options, startsTyping }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { input, revealed } = game.run;
  const hint = hintFor(options.hasRomanization);
  // After the answer was shown, the learner has to type it, so the focus goes back to the field.
  const form = useFocusIfLost(revealed);
  return (
    <View ref={form} style={styles.form}>
      <Text style={[styles.label, { color: colors.ink2 }]}>{t('game.yourAnswer')}</Text>
      <AnswerField
        value={input}
        placeholder={t(options.mode === 'romanization' ? 'game.typeRomanization' : 'game.typeScript')}
        autoFocus={startsTyping}
        onChange={game.type}
        onSubmit={game.judge}
      />
      {hint && <Text style={[styles.hint, { color: colors.ink3 }]}>{t(hint)}</Text>}
      <View style={styles.buttons}>
        <GhostPill
          label={t(revealed ? 'game.shown' : 'study.showAnswers')}
          fg={colors.ink2}
          disabled={revealed}
          onPress={() => {
            haptics.selection();
            game.reveal();
            announce(options.candidates[0] ?? '', languageMark(getLearningLanguage()).lang);
          }}
        />
        <GradientPill
          flex
          height={46}
          label={t('game.submit')}
          disabled={input.trim() === ''}
          onPress={game.judge}
        />
      </View>
    </View>
  );
}

function hintFor(hasRomanization: boolean) {
  if (isLatinScript(getLearningLanguage())) return 'game.typingLatinHint';
  return !hasRomanization && 'game.typingNoRomanization';
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  label: { fontSize: 12.5, lineHeight: 17, fontWeight: '700' },
  hint: { fontSize: 12, lineHeight: 17 },
  buttons: { marginTop: 4, flexDirection: 'row', gap: 10 },
});
