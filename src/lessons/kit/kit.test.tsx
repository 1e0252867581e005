import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setSoundAlert } from '../../core/sound/soundAlert';
import { Star } from '../../ui/icons';
import { renderWithLayers } from '../../ui/layers/renderWithLayers';
import { lightColors as colors } from '../../ui/theme/colors';
import { AcademyContinueHero } from './AcademyContinueHero';
import { AcademyProgressRing } from './AcademyProgressRing';
import { AcademyRouteLessonRow } from './AcademyRouteLessonRow';
import { AcademyToolTile } from './AcademyToolTile';
import { academyTone } from './academyTones';
import { SentenceSpeakButton } from './SentenceSpeakButton';
import { StarterSpeakButton } from './StarterSpeakButton';

test.each([
  [-5, '0%', 1],
  [42.6, '43%', 2],
  [150, '100%', 2],
])('a ring of %s percent reads %s', (percent, text, circles) => {
  const look = { color: '#111111', trackColor: '#eeeeee', textColor: '#111111' };
  const { container } = renderWithLayers(<AcademyProgressRing percent={percent} {...look} />);
  expect(screen.getByText(text)).toBeTruthy();
  expect(container.querySelectorAll('circle')).toHaveLength(circles);
});

test('a tool shows at most 99 things to do and tells all of them', () => {
  const tool = { icon: Star, title: 'A', color: '#111111', colors, onPress: () => {} };
  const { rerender } = renderWithLayers(<AcademyToolTile {...tool} badge={100} />);
  expect(screen.getByRole('button', { name: 'A, 100' }).textContent).toContain('99');
  rerender(<AcademyToolTile {...tool} badge={0} />);
  expect(screen.getByRole('button', { name: 'A' }).textContent).toBe('A');
});

test('a locked lesson is no button, and a completed one shows no invitation', () => {
  const open = vi.fn();
  const row = { number: 7, title: 'B', accent: '#111111', colors, onPress: open };
  const { rerender } = renderWithLayers(<AcademyRouteLessonRow {...row} current locked />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<AcademyRouteLessonRow {...row} current done actionLabel="C" />);
  fireEvent.click(screen.getByRole('button'));
  expect(open).toHaveBeenCalledOnce();
  expect(screen.getByText('07')).toBeTruthy();
  expect(screen.queryByText('C')).toBeNull();
});

test('a continue card that is off ignores presses', () => {
  const go = vi.fn();
  renderWithLayers(
    <AcademyContinueHero
      pane="none"
      eyebrow="E"
      title="T"
      meta="M"
      actionLabel="A"
      accessibilityLabel="go"
      disabled
      onPress={go}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'go' }));
  expect(go).not.toHaveBeenCalled();
});

const sound = { text: 'hola', lang: 'es', color: '#111111' };

test.each([
  [<SentenceSpeakButton key="" {...sound} audioUrl="ftp://nowhere" />, '该内容的发音暂时无法加载'],
  [<SentenceSpeakButton key="" {...sound} requireAudioUrl />, '该场景内容暂无发音资源'],
  [<StarterSpeakButton key="" {...sound} audioKey="hola" />, '该内容暂无发音资源'],
])('no voice replaces a missing recording %#', async (button, reason) => {
  const alert = vi.fn();
  setSoundAlert(alert);
  renderWithLayers(button);
  fireEvent.click(screen.getByRole('button'));
  await waitFor(() => expect(alert.mock.calls).toEqual([[reason]]));
});

test('an unknown tone is olive', () => {
  expect(academyTone('constructor', colors)).toEqual({
    accent: colors.olive,
    ink: colors.oliveInk,
    soft: colors.oliveSoft,
  });
});
