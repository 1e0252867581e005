import { Image, StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { resolveImageUrl } from '../../../core/media/imageUrl';
import { useUiLocale } from '../../../i18n/uiLocale';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { imageAddress } from '../../../platform/images';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck, CircleX } from '../../../ui/icons';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GradCircle } from '../kit/GradCircle';
import type { Choice } from '../rules/options';

interface Props {
  choice: Choice;
  isChosen: boolean;
  /** Only shown once the answer may be seen. */
  isRight: boolean;
  isRevealed: boolean;
  disabled: boolean;
  onPress(): void;
}

export function ChoiceRow({ choice, isChosen, isRight, isRevealed, disabled, onPress }: Props) {
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const isWrong = isRevealed && isChosen && !isRight;
  const judged = isRight
    ? { mark: colors.olive, soft: colors.oliveSoft, ink: colors.oliveInk }
    : isWrong && { mark: colors.red, soft: colors.redSoft, ink: colors.redInk };
  const isPicked = isChosen && !isRevealed;
  const ground = judged
    ? { backgroundColor: judged.soft, borderColor: judged.mark, borderWidth: 1.4 }
    : isPicked
      ? { backgroundColor: colors.glassBright, borderColor: colors.accent, borderWidth: 1.4, ...RAISED }
      : { backgroundColor: colors.glass, borderColor: colors.glassLine };
  const key = t('exam.optionKey', { key: choice.key });
  const name = choice.text ? `${key}：${choice.text}` : key;
  const keyText = (color: string) => <Text style={[styles.key, { color }]}>{choice.key}</Text>;
  const language = useLearningLanguage();
  const lang = choice.isForeign ? language : undefined;
  const picture = resolveImageUrl(choice.imageUrl);
  const Verdict = isRight ? CircleCheck : CircleX;
  return (
    <OptionTap
      text={name}
      label={name}
      lang={lang}
      isRight={isRight}
      isChosen={isChosen}
      isAnswered={isRevealed}
      disabled={disabled}
      onPress={onPress}
      style={ground}
    >
      {isPicked ? (
        <GradCircle size={24}>{keyText(colors.onAccent)}</GradCircle>
      ) : (
        <View
          style={[
            styles.disc,
            judged
              ? { backgroundColor: judged.mark, borderColor: judged.mark }
              : { borderColor: colors.inkFaint },
          ]}
        >
          {keyText(judged ? colors.onAccent : colors.ink3)}
        </View>
      )}
      <View style={styles.content}>
        {choice.imageUrl && (
          <Image
            source={{ uri: picture && imageAddress(picture) }}
            resizeMode="contain"
            accessibilityLabel={choice.altText ?? t('exam.imageOptions')}
            style={styles.image}
          />
        )}
        {choice.text ? (
          <AcademyText
            choice
            lang={lang}
            style={[
              styles.text,
              { color: judged ? judged.ink : colors.ink, fontFamily: fonts.contentMedium },
              (judged || isPicked) && { fontFamily: fonts.content },
            ]}
          >
            {choice.text}
          </AcademyText>
        ) : null}
      </View>
      {judged && <Verdict size={18} strokeWidth={2.3} color={judged.mark} />}
    </OptionTap>
  );
}

const RAISED = { boxShadow: '0px 3px 10px rgba(33,29,25,0.10)' };

const styles = StyleSheet.create({
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  key: { fontSize: 11.5, lineHeight: 15, fontWeight: '800' },
  content: { flex: 1, minWidth: 0, gap: 6 },
  image: { width: '100%', height: 180 },
  text: { fontSize: 14.5, lineHeight: 22 },
});
