/*
 * Builds a piece of music as plain samples and saves it as a mono MP3. Each note is added onto one
 * shared buffer whose length is fixed at the start, so notes may overlap and come in any order.
 * Loudness is evened out only on writing, so all notes must be rung before that.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Mp3Encoder } from '@breezystack/lamejs';

const RATE = 22_050;
const LOUDEST = 20_000;
const ROOT = join(import.meta.dirname, '../../..');

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const pitch = (note: string): number => {
  const [, name = 'A', sharp, octave] = /^([A-G])(#?)(\d)$/.exec(note) ?? [];
  // Counts from A4 at 440 Hz. C3 gives -9/12 - 1 = -1.75 octaves, about 130.8 Hz.
  return 440 * 2 ** (((STEPS[name] ?? 0) + (sharp ? 1 : 0) - 9) / 12 + Number(octave) - 4);
};

/** A piece of music, made to loop: what rings on past its end starts the next round. */
export function createScore(seconds: number) {
  const samples = new Float32Array(Math.round(seconds * RATE));
  return {
    /** Adds a note, with the strength of each overtone. */
    ring(note: string, start: number, length: number, loudness: number, overtones: readonly number[]): void {
      const first = Math.round(start * RATE);
      const count = Math.round(length * RATE);
      const frequency = pitch(note);
      for (let index = 0; index < count; index++) {
        const time = index / RATE;
        // A rise of 12 milliseconds, then a decay; the last factor brings the end down to zero, so
        // the note doesn't click.
        const envelope = Math.min(1, time / 0.012) * Math.exp((-4.5 * time) / length) * (1 - index / count);
        let wave = 0;
        overtones.forEach((strength, overtone) => {
          wave += strength * Math.sin(2 * Math.PI * frequency * (overtone + 1) * time);
        });
        const place = (first + index) % samples.length;
        samples[place] = (samples[place] ?? 0) + wave * envelope * loudness;
      }
    },

    /** Writes the MP3 to a path from the repository's root. */
    write(file: string, kilobits: number): void {
      const peak = samples.reduce((highest, value) => Math.max(highest, Math.abs(value)), 0);
      // Scales the loudest sample to `LOUDEST`, below the 16-bit limit of 32,767.
      const sound = Int16Array.from(samples, (value) => Math.round((value / peak) * LOUDEST));
      const encoder = new Mp3Encoder(1, RATE, kilobits);
      writeFileSync(
        join(ROOT, file),
        Buffer.concat([encoder.encodeBuffer(sound), encoder.flush()].map((part) => Buffer.from(part))),
      );
    },
  };
}
