import * as account from './features/account';
import * as activeBook from './features/activeBook';
import * as browse from './features/browse';
import * as catalogue from './features/catalogue';
import * as customBooks from './features/customBooks';
import * as customExport from './features/customExport';
import * as customWords from './features/customWords';
import * as devices from './features/devices';
import * as guides from './features/guides';
import * as handwriting from './features/handwriting';
import * as kitSignIn from './features/kitSignIn';
import * as library from './features/library';
import * as libraryWords from './features/libraryWords';
import * as pictures from './features/pictures';
import * as plan from './features/plan';
import * as practiceSource from './features/practiceSource';
import * as preference from './features/preference';
import * as ratings from './features/ratings';
import * as releases from './features/releases';
import * as search from './features/search';
import * as settings from './features/settings';
import * as signIn from './features/signIn';
import * as sound from './features/sound';
import * as streak from './features/streak';
import * as studyTime from './features/studyTime';
import * as wordDetail from './features/wordDetail';
import * as words from './features/words';
import * as wrongAnswers from './features/wrongAnswers';
import type { Routes } from './router';

/** Every address that a feature answers. What clients ask for beyond these gets an empty answer and is named on the console. */
export const routes: Routes = {
  'POST /api/auth/login': signIn.login,
  'POST /api/auth/sms/send': signIn.sendCode,
  'POST /api/auth/sms/login': signIn.codeLogin,
  'POST /api/auth/register': signIn.register,
  'POST /api/auth/check-identifier': signIn.checkIdentifier,
  'POST /api/auth/refresh-token': signIn.refreshToken,
  'POST /api/auth/logout': signIn.logout,
  'GET /api/auth/one-click/config': kitSignIn.config,
  'POST /api/auth/one-click/login': kitSignIn.oneClickLogin,
  'GET /api/auth/apple/web/config': kitSignIn.config,
  'POST /api/auth/apple/web/start': kitSignIn.appleStart,
  'POST /api/auth/apple/web/login': kitSignIn.appleLogin,
  'POST /api/auth/wechat/prepare': kitSignIn.weChatPrepare,
  'POST /api/auth/wechat/login': kitSignIn.weChatLogin,
  'POST /api/auth/wechat/phone/send': kitSignIn.weChatSendCode,
  'POST /api/auth/wechat/phone/verify': kitSignIn.weChatVerifyPhone,

  'GET /api/auth/info': account.info,
  'GET /api/auth/password': account.passwordState,
  'POST /api/auth/password': account.changePassword,
  'POST /api/auth/email': account.changeEmail,
  'GET /api/auth/devices': devices.list,
  'DELETE /api/auth/devices/{id}': devices.remove,

  'PUT /api/user/profile': account.changeProfile,
  'POST /api/upload/image': pictures.upload,
  'DELETE /api/user/account': account.remove,
  'GET /api/user/preference': preference.read,
  'PATCH /api/user/preference/content-variant': preference.changeContentVariant,
  'GET /api/user/guide-status': guides.status,
  'POST /api/user/guide-status': guides.complete,
  'GET /api/user/streak': streak.read,
  'POST /api/user/streak/record': streak.checkIn,
  'POST /api/me/study-session/start': studyTime.start,
  'POST /api/me/study-session/heartbeat': studyTime.heartbeat,
  'POST /api/me/study-session/end': studyTime.end,
  'GET /api/me/study-session/total': studyTime.total,
  'GET /api/app/releases/latest': releases.latest,

  'POST /api/settings/languages/books': catalogue.list,
  'POST /api/book/overview': catalogue.overview,
  'POST /api/book/user-books': catalogue.userBooks,
  'POST /api/user/active-book/get': activeBook.read,
  'POST /api/user/active-book': activeBook.choose,
  'POST /api/words/vocabulary/get-vocabulary-book': activeBook.readLegacy,
  'GET /api/user/word-practice-source': practiceSource.read,
  'PUT /api/user/word-practice-source': practiceSource.write,
  'POST /api/words/settings/get': settings.read,
  'PUT /api/words/settings': settings.write,

  'POST /api/words/vocabulary/learning-plan': plan.overview,
  'POST /api/words/vocabulary/learning-plan/daily-words': plan.dailyWords,
  'POST /api/words/vocabulary/learning-plan/batch-words': plan.batchWords,
  'POST /api/words/vocabulary/learning-plan/next-batch': plan.nextBatch,
  'POST /api/words/vocabulary/learning/mixed': plan.mixed,
  'POST /api/words/daily-session/words-by-ids': words.byIds,
  'POST /api/classroom/rate-word': ratings.rateWord,
  'GET /api/classroom/word/{id}/ai-content': words.notes,
  'POST /api/classroom/audio/word': sound.wordAudio,
  'GET /api/public/words/audio/{wordId}': sound.wordAudio,
  'POST /api/classroom/handwriting/recognize': handwriting.recognise,
  'POST /api/guest/handwriting/recognize': handwriting.recognise,

  'POST /api/words/vocabulary/browse': browse.browse,
  'POST /api/words/vocabulary/quick-browse': browse.quickBrowse,
  'POST /api/words/vocabulary/quick-browse/mastery': browse.setMastery,
  'GET /api/book/library/overview': library.overview,
  'GET /api/book/library/detail': library.detail,
  'POST /api/book/library/reset': library.reset,
  'GET /api/book/library/words': libraryWords.list,
  'POST /api/book/library/words/action': libraryWords.act,

  'POST /api/book/list': wrongAnswers.list,
  'POST /api/book/stats': wrongAnswers.stats,
  'POST /api/book/wrong-practice-queue': wrongAnswers.practiceQueue,
  'POST /api/words/wrong-answers/update-attempt': ratings.rateWrongAnswer,
  'POST /api/words/wrong-answers/detail': wrongAnswers.detail,
  'POST /api/words/wrong-answers/history': wrongAnswers.history,
  'POST /api/classroom/wrong-answer/record': ratings.recordWrongAnswer,
  'POST /api/words/vocabulary/known/add': wrongAnswers.markKnown,
  'POST /api/words/vocabulary/difficult/add': wrongAnswers.markDifficult,

  'POST /api/words/custom-books/list': customBooks.list,
  'POST /api/words/custom-books': customBooks.create,
  'PUT /api/words/custom-books/{bookId}': customBooks.change,
  'DELETE /api/words/custom-books/{bookId}': customBooks.remove,
  'POST /api/words/custom-books/stats': customBooks.stats,
  'POST /api/words/custom-books/collect/check': customBooks.whereCollected,
  'POST /api/words/custom-books/collect': customWords.collect,
  'DELETE /api/words/custom-books/collect': customWords.remove,
  'POST /api/words/custom-books/search': customWords.searchDictionary,
  'POST /api/words/custom-books/words/list': customWords.list,
  'POST /api/words/custom-books/{bookId}/words': customWords.add,
  'PUT /api/words/custom-books/{bookId}/words/{wordId}': customWords.rateWord,
  'DELETE /api/words/custom-books/{bookId}/words/{wordId}': customWords.remove,
  'POST /api/words/custom-books/{bookId}/words/batch-delete': customWords.remove,
  'POST /api/words/custom-books/{bookId}/export': customExport.exportBook,

  'POST /api/learn/search/words': search.words,
  'POST /api/search/words': search.words,
  'GET /api/search/words': search.words,
  'POST /api/learn/search/unified': search.unified,
  'POST /api/learn/search/hit': search.recordHit,
  'POST /api/learn/search/trending': search.trending,
  'POST /api/learn/search/daily-pick': search.dailyPick,
  'POST /api/learn/search/resolve-meaning': search.resolveMeaning,
  'GET /api/learn/search/word/{id}': wordDetail.read,
};
