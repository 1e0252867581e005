import { Image, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { scenarioArtworkSource } from '../../../lessons/kit/ScenarioArtwork';
import { OptionTap } from '../../../lessons/questions/OptionTap';
import { SpokenVerdict } from '../../../lessons/questions/SpokenVerdict';
import { useIsLowWindow } from '../../../ui/FullPage';
import { CREAM, GOLD, withAlpha } from '../route/routePalette';
import { nightStyles, Say, Speaker } from './gatePieces';
import { type GateEntry, type GateRun, isConfirmed } from './gateRun';

const RIGHT = '#9FD3A8';
const WRONG = '#F0A07A';

interface Props {
  language: string;
  stationId: string;
  entry: GateEntry;
  run: GateRun;
  onSelect(option: number): void;
  onPlay(text: string): void;
}

/** What would you say? The options are sentences of the learning language. */
export function GateQuestion({ language, stationId, entry, run, onSelect, onPlay }: Props) {
  const { t } = useUiLocale();
  const { variant, scene, question } = entry;
  const isLow = useIsLowWindow();
  // On its side, a phone has room for the picture or for the question.
  const artwork = isLow ? undefined : scenarioArtworkSource(stationId);
  const isOver = isConfirmed(run);
  const isRight = run.answers[run.index] === true;
  const colorOf = (i: number): string | null => {
    if (!isOver) return i === run.selected ? GOLD : null;
    if (i === question.answer) return RIGHT;
    return i === run.selected ? WRONG : null;
  };
  return (
    <>
      <View style={[nightStyles.card, { overflow: 'hidden' }]}>
        {artwork && (
          <View aria-hidden style={styles.band}>
            <Image source={artwork} resizeMode="cover" style={styles.picture} />
            <View style={styles.veil} />
          </View>
        )}
        <Say style={nightStyles.eyebrow}>
          {t('scenario.gate.variantTitle', { n: scene + 1, title: variant.title })}
        </Say>
        <Say style={nightStyles.faint}>{variant.setup}</Say>
      </View>
      <Say style={styles.prompt}>{question.prompt}</Say>
      <View role="radiogroup" aria-label={question.prompt} style={{ gap: 10 }}>
        {question.options.map((option, i) => {
          const color = colorOf(i);
          return (
            <View
              key={option}
              style={[
                styles.option,
                {
                  borderColor: color ?? 'rgba(255,255,255,0.14)',
                  backgroundColor: color ? withAlpha(color, 14) : 'rgba(255,255,255,0.06)',
                },
                isOver && !color && { opacity: 0.55 },
              ]}
            >
              <OptionTap
                text={option}
                isRight={i === question.answer}
                isChosen={i === run.selected}
                isAnswered={isOver}
                disabled={isOver}
                onPress={() => onSelect(i)}
                style={styles.choice}
              >
                <View style={[styles.circle, { borderColor: color ?? withAlpha(CREAM, 50) }]}>
                  {color && <View style={[styles.dot, { backgroundColor: color }]} />}
                </View>
                <Say localize={false} lang={language} style={styles.sentence}>
                  {option}
                </Say>
              </OptionTap>
              <Speaker onPress={() => onPlay(option)} />
            </View>
          );
        })}
      </View>
      <SpokenVerdict
        answer={isOver ? run.selected : undefined}
        style={[nightStyles.card, { backgroundColor: withAlpha(isRight ? RIGHT : WRONG, 12) }]}
      >
        {isOver && (
          <>
            <Say style={[nightStyles.eyebrow, { color: isRight ? RIGHT : WRONG }]}>
              {t(isRight ? 'scenario.gate.right' : 'scenario.gate.wrong')}
            </Say>
            <Say style={{ fontWeight: '800' }}>{question.translation}</Say>
            <Say style={nightStyles.faint}>{question.explanation}</Say>
          </>
        )}
      </SpokenVerdict>
    </>
  );
}

const styles = StyleSheet.create({
  // As wide as its card.
  band: { height: 96, marginHorizontal: -14, marginTop: -14, marginBottom: 2 },
  picture: { width: '100%', height: '100%' },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(21,25,49,0.35)' },
  prompt: { fontSize: 18, lineHeight: 27, fontWeight: '800' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderRadius: 16,
    borderWidth: 1.5,
  },
  choice: { flex: 1, gap: 12, paddingVertical: 12, borderWidth: 0 },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  sentence: { flex: 1, fontSize: 17, lineHeight: 25, fontWeight: '600' },
});
