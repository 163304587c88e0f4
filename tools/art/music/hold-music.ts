import { createScore } from './score';

const BEAT = 0.6;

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

/** The music of a waiting call: a slow music box over soft chords. */
export function writeHoldMusic(): void {
  const score = createScore(MELODY.length * BEAT);
  CHORDS.forEach((chord, bar) => {
    chord.forEach((note, voice) => {
      for (const half of [0, 4])
        score.ring(note, (bar * 8 + half + voice * 0.5) * BEAT, 5, 0.1, [1, 0.25, 0.06]);
    });
  });
  MELODY.forEach((note, beat) => {
    if (note !== '.') score.ring(note, beat * BEAT, 2.6, 0.16, [1, 0, 0.18, 0, 0.05]);
  });
  score.write('src/assets/realtime-call/master-voice-call-hold-music.mp3', 40);
}
