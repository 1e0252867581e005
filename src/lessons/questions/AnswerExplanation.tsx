import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../i18n/uiLocale';
import { BadgeCheck, Info } from '../../ui/icons';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { ExplainedText } from '../../words/lookup/ExplainedText';
import { SpokenVerdict } from './SpokenVerdict';
import { explained } from './verdict';

interface Props {
  /** Nothing is explained before it. */
  answer: string | number | undefined;
  isRight: boolean;
  /** The accent's ink when left out. */
  wrongInk?: string;
  children: string;
}

/** Why an answer was right, or which one would have been. */
export function AnswerExplanation({ answer, isRight, wrongInk, children }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const Mark = isRight ? BadgeCheck : Info;
  const ink = isRight ? colors.oliveInk : (wrongInk ?? colors.accentInk);
  return (
    <SpokenVerdict answer={answer} style={styles.row}>
      {answer !== undefined && (
        <>
          <Mark size={17} strokeWidth={2.2} color={ink} />
          <ExplainedText style={[styles.text, { color: ink }]}>
            {explained(t, isRight, children)}
          </ExplainedText>
        </>
      )}
    </SpokenVerdict>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 4, paddingTop: 2 },
  text: { flex: 1, fontSize: 13, lineHeight: 20, fontWeight: '600' },
});
