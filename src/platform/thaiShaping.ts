import { hostModule } from './hostModule';

/** Lengths share the host's layout units, origin at the top left, y downwards. */
export interface ThaiShapedText {
  width: number;
  height: number;
  fontSize: number;
  /** Closed polygons, each x0, y0, x1, y1 and so on. */
  contours: number[][];
  components: {
    sourceUTF16Index: number;
    x: number;
    y: number;
    w: number;
    h: number;
    strokeWidth?: number;
  }[];
}

export interface ThaiComponentBox {
  sourceUTF16Index: number;
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface ThaiTextShaping {
  segmentWords?(text: string): Promise<string[]>;
  getWritingLayout?(text: string): Promise<ThaiShapedText>;
  getComponentLayout?(text: string): Promise<ThaiComponentBox[]>;
}

export const thaiTextShaping = (): ThaiTextShaping | null => hostModule<ThaiTextShaping>('ThaiTextShaping');
