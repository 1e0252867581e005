import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GuestLoginContext } from '../../src/auth/guestLogin';
import { activateAppVariant } from '../../src/core/edition';
import type { ExamPaper, ExamQuestion } from '../../src/core/records/exam';
import { fetchMessages } from '../../src/i18n/messages';
import { UiLocaleProvider } from '../../src/i18n/uiLocale';
import { PaperPage } from '../../src/screens/exam/runner/PaperPage';
import { ThemeProvider } from '../../src/ui/theme/ThemeProvider';
import { ratio } from '../figure';

activateAppVariant('korean');
await fetchMessages();

const navigation = { canGoBack: () => false, isFocused: () => true, addListener: () => () => {} };
const login = { presentGuestLogin() {}, presentGuestLoginPrompt() {} };
const NO_DRILL = {};

const questionOf = (_: unknown, at: number): ExamQuestion => ({
  id: `q${at}`,
  sectionId: 'reading',
  orderNum: at,
  skill: 'reading',
  promptText: '哪一句和短文一致？',
  passageText: `${at}번 버스는 월요일부터 금요일까지 아침 여섯 시부터 밤 열 시까지 다닙니다.`,
  options: ['버스는 주말에 쉽니다.', '버스는 밤에도 다닙니다.', '버스가 없습니다.', '버스를 탑니다.'],
});

/** Puts a paper on the page; the returned function chooses another answer to its last question. */
async function open(total: number): Promise<() => void> {
  const paper: ExamPaper = {
    id: `p${total}`,
    title: 'TOPIK I',
    languageCode: 'kr',
    examFamily: 'topik',
    examLevel: 'topik1',
    sourceType: 'llm_original',
    totalQuestions: total,
    durationMinutes: 40,
    sections: [{ id: 'reading', title: '阅读' }],
  };
  const place = document.body.appendChild(document.createElement('div'));
  place.style.cssText = 'display: flex; height: 844px; width: 390px';
  createRoot(place).render(
    <QueryClientProvider client={new QueryClient()}>
      <NavigationContext value={navigation as never}>
        <GuestLoginContext value={login}>
          <SafeAreaProvider>
            <UiLocaleProvider>
              <ThemeProvider>
                <PaperPage
                  paper={paper}
                  questions={Array.from({ length: total }, questionOf)}
                  drill={NO_DRILL}
                />
              </ThemeProvider>
            </UiLocaleProvider>
          </SafeAreaProvider>
        </GuestLoginContext>
      </NavigationContext>
    </QueryClientProvider>,
  );
  const options = () => place.querySelectorAll<HTMLElement>('[role=radiogroup] [role=radio]');
  while (options().length < total * 4) await new Promise((done) => setTimeout(done, 50));
  const [first, second] = [...options()].slice(-4);
  let next = first;
  return () => {
    flushSync(() => next?.click());
    if (next?.ariaChecked !== 'true') throw new Error('The answer was not chosen');
    next = next === first ? second : first;
  };
}

Object.assign(globalThis, {
  compare: async () => {
    const [long, short] = [await open(44), await open(4)];
    return ratio(long, short, 101);
  },
});
