import type { ChatRoleId } from '@orlavo/shared-types/chat';

export type LuckyThing = 'colour' | 'number' | 'direction' | 'food' | 'jewel';

/** The same fact, as it speaks for a good time and for a poor one. */
type ForAndAgainst = readonly [good: string, poor: string];

/** What a character says when a question wants a month, an hour, a yes or a person. `{{words}}` are filled in. */
export interface VerdictWords {
  /** How each character begins, in their own manner. */
  begins: Record<ChatRoleId, string[]>;
  /** "Should I?" when the fortune of that time is low, middling and high, in more than one way. */
  yesNo: [low: string, middling: string, high: string][];
  /** "Will I?", likewise. */
  will: [low: string, middling: string, high: string][];
  /** "Is it so?", likewise. */
  is: [low: string, middling: string, high: string][];
  /** "Is he angry with me?", where a good time means no. */
  feared: [low: string, middling: string, high: string];
  /** A kinder day, after a no. */
  better: string;
  /** "This or that?" */
  either: [second: string, first: string];
  month: string;
  /** Names a day of the week inside a sentence. */
  weekday: string;
  day: string;
  hour: string;
  luck: Record<LuckyThing, string>;
  /** By the element of a sign. */
  people: [fire: string, earth: string, air: string, water: string];
  /** What each answer was read from. */
  from: {
    /** The fortune that the home shows, of one area and as a whole. */
    area: string;
    whole: string;
    /** The poorest of several times. */
    least: string;
    /** The planets of a month, and how the best and the worst month were scored. */
    planets: string;
    marks: string;
    /** The animal of an hour, when it is a friend and when it isn't. */
    friend: string;
    neighbour: string;
    venus: string;
    moon: string;
  };
  /** Begins the answer to "why?". */
  explains: string[];
  /** How a time treats somebody, as each craft sees it. */
  because: {
    /** Its element is the person's own, feeds it, presses on it, is ruled by it, or lives off it. */
    elements: ForAndAgainst[];
    /** Begins what speaks against the verdict. */
    still: string;
    card: string;
    moon: ForAndAgainst;
    planet: ForAndAgainst;
  };
}
