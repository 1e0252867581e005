import { hostModule } from './hostModule';

export interface ThaiComponentBox {
  /** The place of its character in the given text. */
  sourceUTF16Index: number;
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Lengths share the host's layout units, origin at the top left, y downwards. */
export interface ThaiShapedText {
  width: number;
  height: number;
  fontSize: number;
  components: ThaiComponentBox[];
}

export interface ThaiTextShaping {
  segmentWords?(text: string): Promise<string[]>;
  getWritingLayout?(text: string): Promise<ThaiShapedText>;
  /** The boxes as shares of the frame around the text. */
  getComponentLayout?(text: string): Promise<ThaiComponentBox[]>;
}

export const thaiTextShaping = (): ThaiTextShaping | null => hostModule<ThaiTextShaping>('ThaiTextShaping');
