const shared = {
  panelInset: 10,
  panelRadius: 38,
  panelPadding: 16,
  fieldGap: 10,
  groupGap: 12,
  controlHeight: 50,
  buttonRadius: 17,
  cardHeight: 108,
  cardRadius: 22,
  greetingTop: 0,
  greetingSize: 15,
  greetingLineHeight: 20,
  methodSize: 38,
  methodGap: 10,
} as const;

/** The measures of the controls. */
export const authToken = { ...shared, panelBottomPadding: 22, otpBoxHeight: 40 } as const;

/** The measures of the panel. The carrier's own page gets them too, so that it draws the same panel. */
export const authLayout = {
  ...shared,
  panelPadBottom: 22,
  contentInset: 24,
  brandInset: 16,
  brandSize: 30,
  brandRowHeight: 34,
  fieldHeight: 56,
  fieldRadius: 16,
  linkRowHeight: 38,
  agreeHeight: 36,
  methodLabelGap: 0,
  dividerGap: 0,
  headingTitleSize: 15,
  headingTitleHeight: 16,
  headingHintSize: 11,
  headingHintLineHeight: 15,
  headingHintHeight: 14,
  headingGap: 0,
  headingMarginBottom: 0,
} as const;

/** What the content of a panel keeps from its sides. */
export const PANEL_CONTENT_INSET = authLayout.contentInset - authLayout.panelInset;
