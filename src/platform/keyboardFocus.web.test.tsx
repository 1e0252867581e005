import { expect, test } from 'vitest';
import { holdFocus } from './keyboardFocus.web';

const partOf = (element: Element | null) => element as never;

test('who leaves a page by a dialog is back at the row that led there, also when quicker than the browser', () => {
  document.body.innerHTML = `
    <main>
      <section><button id="row"></button></section>
      <section><button id="leave"></button></section>
    </main>
    <button id="sure"></button>`;
  const press = (id: string) => document.getElementById(id)?.focus();
  press('row');
  const showList = holdFocus(partOf(document.querySelector('section')));
  press('leave');
  const closeDialog = holdFocus(partOf(document.querySelector('main')));
  press('sure');
  // The browser has not closed the page below to keys yet, and the list comes back before the dialog has gone.
  document.getElementById('leave')?.remove();
  showList();
  closeDialog();
  expect(document.activeElement?.id).toBe('row');
});
