import type { ThaiTextShaping } from './thaiShaping';

export const thaiTextShaping = (): ThaiTextShaping | null => null;
