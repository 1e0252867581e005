import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../i18n/uiLocale';
import { useClassroomWordDetail } from '../learning/forms/useClassroomWordDetail';
import { SubpageHeader } from '../ui/SubpageHeader';
import { DetailGlassPanel } from './DetailGlassPanel';
import { InlineWordDetail } from './InlineWordDetail';
import { StudyWordScope } from './lookup/StudyWordScope';
import { WordHeadline } from './WordHeadline';
import { WordState } from './WordState';

interface Props {
  wordId: string;
  /** Without one there is neither header nor headline. */
  headerTitle?: string;
  /** A sheet has a header of its own. */
  inSheet?: boolean;
}

/** A word's page. */
export function WordDetailContent({ wordId, headerTitle, inSheet = false }: Props) {
  const { t } = useUiLocale();
  const load = useClassroomWordDetail(wordId);
  const hasTitle = headerTitle !== undefined;
  return (
    <View style={styles.page}>
      {hasTitle && !inSheet && <SubpageHeader title={t('study.word')} />}
      {(hasTitle || inSheet) && !load.failed && <WordHeadline word={load.word} fallbackTitle={headerTitle} />}
      <WordState load={load}>
        {(word) => (
          <View style={styles.panel}>
            <DetailGlassPanel>
              <StudyWordScope word={word}>
                <InlineWordDetail word={word} />
              </StudyWordScope>
            </DetailGlassPanel>
          </View>
        )}
      </WordState>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0 },
  panel: {
    flex: 1,
    minHeight: 0,
    width: '100%',
    maxWidth: 720,
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingBottom: 12,
  },
});
