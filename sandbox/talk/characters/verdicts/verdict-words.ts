import type { ChatRoleId } from '@orlavo/shared-types/chat';

/** What a character says when a question wants a month, an hour, a yes or a person. `{{words}}` are filled in. */
export interface VerdictWords {
  /** How each character begins, in their own manner. */
  begins: Record<ChatRoleId, string[]>;
  /** "Should I?" when the fortune of that time is low, middling and high, in more than one way. */
  yesNo: [low: string, middling: string, high: string][];
  /** "Will I?", likewise. */
  will: [low: string, middling: string, high: string][];
  /** A kinder day, after a no. */
  better: string;
  /** "This or that?" */
  either: [second: string, first: string];
  month: string;
  /** Names a day of the week inside a sentence. */
  weekday: string;
  day: string;
  hour: string;
  /** The colour and the number of a day. */
  luck: string;
  /** By the element of a sign. */
  people: [fire: string, earth: string, air: string, water: string];
  /** What each answer was read from. */
  from: {
    /** The fortune that the home shows, of one area and as a whole. */
    area: string;
    whole: string;
    /** What each craft sees in a day. */
    day: Record<ChatRoleId, string>;
    /** The planets of a month, and its animal. */
    planets: string;
    animal: string;
    /** The animal of an hour, when it is a friend and when it isn't. */
    friend: string;
    neighbour: string;
    venus: string;
    moon: string;
    direction: string;
  };
}
