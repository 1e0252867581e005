import { StyleSheet, View } from 'react-native';
import { drawnRoutes } from '../../../../core/screenLoaders';
import { useUiLocale } from '../../../../i18n/uiLocale';
import {
  AudioLines,
  Grid2x2,
  type Icon,
  KeyboardIcon,
  Layers,
  ListChecks,
  Puzzle,
  Search,
} from '../../../../ui/icons';
import { AppSheetCardGroup } from '../../../../ui/sheet/AppSheetCardGroup';
import { AppSheetRowDivider } from '../../../../ui/sheet/AppSheetRowDivider';
import { AppSheetSectionHeader } from '../../../../ui/sheet/AppSheetSectionHeader';
import { useRecordedWords } from '../../../../writing/recorder/recordedWords';
import { RECORDING_RED } from '../../../../writing/recorder/recordingRed';
import { BrowseButton } from './BrowseButton';
import { ManageRow } from './ManageRow';
import type { PracticeSheetProps } from './practiceSheetProps';
import { usePracticeDoors } from './usePracticeDoors';

const GREEN = '#38875F';
const BLUE = '#4A6DA7';
const AMBER = '#BC8A2F';

const GAMES = [
  {
    game: 'eliminate',
    icon: Grid2x2,
    labelKey: 'study.gameEliminate',
    subKey: 'study.gameEliminateSub',
    tone: GREEN,
  },
  { game: 'word-match', icon: Puzzle, labelKey: 'study.gameMatch', subKey: 'study.gameMatchSub', tone: BLUE },
  {
    game: 'typing',
    icon: KeyboardIcon,
    labelKey: 'study.gameTyping',
    subKey: 'study.gameTypingSub',
    tone: AMBER,
  },
] as const;

/** The screens that work on the same words; those that are there. */
export function PracticeWays(props: PracticeSheetProps) {
  const { t } = useUiLocale();
  const { leave, navigation, isWrongPractice } = usePracticeDoors(props);
  const browse: { icon: Icon; title: string; hint?: string; fill: string; onPress(): void }[] = [];
  if (drawnRoutes.has('Flip')) {
    const open = () => navigation.navigate('Flip');
    browse.push({
      icon: Layers,
      title: t('study.flipWords'),
      hint: t('study.flipHeroSub'),
      fill: GREEN,
      onPress: () => leave({ takesWords: isWrongPractice, open }),
    });
  }
  if (drawnRoutes.has('QuickBrowse')) {
    const open = () => navigation.navigate('QuickBrowse');
    browse.push({
      icon: ListChecks,
      title: t('study.quick.title'),
      fill: BLUE,
      onPress: () => leave({ open }),
    });
  }
  return (
    <>
      {browse.length > 0 && (
        <View style={styles.browse}>
          {browse.map((way) => (
            <BrowseButton key={way.title} {...way} />
          ))}
        </View>
      )}
      {drawnRoutes.has('Game') && <Games {...props} />}
      <Lookup {...props} />
    </>
  );
}

function Games(props: PracticeSheetProps) {
  const { t } = useUiLocale();
  const { leave, navigation, isWrongPractice } = usePracticeDoors(props);
  const takesWords = props.practiceWords.length > 0 || isWrongPractice;
  return (
    <View>
      <AppSheetSectionHeader title={t('study.gamesAndPractice')} />
      <AppSheetCardGroup>
        {GAMES.map(({ game, icon, labelKey, subKey, tone }, i) => (
          <View key={game}>
            {i > 0 && <AppSheetRowDivider />}
            <ManageRow
              icon={icon}
              title={t(labelKey)}
              detail={t(subKey)}
              tint={tone}
              onPress={() =>
                leave({ takesWords, open: () => navigation.navigate('Game', { game, title: t(labelKey) }) })
              }
            />
          </View>
        ))}
      </AppSheetCardGroup>
    </View>
  );
}

function Lookup(props: PracticeSheetProps) {
  const { t } = useUiLocale();
  const { leave, navigation } = usePracticeDoors(props);
  const recorded = useRecordedWords();
  const hasSearch = drawnRoutes.has('Search');
  const hasWall = drawnRoutes.has('RecordingWall');
  if (!hasSearch && !hasWall) return null;
  return (
    <View>
      <AppSheetSectionHeader title={t('study.sectionLookup')} />
      <AppSheetCardGroup>
        {hasSearch && (
          <ManageRow
            icon={Search}
            title={t('study.searchTitle')}
            detail={t('study.searchA11yHint')}
            tint={BLUE}
            onPress={() => leave({ needsAccount: true, open: () => navigation.navigate('Search') })}
          />
        )}
        {hasSearch && hasWall && <AppSheetRowDivider />}
        {hasWall && (
          <ManageRow
            icon={AudioLines}
            title={t('recording.wall')}
            badge={t('recording.new')}
            detail={t('recording.wallHint')}
            trailing={recorded ? t('recording.wordCount', { count: recorded.size }) : undefined}
            tint={RECORDING_RED}
            onPress={() => leave({ needsAccount: true, open: () => navigation.navigate('RecordingWall') })}
          />
        )}
      </AppSheetCardGroup>
    </View>
  );
}

const styles = StyleSheet.create({ browse: { flexDirection: 'row', gap: 8 } });
