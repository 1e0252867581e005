import type { RadioNoise } from './radioMedia';

export interface BedtimeNoise {
  pause(): void;
  resume(): void;
  end(): void;
}

const SECONDS = 8;

/** Deep and even, like water far away. */
function fillWithRumble(samples: Float32Array): void {
  let last = 0;
  for (let i = 0; i < samples.length; i++) {
    last = (last + 0.02 * (Math.random() * 2 - 1)) / 1.02;
    samples[i] = last * 3.5;
  }
}

function fillWithHiss(samples: Float32Array): void {
  for (let i = 0; i < samples.length; i++) samples[i] = (Math.random() * 2 - 1) * 0.35;
}

/** A quiet rumble, and now and then wood that cracks. */
function fillWithFire(samples: Float32Array): void {
  fillWithRumble(samples);
  for (let crack = 0; crack < SECONDS * 7; crack++) {
    const from = Math.floor(Math.random() * (samples.length - 900));
    const loud = 0.2 + Math.random() * 0.6;
    for (let i = 0; i < 900; i++) {
      samples[from + i] = (samples[from + i] ?? 0) + (Math.random() * 2 - 1) * loud * Math.exp(-i / 120);
    }
  }
}

const SOUNDS = {
  rain: { fill: fillWithHiss, lowpass: 3200 },
  wave: { fill: fillWithRumble, lowpass: 900 },
  fire: { fill: fillWithFire, lowpass: 5000 },
};

/** Rain, waves or a campfire, made here so that nothing has to be fetched at night. */
export function startNoise(kind: Exclude<RadioNoise, 'off'>, volume: number): BedtimeNoise {
  const context = new AudioContext();
  const { fill, lowpass } = SOUNDS[kind];
  const buffer = context.createBuffer(1, context.sampleRate * SECONDS, context.sampleRate);
  fill(buffer.getChannelData(0));
  const source = new AudioBufferSourceNode(context, { buffer, loop: true });
  const filter = new BiquadFilterNode(context, { type: 'lowpass', frequency: lowpass });
  const loudness = new GainNode(context, { gain: volume });
  source.connect(filter).connect(loudness).connect(context.destination);
  if (kind === 'wave') {
    // One wave takes ten seconds to come and go.
    const swell = new OscillatorNode(context, { frequency: 0.1 });
    swell.connect(new GainNode(context, { gain: volume * 0.7 })).connect(loudness.gain);
    swell.start();
  }
  source.start();
  return {
    pause: () => void context.suspend(),
    resume: () => void context.resume(),
    end: () => void context.close(),
  };
}
