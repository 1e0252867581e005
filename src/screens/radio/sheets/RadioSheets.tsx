import { ScrollView } from 'react-native';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AppSheet } from '../../../ui/AppSheet';
import { useLastOpened } from '../../../ui/sheet/useLastOpened';
import { useContentText } from '../device/useContentText';
import { currentWord } from '../player/tapePlace';
import { currentProgramme } from '../state/episodes';
import { type RadioSheet, setRadio, useRadio } from '../state/radioStore';
import { runAfterClosing } from './closeWith';
import { MoreMenu } from './MoreMenu';
import { SettingsMenu } from './SettingsMenu';
import { BookMenu, EpisodeMenu, LevelMenu, WordMenu } from './SmallMenus';
import { StreakMenu } from './StreakMenu';
import { TimerMenu } from './TimerMenu';

const MENUS = {
  more: MoreMenu,
  settings: SettingsMenu,
  timer: TimerMenu,
  streak: StreakMenu,
  book: BookMenu,
  level: LevelMenu,
  detailMore: EpisodeMenu,
  word: WordMenu,
};
const HEIGHTS: Partial<Record<RadioSheet, number>> = {
  settings: 80,
  streak: 80,
  word: 44,
  level: 44,
  book: 44,
};
const HEADS: Partial<Record<RadioSheet, [MessageKey, MessageKey]>> = {
  timer: ['radio.timer', 'radio.timerHint'],
  settings: ['radio.settings', 'radio.settingsHint'],
  streak: ['radio.checkIn', 'radio.streakHint'],
  book: ['radio.wordBook', 'radio.switchBookHint'],
  level: ['radio.level', 'radio.levelHint'],
};

function useHead(sheet: RadioSheet): { title: string; subtitle: string } {
  const { t } = useUiLocale();
  const say = useContentText();
  const mode = useRadio((state) => state.mode);
  const word = useRadio(currentWord);
  const programme = useRadio(currentProgramme);
  const fixed = HEADS[sheet];
  if (fixed) return { title: t(fixed[0]), subtitle: t(fixed[1]) };
  if (sheet === 'word') {
    const subtitle = word ? say(word.meaning, word.contentLocale) : '';
    return { title: word?.term ?? t('radio.walkman'), subtitle };
  }
  if (sheet === 'detailMore') {
    const { title = t('radio.title'), channelTitle = t('radio.radioHint') } = programme ?? {};
    return { title, subtitle: channelTitle };
  }
  return mode === 'walkman'
    ? { title: t('radio.wordWalkman'), subtitle: t('radio.wordsHint') }
    : { title: t('radio.title'), subtitle: t('radio.radioHint') };
}

/** The menus of the radio. They share one sheet, which stays open from one to the next. */
export function RadioSheets() {
  const sheet = useRadio((state) => state.sheet);
  const shown = useLastOpened(sheet) ?? 'more';
  const Menu = MENUS[shown];
  return (
    <AppSheet
      {...useHead(shown)}
      open={sheet !== null}
      heightPercent={HEIGHTS[shown] ?? 58}
      onClose={() => setRadio({ sheet: null })}
      onClosed={runAfterClosing}
    >
      <ScrollView key={shown} contentContainerStyle={{ gap: 12, paddingHorizontal: 16, paddingBottom: 24 }}>
        <Menu />
      </ScrollView>
    </AppSheet>
  );
}
