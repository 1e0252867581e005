import { beforeAll, beforeEach, expect, test } from 'vitest';
import { useCurrentUiLocale } from '../core/currentUiLocale';
import { addCourseContent } from '../i18n/courseTexts';
import { AcademyText as Text } from './AcademyText';
import { renderWithLayers } from './layers/renderWithLayers';
import { Text as PlainText } from './Text';

const NOTE = '说明';

beforeAll(() =>
  addCourseContent([
    { zh: NOTE, en: 'Note' },
    { zh: '第 3 课', en: 'Lesson 3' },
  ]),
);
beforeEach(() => useCurrentUiLocale.setState({ locale: 'en' }));

test('its own texts and its label are localised, whatever else it holds is not', () => {
  const { container, getByLabelText } = renderWithLayers(
    <Text accessibilityLabel="第 3 课">
      说明 {3}
      <PlainText>{NOTE}</PlainText>
    </Text>,
  );
  expect(getByLabelText('Lesson 3')).toBeTruthy();
  expect(container.textContent).toBe('Note 3说明');
});

test('a learner’s own text and a record in the interface language stay', () => {
  const { container } = renderWithLayers(
    <>
      <Text localize={false}>说明</Text>
      <Text contentLocale="en">说明</Text>
    </>,
  );
  expect(container.textContent).toBe('说明说明');
});

test('a foreign word within a Chinese text is not torn apart at its apostrophe', () => {
  useCurrentUiLocale.setState({ locale: 'zh-CN' });
  const { container } = renderWithLayers(<Text contentLocale="zh-CN">元音前用 l’：“l’été”。</Text>);
  expect(container.textContent).toBe("元音前用 l'：“l'été”。");
});
