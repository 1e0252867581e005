import { readFileSync } from 'node:fs';

interface Layer {
  inputs: number;
  weights: Float32Array;
  bias: Float32Array;
}

export interface Network {
  layers: Layer[];
  /** The number of answers to each question that the last layer holds, one question after the other. */
  heads: number[];
  /** What the answers stand for, from answer 1 on, when there is one question only. */
  answers: string[];
}

interface Header {
  layers: [inputs: number, outputs: number][];
  heads: number[];
  answers?: string;
}

/** Reads what tools/strokes has learned: a line of JSON, then the layers with their weights in whole numbers. */
export function readNetwork(name: string): Network {
  const file = readFileSync(new URL(`./data/${name}.bin`, import.meta.url));
  const start = file.indexOf(10) + 1;
  const { layers, heads, answers = '' } = JSON.parse(file.toString('utf8', 0, start)) as Header;
  const bytes = new DataView(file.buffer, file.byteOffset + start);
  let at = 0;
  const floats = (count: number) => {
    const values = Float32Array.from({ length: count }, (_, i) => bytes.getFloat32(at + i * 4, true));
    at += count * 4;
    return values;
  };
  return {
    heads,
    answers: [...answers],
    layers: layers.map(([inputs, outputs]) => {
      const scales = floats(outputs);
      const bias = floats(outputs);
      const weights = new Float32Array(inputs * outputs);
      for (let row = 0; row < outputs; row++) {
        const scale = scales[row] as number;
        for (let i = row * inputs; i < (row + 1) * inputs; i++) weights[i] = bytes.getInt8(at + i) * scale;
      }
      at += weights.length;
      return { inputs, weights, bias };
    }),
  };
}

function through({ inputs, weights, bias }: Layer, values: Float32Array): Float32Array {
  // Most places of a shape are empty, and so are many answers in between.
  const used = new Uint16Array(inputs);
  let count = 0;
  for (let i = 0; i < inputs; i++) {
    if (values[i] !== 0) {
      used[count] = i;
      count++;
    }
  }
  const output = new Float32Array(bias.length);
  for (let row = 0; row < bias.length; row++) {
    const offset = row * inputs;
    let sum = bias[row] as number;
    for (let k = 0; k < count; k++) {
      const i = used[k] as number;
      sum += (weights[offset + i] as number) * (values[i] as number);
    }
    output[row] = sum;
  }
  return output;
}

/** How likely each answer is, as logarithms. */
function logarithms(values: Float32Array): Float32Array {
  const highest = values.reduce((a, b) => Math.max(a, b));
  const whole = highest + Math.log(values.reduce((sum, value) => sum + Math.exp(value - highest), 0));
  return values.map((value) => value - whole);
}

/** The answers to each question about a shape. */
export function ask({ layers, heads }: Network, shape: Float32Array): Float32Array[] {
  const values = layers.reduce((input, layer, i) => {
    const output = through(layer, input);
    return i < layers.length - 1 ? output.map((value) => Math.max(0, value)) : output;
  }, shape);
  let end = 0;
  return heads.map((count) => {
    end += count;
    return logarithms(values.subarray(end - count, end));
  });
}
