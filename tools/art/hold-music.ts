// `npm run art:music` writes the music of a waiting call: a slow music box over soft chords, made to loop.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Mp3Encoder } from '@breezystack/lamejs';

const RATE = 22_050;
const BEAT = 0.6;
const FILE = join(import.meta.dirname, '../../src/assets/realtime-call/master-voice-call-hold-music.mp3');

const CHORDS = [
  ['C3', 'G3', 'E4'],
  ['A2', 'E3', 'C4'],
  ['F2', 'C3', 'A3'],
  ['G2', 'D3', 'B3'],
];
/** One note for each beat, eight to a chord; a dot rests. */
const MELODY = 'E5 . G5 . C6 . B5 G5  A5 . E5 . C5 . D5 E5  F5 . A5 . C6 . A5 G5  D5 . G5 . B5 . A5 G5'.split(
  /\s+/,
);

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const pitch = (note: string): number =>
  440 * 2 ** (((STEPS[note.charAt(0)] ?? 0) - 9) / 12 + Number(note.slice(1)) - 4);

const samples = new Float32Array(Math.round(MELODY.length * BEAT * RATE));

/** Adds a note; what rings on past the end starts the next round. */
function ring(
  note: string,
  start: number,
  seconds: number,
  loudness: number,
  overtones: readonly number[],
): void {
  const first = Math.round(start * RATE);
  const count = Math.round(seconds * RATE);
  for (let index = 0; index < count; index++) {
    const time = index / RATE;
    const envelope = Math.min(1, time / 0.012) * Math.exp((-4.5 * time) / seconds) * (1 - index / count);
    let wave = 0;
    overtones.forEach((strength, overtone) => {
      wave += strength * Math.sin(2 * Math.PI * pitch(note) * (overtone + 1) * time);
    });
    const place = (first + index) % samples.length;
    samples[place] = (samples[place] ?? 0) + wave * envelope * loudness;
  }
}

CHORDS.forEach((chord, bar) => {
  chord.forEach((note, voice) => {
    for (const half of [0, 4]) ring(note, (bar * 8 + half + voice * 0.5) * BEAT, 5, 0.1, [1, 0.25, 0.06]);
  });
});
MELODY.forEach((note, beat) => {
  if (note !== '.') ring(note, beat * BEAT, 2.6, 0.16, [1, 0, 0.18, 0, 0.05]);
});

const peak = samples.reduce((highest, value) => Math.max(highest, Math.abs(value)), 0);
const sound = Int16Array.from(samples, (value) => Math.round((value / peak) * 20_000));
const encoder = new Mp3Encoder(1, RATE, 40);
writeFileSync(
  FILE,
  Buffer.concat([encoder.encodeBuffer(sound), encoder.flush()].map((part) => Buffer.from(part))),
);
