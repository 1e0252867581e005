import { beforeAll, beforeEach, expect, test } from 'vitest';
import { useCurrentUiLocale } from '../core/uiLocale';
import { addCourseContent } from '../i18n/courseTexts';
import { AcademyText } from './AcademyText';
import { renderWithLayers } from './layers/renderWithLayers';
import { Text } from './Text';

beforeAll(() =>
  addCourseContent([
    { zh: '说明', en: 'Note' },
    { zh: '第 3 课', en: 'Lesson 3' },
  ]),
);
beforeEach(() => useCurrentUiLocale.setState({ locale: 'en' }));

test('its own texts and its label are localised, whatever else it holds is not', () => {
  const { container, getByLabelText } = renderWithLayers(
    <AcademyText accessibilityLabel="第 3 课">
      说明 {3}
      <Text>说明</Text>
    </AcademyText>,
  );
  expect(getByLabelText('Lesson 3')).toBeTruthy();
  expect(container.textContent).toBe('Note 3说明');
});

test('a learner’s own text and a record in the interface language stay', () => {
  const { container } = renderWithLayers(
    <>
      <AcademyText localize={false}>说明</AcademyText>
      <AcademyText contentLocale="en">说明</AcademyText>
    </>,
  );
  expect(container.textContent).toBe('说明说明');
});
