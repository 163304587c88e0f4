import { createScore } from './score';

interface Piece {
  file: string;
  bars: number;
  beat: number;
  /** Bass first. */
  chords: string[][];
  /** When in a bar of eight half beats the chord's upper notes are plucked. */
  plucks: number[];
  /** Phrases of two bars in half beats. A dot rests. */
  phrases: string[];
  /** Which phrase each pair of bars has, over and over; a dash has none. */
  form: string;
}

const PLUCK = [1, 0.3, 0.12, 0.05];
const BELL = [1, 0, 0.2, 0, 0.06];
const BASS = [1, 0.4];

/** What a party room's host plays in the background. */
const PIECES: Piece[] = [
  {
    file: 'Chill - Paper Moons - Sunday Drive.mp3',
    bars: 80,
    beat: 0.647,
    chords: [
      ['F2', 'A3', 'C4', 'E4'],
      ['E2', 'G3', 'B3', 'D4'],
      ['D2', 'F3', 'A3', 'C4'],
      ['G2', 'F3', 'B3', 'D4'],
    ],
    plucks: [0, 3, 4, 6, 7],
    phrases: [
      'C5 . E5 . G5 . E5 .  D5 . . B4 . . G4 .',
      'A4 . C5 . E5 . D5 C5  B4 . . . D5 . . .',
      '. G5 . A5 . G5 E5 .  . G5 . D5 . . . .',
    ],
    form: '--abababcccabab-',
  },
  {
    file: 'Peaceful - Quiet River - Sentimental.mp3',
    bars: 44,
    beat: 0.75,
    chords: [
      ['A2', 'E3', 'A3', 'C4'],
      ['F2', 'C3', 'A3', 'C4'],
      ['C3', 'G3', 'C4', 'E4'],
      ['G2', 'D3', 'G3', 'B3'],
    ],
    plucks: [0, 1, 2, 3, 4, 5, 6, 7],
    phrases: ['E5 . . . C5 . . .  A4 . . . C5 . D5 .', 'G5 . . . E5 . . .  D5 . . . B4 . . .'],
    form: '-ababab--ab',
  },
];

export function writeRoomMusic(): void {
  for (const { file, bars, beat, chords, plucks, phrases, form } of PIECES) {
    const score = createScore(bars * 4 * beat);
    const half = beat / 2;
    for (let bar = 0; bar < bars; bar++) {
      const [bass = 'C2', ...upper] = chords[bar % chords.length] ?? [];
      const start = bar * 4 * beat;
      for (const at of [0, 4]) score.ring(bass, start + at * half, 2, 0.22, BASS);
      plucks.forEach((at, turn) => {
        const note = upper[(turn * 2 + bar) % upper.length] ?? bass;
        score.ring(note, start + at * half, 1.6, at === 0 ? 0.12 : 0.09, PLUCK);
      });
      const phrase = phrases[(form[(bar >> 1) % form.length] ?? '-').charCodeAt(0) - 97];
      const notes = phrase?.split(/\s+/).slice((bar % 2) * 8, (bar % 2) * 8 + 8) ?? [];
      notes.forEach((note, at) => {
        if (note !== '.') score.ring(note, start + at * half, 2.2, 0.14, BELL);
      });
    }
    score.write(`sandbox/voice-rooms/media/${file}`, 32);
  }
}
