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
  let at = start;
  const floats = (count: number) => {
    const values = new Float32Array(
      file.buffer.slice(file.byteOffset + at, file.byteOffset + at + count * 4),
    );
    at += count * 4;
    return values;
  };
  return {
    heads,
    answers: [...answers],
    layers: layers.map(([inputs, outputs]) => {
      const scales = floats(outputs);
      const bias = floats(outputs);
      const weights = new Float32Array(new Int8Array(file.buffer, file.byteOffset + at, inputs * outputs));
      for (let row = 0; row < outputs; row++) {
        const scale = scales[row] as number;
        for (let i = row * inputs; i < (row + 1) * inputs; i++) weights[i] = (weights[i] as number) * scale;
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
  let highest = Number.NEGATIVE_INFINITY;
  for (const value of values) if (value > highest) highest = value;
  let sum = 0;
  for (const value of values) if (value > highest - 20) sum += Math.exp(value - highest);
  const whole = highest + Math.log(sum);
  return values.map((value) => value - whole);
}

/** Training shows a network far more nonsense than any one character, so it doubts even plain letters. */
const DOUBT = 0.1;

/** The answers to one question when "none", answer 0, is believed only where it is all but certain. */
export function trustful(answers: Float32Array): Float32Array {
  const none = Math.exp(answers[0] as number);
  const gain = -Math.log(1 - none + DOUBT * none);
  return answers.map((answer, i) => (i > 0 ? answer + gain : answer + Math.log(DOUBT) + gain));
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
