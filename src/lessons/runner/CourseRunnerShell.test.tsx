import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderWithLayers } from '../../ui/layers/renderWithLayers';
import { Tap } from '../../ui/Tap';
import { LookupScope } from '../../words/lookup/LookupScope';
import { LookupToken } from '../../words/lookup/LookupToken';
import { CourseRunnerShell } from './CourseRunnerShell';

const LOOKUPS = [{ sourceToken: '부엌', lookupTerm: '부엌', meaning: '厨房' }];

function Lesson() {
  const [step, setStep] = useState(1);
  return (
    <LookupScope language="kr" lookups={LOOKUPS} overlay>
      <CourseRunnerShell eyebrow="" title="" stepIndex={step} stepCount={2} onClose={() => {}}>
        <LookupToken token="부엌" />
        <Tap label="on" onPress={() => setStep(2)} />
      </CourseRunnerShell>
    </LookupScope>
  );
}

test('the card of a pressed word does not lie over the next step', async () => {
  renderWithLayers(<Lesson />);
  await userEvent.click(screen.getByRole('button', { name: /부엌/ }));
  await screen.findByText('厨房');
  await userEvent.click(screen.getByRole('button', { name: 'on' }));
  await waitFor(() => expect(screen.queryByText('厨房')).toBeNull());
});
