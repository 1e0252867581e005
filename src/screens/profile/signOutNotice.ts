/*
 * Composes the text shown before signing out. It first gives work that has not reached the server
 * a limited time to be sent, then names what is still waiting, and finally lists what exists only
 * on this device, across all editions. The order matters: the warnings are worked out after the
 * attempt, so whatever was sent in time is not mentioned.
 */
import { currentUiLocale } from '../../core/currentUiLocale';
import { APP_CONFIGS, activeVariant } from '../../core/edition';
import { sendUnsentExams, unsentExams } from '../../core/exams/unsentExams';
import type { LanguageCode } from '../../core/language';
import { useLearner } from '../../core/learner';
import { broughtWords } from '../../core/outbox/broughtWords';
import { ratedReviews } from '../../core/outbox/ratedReviews';
import { isAllSent, sendFinished } from '../../core/outbox/sendFinished';
import { currentScope } from '../../core/radioScope';
import { storage } from '../../core/storage/storage';
import { parseJson } from '../../core/storage/storedJson';
import { within } from '../../core/within';
import { grammarFavoritesKey } from '../../courses/grammar/favorites';
import { editionName } from '../../i18n/editionName';
import type { MessageKey } from '../../i18n/messages';
import { chromeT } from '../../i18n/uiLocale';
import { areTakesUnderWay, takesUnderWay } from '../../writing/recorder/takesUnderWay';

/** The longest wait for a connection that does not answer. */
const PATIENCE = 5000;

/**
 * A missing or malformed record is not an array and counts as empty.
 */
const isFilled = (list: unknown): boolean => Array.isArray(list) && list.length > 0;

/** The radio counts whole minutes of each day. */
const hasListened = (seconds: unknown): boolean =>
  Object.values(Object(seconds)).some((heard) => Number(heard) >= 60);

/** Things in the records of one edition that only this device stores. */
function onlyOnDevice(language: LanguageCode, read: (key: string) => unknown): MessageKey[] {
  // Object() turns null or undefined into an empty object, so an absent record yields two
  // undefined fields instead of throwing. The same trick in hasListened makes missing seconds mean
  // nothing heard. The limit there holds for each day by itself: 40 seconds on each of two days do
  // not count, 60 on one day do.
  const { favorites, seconds } = Object(read(currentScope(language)));
  const things: [isThere: boolean, name: MessageKey][] = [
    [isFilled(read(grammarFavoritesKey(language))), 'grammar.favorites'],
    [isFilled(favorites), 'radio.favoriteEpisodes'],
    [hasListened(seconds), 'radio.checkIn'],
  ];
  return things.flatMap(([isThere, name]) => (isThere ? [name] : []));
}

/** Everything that signing out deletes. The editions of a browser share the sign-in, so each of them loses its own. */
const lostThings = (): string[] =>
  Object.values(APP_CONFIGS).flatMap((config) => {
    const { variant, languageCode } = config;
    const isOpen = variant === activeVariant();
    // Plain getItem serves the open edition; records of another one are read by naming its
    // variant.
    const read = (key: string) => parseJson(isOpen ? storage.getItem(key) : storage.getItemOf(variant, key));
    const edition = editionName(currentUiLocale(), config);
    return onlyOnDevice(languageCode, read)
      .map((name) => chromeT(name))
      .map((thing) => (isOpen ? thing : chromeT('profile.thingOfEdition', { thing, edition })));
  });

/** Tries to send what still waits, then says what signing out will delete. */
export async function signOutNotice(): Promise<string> {
  const userId = useLearner.getState().user?.id ?? '';
  // The checks are stored as functions because each has to run twice, before and after sending.
  // Their order here is the order of the paragraphs.
  const waiting: [isWaiting: () => boolean, notice: MessageKey][] = [
    [() => unsentExams(userId).length > 0, 'profile.signOutUnsentExams'],
    [() => !isAllSent(), 'profile.signOutUnsentLessons'],
    [() => ratedReviews.waiting().length > 0, 'profile.signOutUnsentReviews'],
    [() => broughtWords.waiting().length > 0, 'profile.signOutUnsentWords'],
    [areTakesUnderWay, 'profile.signOutUnsentTake'],
  ];
  const unsent = () => waiting.filter(([isWaiting]) => isWaiting());
  if (unsent().length > 0) {
    // Everything is sent at the same time, so the limit covers the whole wait and not each part.
    await within(PATIENCE, Promise.all([sendFinished(true), sendUnsentExams(userId), takesUnderWay()]));
  }
  const notice = unsent().map(([, text]) => chromeT(text));
  // The reassuring text stands in only when nothing is left unsent; the list of lost things may
  // still follow it.
  if (notice.length === 0) notice.push(chromeT('profile.signOutMsg'));
  const things = lostThings().join(' · ');
  if (things) notice.push(chromeT('profile.signOutOnlyHere', { things }));
  return notice.join('\n\n');
}
