import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { haptics } from '../../../core/device/haptics';
import type { AcademyRoutes } from '../../../core/routes';
import { getPracticalCourseCatalog, learnableThemes } from '../../../courses/scenario/catalog';
import { playScenarioAudio } from '../../../courses/scenario/clips';
import {
  markScenarioGatePassed,
  type ScenarioGate,
  scenarioGatePassRatio,
} from '../../../courses/scenario/gates';
import { useUiLocale } from '../../../i18n/uiLocale';
import { toast } from '../../../ui/toasts';
import { useGoBack } from '../../../ui/useGoBack';
import { toggled } from '../lesson/lessonSession';
import { GateFrame } from './GateFrame';
import { GateIntro } from './GateIntro';
import { GateProduction } from './GateProduction';
import { GateQuestion } from './GateQuestion';
import { GateResult } from './GateResult';
import { GoldButton, nightStyles, Say } from './gatePieces';
import { confirm, finish, type GateEntry, goOn, isConfirmed, newRun, questionsOf, resultOf } from './gateRun';

/** The next line that is open. */
function nextStation(language: string, stationId: string) {
  const catalog = getPracticalCourseCatalog(language);
  const themes = catalog ? learnableThemes(catalog) : [];
  const place = themes.findIndex(({ id }) => id === stationId);
  const theme = place < 0 ? undefined : themes[place + 1];
  return theme && { number: place + 2, theme };
}

/** One try at the test, from its introduction to its result. */
export function GateAttempt({ gate }: { gate: ScenarioGate }) {
  const { language, stationIndex = 0 } = useRoute().params as AcademyRoutes['ScenarioGate'];
  const { t } = useUiLocale();
  const close = useGoBack();
  const [run, setRun] = useState(newRun);
  const entries = questionsOf(gate);
  const entry = entries[run.index];
  const ratio = scenarioGatePassRatio(language);
  const percent = Math.round(ratio * 100);
  const result = resultOf(run, gate, ratio);
  const { production } = gate;
  const sound = useRef<AbortController | null>(null);
  /** A sentence that is still loading must not start over the next one. */
  const play = (text: string) => {
    sound.current?.abort();
    sound.current = new AbortController();
    void playScenarioAudio(text, language, sound.current.signal);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: nor over another question, or another page
  useEffect(() => () => sound.current?.abort(), [run.phase, run.index]);
  const start = () => setRun({ ...newRun, phase: 'questions' });

  const answer = (asked: GateEntry) => {
    if (run.selected === asked.question.answer) haptics.success();
    else haptics.warning();
    setRun((former) => confirm(former, asked));
  };

  /** If the device could not store it, the gate is not shown as passed. */
  const complete = () => {
    const ended = finish(run, production.checklist);
    if (resultOf(ended, gate, ratio).isPassed) {
      if (!markScenarioGatePassed(language, gate.stationID)) {
        toast.error(t('profile.saveFailed'));
        return;
      }
      haptics.success();
    }
    setRun(ended);
  };

  if (run.phase === 'result') {
    return (
      <GateResult
        language={language}
        gate={gate}
        run={run}
        result={result}
        stationNumber={stationIndex}
        percent={percent}
        next={nextStation(language, gate.stationID)}
        onPlay={play}
        onAgain={start}
        onClose={close}
      />
    );
  }
  /** The content of the phase, and its button. */
  function page(): { content: ReactNode; button: ReactNode } {
    if (run.phase === 'production') {
      return {
        content: (
          <GateProduction
            language={language}
            production={production}
            run={run}
            onTick={(item) => setRun({ ...run, ticked: toggled(run.ticked, item) })}
            onPlay={play}
          />
        ),
        button: run.referenceShown ? (
          <GoldButton label={t('scenario.gate.finish')} onPress={complete} />
        ) : (
          <GoldButton
            label={t('scenario.gate.reveal')}
            onPress={() => setRun({ ...run, referenceShown: true })}
          />
        ),
      };
    }
    if (run.phase === 'questions' && entry) {
      const isLast = run.index + 1 >= entries.length;
      return {
        content: (
          <GateQuestion
            language={language}
            stationId={gate.stationID}
            entry={entry}
            run={run}
            onSelect={(selected) => setRun({ ...run, selected })}
            onPlay={play}
          />
        ),
        button: isConfirmed(run) ? (
          <GoldButton
            label={t(isLast ? 'scenario.gate.toProduction' : 'scenario.gate.nextQuestion')}
            onPress={() => setRun(goOn(run, entries.length))}
          />
        ) : (
          <GoldButton
            label={t('scenario.gate.confirm')}
            disabled={run.selected === null}
            onPress={() => answer(entry)}
          />
        ),
      };
    }
    return {
      content: (
        <GateIntro
          gate={gate}
          stationNumber={stationIndex}
          percent={percent}
          need={result.need}
          total={result.total}
        />
      ),
      button: <GoldButton label={t('scenario.route.gate.start')} onPress={start} />,
    };
  }
  const { content, button } = page();
  return (
    <GateFrame
      gate={gate}
      run={run}
      onClose={close}
      footer={
        <>
          {run.phase !== 'intro' && (
            <Say style={[nightStyles.faint, { fontSize: 12, textAlign: 'center' }]}>
              {t('scenario.gate.passLine', { pct: percent, x: result.right, y: run.answers.length })}
            </Say>
          )}
          {button}
        </>
      }
    >
      {content}
    </GateFrame>
  );
}
