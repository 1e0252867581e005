import { authLayout as at } from '../kit/authMetrics';

const LABEL_BAND = 17;
const SLOGAN_BAND = 16;
const GAP = 7;
const NUMBER_HEIGHT = 28;

/**
 * Where the carrier's page draws each part of its panel, counted from the bottom edge. `inSheet` is the same page
 * in the guest's sheet, which has no row of its own for the link to another number.
 */
function carrierSlots(inSheet: boolean) {
  const privacyBottom = at.panelInset + at.panelPadBottom;
  const switchBottom = privacyBottom + at.agreeHeight + at.groupGap;
  const methodsBottom = inSheet ? switchBottom : switchBottom + at.linkRowHeight + 4;
  const loginBottom = methodsBottom + at.linkRowHeight + at.groupGap;
  const cardBottom = loginBottom + at.controlHeight + at.fieldGap;
  const headingBottom = cardBottom + at.cardHeight + at.groupGap;

  const stack = LABEL_BAND + GAP + at.fieldHeight + GAP + SLOGAN_BAND;
  const above = (at.cardHeight - stack) / 2 + LABEL_BAND + GAP;
  const field = cardBottom + at.cardHeight - above - at.fieldHeight;

  return {
    privacyBottom,
    switchBottom,
    methodsBottom,
    dividerBottom: methodsBottom,
    methodsHeight: at.linkRowHeight,
    loginBottom,
    cardBottom,
    cardHeight: at.cardHeight,
    labelBottom: Math.round(field + at.fieldHeight + GAP),
    labelHeight: 18,
    fieldBottom: Math.round(field),
    fieldHeight: at.fieldHeight,
    fieldRadius: at.fieldRadius,
    numberBottom: Math.round(field + (at.fieldHeight - NUMBER_HEIGHT) / 2),
    sloganBottom: Math.round(field - GAP - SLOGAN_BAND),
    headingBottom,
    headingHintBottom: headingBottom,
    headingHintHeight: at.headingHintHeight,
    headingTitleBottom: headingBottom + at.headingHintHeight,
    headingTitleHeight: at.headingTitleHeight,
    brandBottom: headingBottom,
    brandHeight: at.brandRowHeight,
    cardTopFromBottom: headingBottom + at.brandRowHeight + at.panelPadding,
  };
}

export type CarrierAuthSlots = ReturnType<typeof carrierSlots>;

export const carrierAuthLayout: CarrierAuthSlots = carrierSlots(false);
export const carrierGuestAuthLayout: CarrierAuthSlots = carrierSlots(true);
