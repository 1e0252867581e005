import type { Translate } from '../../../i18n/uiLocale';
import { handwritingDisplayText } from '../../../writing/recognition/handwritingText';
import type { StudySession } from '../controller/session';

/** What stands at the top of the study page. */
export function studyTitle({ content, preparation }: StudySession, t: Translate) {
  switch (content.kind) {
    case 'preparing':
      return { title: handwritingDisplayText(preparation.todayWord), titleIsWord: true };
    case 'learn':
    case 'test':
      return { title: handwritingDisplayText(content.word.word), titleIsWord: true };
    case 'result':
      return { title: t('study.complete'), titleIsWord: false };
    default:
      return { title: t('study.today'), titleIsWord: false };
  }
}
