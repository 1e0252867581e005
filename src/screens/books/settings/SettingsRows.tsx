import { useState } from 'react';
import { haptics } from '../../../core/device/haptics';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheetSegment } from '../../../ui/sheet/AppSheetSegment';
import { AppSheetToggleRow } from '../../../ui/sheet/AppSheetToggleRow';
import {
  isHandwritingFeedbackSoundEnabled,
  playHandwritingFeedbackSound,
  setHandwritingFeedbackSoundEnabled,
} from '../../../writing/pad/feedbackSound';
import {
  HANDWRITING_RECOGNITION_WAITS,
  handwritingRecognitionDelayMs,
} from '../../../writing/recognition/recognitionWait';
import { SettingsSection } from './SettingsSection';
import { PLAYBACK_SPEEDS, type SettingsDraft } from './settingsDraft';

interface Props {
  draft: SettingsDraft;
  disabled: boolean;
  onChange(draft: SettingsDraft): void;
}

const SPEEDS = PLAYBACK_SPEEDS.map((value) => ({ value, label: `${value === 1 ? '1.0' : value}×` }));

export function SettingsRows({ draft, disabled, onChange }: Props) {
  const { t } = useUiLocale();
  const { server, device } = draft;
  const setServer = (changes: Partial<SettingsDraft['server']>) =>
    onChange({ ...draft, server: { ...server, ...changes } });
  const setDevice = (changes: Partial<SettingsDraft['device']>) =>
    onChange({ ...draft, device: { ...device, ...changes } });
  const isKorean = getLearningLanguage() === 'kr';
  const seconds = (handwritingRecognitionDelayMs(device.recognitionWait) / 1000).toFixed(1);

  return (
    <>
      <SettingsSection title={t('study.sectionAudio')}>
        <AppSheetToggleRow
          title={t('study.learnAutoPlay')}
          subtitle={t('study.kr.settings.autoPlaySub')}
          value={server.autoPlayAudio}
          disabled={disabled}
          onChange={(autoPlayAudio) => setServer({ autoPlayAudio })}
        />
        <AppSheetSegment
          title={t('study.playbackSpeed')}
          options={SPEEDS}
          value={server.playbackSpeed}
          disabled={disabled}
          onChange={(playbackSpeed) => setServer({ playbackSpeed })}
        />
        <AppSheetToggleRow
          title={t('study.dictationAutoPlay')}
          subtitle={t('study.dictationAutoPlaySub')}
          value={device.dictationAutoPlay}
          disabled={disabled}
          onChange={(dictationAutoPlay) => setDevice({ dictationAutoPlay })}
        />
        <AppSheetToggleRow
          title={t('study.revealAutoPlay')}
          subtitle={t('study.revealAutoPlaySub')}
          value={device.revealAutoPlay}
          disabled={disabled}
          onChange={(revealAutoPlay) => setDevice({ revealAutoPlay })}
        />
      </SettingsSection>
      <SettingsSection title={t('study.sectionDisplay')}>
        <AppSheetToggleRow
          title={t('study.showReading')}
          subtitle={t(isKorean ? 'study.kr.settings.showReadingSub' : 'study.showReadingSub')}
          value={server.showPronunciation}
          disabled={disabled}
          onChange={(showPronunciation) => setServer({ showPronunciation })}
        />
        <AppSheetToggleRow
          title={t('study.showHintInTest')}
          subtitle={t('study.showHintInTestSub')}
          value={server.showExplanation}
          disabled={disabled}
          onChange={(showExplanation) => setServer({ showExplanation })}
        />
        <AppSheetToggleRow
          title={t('study.showDetailDefault')}
          subtitle={t('study.showDetailDefaultSub')}
          value={device.showDetail}
          disabled={disabled}
          onChange={(showDetail) => setDevice({ showDetail })}
        />
      </SettingsSection>
      <SettingsSection title={t('study.kr.settings.handwriting')}>
        <AppSheetSegment
          title={t('study.recognitionWait')}
          subtitle={t('handwriting.waitSeconds', { seconds })}
          options={HANDWRITING_RECOGNITION_WAITS.map(({ key, labelKey }) => ({
            value: key,
            label: t(labelKey),
          }))}
          value={device.recognitionWait}
          disabled={disabled}
          onChange={(recognitionWait) => setDevice({ recognitionWait })}
        />
        <FeedbackSoundRow />
      </SettingsSection>
    </>
  );
}

/** Stored at once, also for a guest, because it concerns only this device. */
function FeedbackSoundRow() {
  const { t } = useUiLocale();
  const [on, setOn] = useState(isHandwritingFeedbackSoundEnabled);
  return (
    <AppSheetToggleRow
      title={t('study.handwritingSound')}
      subtitle={t('study.handwritingSoundSub')}
      value={on}
      onChange={(next) => {
        haptics.selection();
        setOn(next);
        setHandwritingFeedbackSoundEnabled(next);
        if (next) playHandwritingFeedbackSound('correct');
      }}
    />
  );
}
