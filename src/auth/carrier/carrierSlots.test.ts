import { expect, test } from 'vitest';
import { carrierAuthLayout as page, carrierGuestAuthLayout as sheet } from './carrierSlots';

test('the carrier draws its panel where ours stands', () => {
  expect(page).toMatchObject({
    methodsBottom: 122,
    loginBottom: 172,
    cardBottom: 232,
    sloganBottom: 235,
    fieldBottom: 258,
    numberBottom: 272,
    labelBottom: 321,
    headingTitleBottom: 366,
    cardTopFromBottom: 402,
  });
  expect(sheet).toMatchObject({ methodsBottom: 80, fieldBottom: 216, cardTopFromBottom: 360 });
});
