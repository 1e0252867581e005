import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import {
  Bookmark,
  BookOpen,
  Check,
  CircleCheck,
  Info,
  ListChecks,
  RefreshCw,
  Share,
  Star,
} from '../../../ui/icons';
import { AppSheetCardGroup } from '../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRadioRow } from '../../../ui/sheet/AppSheetRadioRow';
import { AppSheetTip } from '../../../ui/sheet/AppSheetTip';
import { AppSheetToggleRow } from '../../../ui/sheet/AppSheetToggleRow';
import { RowText } from '../../../ui/sheet/SheetRow';
import { GOLD, OLIVE, SAGE } from '../device/palette';
import { currentWord } from '../player/tapePlace';
import { levelsOf } from '../rules/stations';
import { currentEpisode, currentProgramme, openQuiz } from '../state/episodes';
import { toggleFavorite } from '../state/favorites';
import { performInTurn } from '../state/notices';
import { setRadio, useRadio } from '../state/radioStore';
import { stop } from '../state/stop';
import { syncLists } from '../state/sync';
import { markKnown, saveWord } from '../state/words';
import { readingsAvailable } from '../tuner/readingsAvailable';
import { closeWith } from './closeWith';
import { MenuRow } from './MenuRow';
import { openPanel, WordbookRow } from './MoreMenu';

export function BookMenu() {
  const { t } = useUiLocale();
  const name = useRadio(({ surroundings }) => surroundings?.book?.name);
  return (
    <>
      <AppSheetCardGroup>
        <View style={styles.book}>
          <BookOpen color={SAGE} size={20} />
          <RowText title={name ?? t('radio.wordBook')} subtitle={t('radio.bookCurrent')} />
          <Check color={SAGE} size={17} strokeWidth={2.6} />
        </View>
        <MenuRow
          Icon={RefreshCw}
          title={t('radio.syncNow')}
          detail={t('radio.bookSynced')}
          onPress={() => closeWith(() => void syncLists())}
        />
      </AppSheetCardGroup>
      <AppSheetTip icon={Info} text={t('radio.switchBookHint')} />
    </>
  );
}

export function LevelMenu() {
  const { t } = useUiLocale();
  const programmes = useRadio((state) => state.programmes);
  const levelFilter = useRadio((state) => state.levelFilter);
  const row = (level: string, title: string) => (
    <AppSheetRadioRow
      key={level}
      title={title}
      selected={level === levelFilter}
      onPress={() => setRadio({ levelFilter: level, sheet: null })}
    />
  );
  return (
    <AppSheetCardGroup choiceOf={t('radio.level')}>
      {row('', t('radio.allLevels'))}
      {levelsOf(programmes).map((level) => row(level, level))}
    </AppSheetCardGroup>
  );
}

/** What can be done with a word of the tape. */
export function WordMenu() {
  const { t } = useUiLocale();
  const word = useRadio(currentWord);
  const isSaved = useRadio(({ collectedIds }) => collectedIds.has(word?.id ?? ''));
  if (!word) return null;
  return (
    <AppSheetCardGroup>
      <MenuRow
        Icon={CircleCheck}
        title={t('radio.markKnown')}
        detail={t('radio.known')}
        tint={OLIVE}
        onPress={() => closeWith(() => void performInTurn(() => markKnown(word)))}
      />
      <MenuRow
        Icon={Star}
        title={t(isSaved ? 'radio.saved' : 'radio.saveWord')}
        tint={GOLD}
        filled={isSaved}
        onPress={() => closeWith(() => !isSaved && void performInTurn(() => saveWord(word)))}
      />
    </AppSheetCardGroup>
  );
}

/** What can be done with an episode. */
export function EpisodeMenu() {
  const { t } = useUiLocale();
  const programme = useRadio(currentProgramme);
  const episode = useRadio(currentEpisode);
  const isFavorite = useRadio(({ favorites }) => favorites.includes(programme?.id ?? ''));
  const showReadings = useRadio((state) => state.showReadings);
  const questions = episode?.questions.length ?? 0;
  return (
    <>
      <AppSheetCardGroup>
        <WordbookRow />
        {questions > 0 && (
          <MenuRow
            Icon={ListChecks}
            title={t('radio.afterQuiz')}
            detail={t('radio.questionCount', { count: questions })}
            onPress={() =>
              closeWith(() => {
                stop();
                openQuiz();
              })
            }
          />
        )}
        {programme && (
          <MenuRow
            Icon={Bookmark}
            title={t('radio.favoriteEpisodes')}
            detail={t('radio.bookmarkHint')}
            tint={GOLD}
            filled={isFavorite}
            trailing={isFavorite ? '✓' : undefined}
            onPress={() => toggleFavorite(programme.id)}
          />
        )}
        {episode && (
          <MenuRow
            Icon={Share}
            title={t('radio.share')}
            onPress={() => {
              stop();
              openPanel('share');
            }}
          />
        )}
      </AppSheetCardGroup>
      {readingsAvailable(episode) && (
        <AppSheetCardGroup>
          <AppSheetToggleRow
            title={t('radio.readings')}
            value={showReadings}
            onChange={(on) => setRadio({ showReadings: on })}
          />
        </AppSheetCardGroup>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  book: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 20 },
});
