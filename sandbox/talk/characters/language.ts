import type { ChatRoleId, ProfessionalRoleId } from '@orlavo/shared-types/chat';
import type { AsideWords } from './asides/aside-words';
import type { TroubleWords } from './troubles/trouble-words';
import type { VerdictWords } from './verdicts/verdict-words';

/** What a question is about. What fits nowhere is about the person. */
export type Subject = 'love' | 'work' | 'money' | 'health' | 'decision' | 'today' | 'self';

export type Position =
  | 'answer'
  | 'first'
  | 'second'
  | 'past'
  | 'now'
  | 'next'
  | 'later'
  | 'drive'
  | 'heart'
  | 'mind'
  | 'ground'
  | 'you'
  | 'other'
  | 'bond'
  | 'obstacle'
  | 'advice'
  | 'around'
  | 'help'
  | 'aim'
  | 'hope'
  | 'month';

interface Character {
  name: string;
  subtitle: string;
  detailSubtitle: string;
  description: string;
  /** Ends their answers to a hello and to "Who are you?". */
  greeting: string;
  questions: string[];
  /** What this character says to these questions, in the same order. `{{words}}` come from the birth. */
  answers: string[];
  /** Said when a colleague has handed the talk over. */
  joins: string;
  /** Ends an answer and invites the next question. */
  closes: string[];
  /** What this character has noticed about a subject, in their own way. */
  says?: Record<Subject, string[]>;
}

/** A name, and what it stands for. */
export type Meaning = readonly [name: string, meaning: string];

/** Minor cards that people know for more than their suit and rank say together. */
export type FamousCard =
  | 'twoOfCups'
  | 'eightOfCups'
  | 'nineOfCups'
  | 'tenOfCups'
  | 'threeOfSwords'
  | 'eightOfSwords'
  | 'nineOfSwords'
  | 'tenOfSwords'
  | 'tenOfPentacles';

/** Everything that the characters say in one language. `{{words}}` are filled in. */
export interface Language {
  characters: Record<ChatRoleId, Character>;
  /** Why a colleague is recommended. */
  reasons: Record<ProfessionalRoleId, string>;
  subjects: Record<
    Subject,
    {
      label: string;
      opens: string[];
      /** True for every character, and said by fortunes too: the same thought has the same place in every language. */
      insights: string[];
      steps: string[];
    }
  >;
  chart: {
    /** From Aries on. */
    signs: Meaning[];
    /** From the Rat on. */
    animals: string[];
    /** Wood, fire, earth, metal, water. */
    elements: Meaning[];
    /** What brings more of each element into a life. */
    cares: string[];
    yang: string;
    yin: string;
    /** The planets of the weekdays, from Sunday on. */
    planets: Meaning[];
    /** How each craft speaks of a birth. */
    facts: Record<ChatRoleId, string>;
    balance: string;
    /** Of the day master. */
    strength: [weak: string, strong: string];
    unknownBirth: string;
    /** The chart of somebody else. */
    someone: string;
    /** How two people go together: alike, one feeding the other, or different. */
    pair: string;
    pairs: [alike: string, feeding: string, different: string];
  };
  tarot: {
    majors: Meaning[];
    suits: Meaning[];
    ranks: Meaning[];
    /** What they mean in place of suit and rank, and want of whoever drew them. */
    famous: Record<FamousCard, readonly [meaning: string, ask: string]>;
    minorName: string;
    minorMeaning: string;
    upright: string;
    reversed: string;
    /** What a kind card says upside down, and what a hard one does. */
    reversedMeaning: string;
    easingMeaning: string;
    cardLine: string;
    readingOpens: string;
    /** What each card wants of whoever drew it. */
    asks: { majors: string[]; ranks: string[] };
    ask: string;
    askReversed: string;
    /** To what yes or no would answer, in more than one way. */
    nods: [low: string, middling: string, high: string][];
    /** "Is he angry with me?", where kind cards mean no. */
    feared: [low: string, middling: string, high: string];
    /** "This or that?" */
    ways: [first: string, second: string, alike: string];
    /** What speaks for it and against it. */
    weighs: [forIt: string, against: string];
    positions: Record<Position, string>;
  };
  /** To a question that wants a month, a yes or a person. */
  verdicts: VerdictWords;
  /** To what happened with somebody. */
  troubles: TroubleWords;
  /** To small talk, a feeling, or a matter that no chart can decide. */
  asides: AsideWords;
  /**
   * What people write who don't want to live, or hurt themselves: whoever writes one of these gets help, and no answer.
   * Where a phrase begins or ends with a full stop, no other word may stand: "I don't want to live." isn't found in
   * "I don't want to live here".
   */
  cries: string[];
  talk: {
    hello: string;
    thanks: string;
    again: string;
    /** Takes up the question that a colleague was asked. */
    takesOver: string;
    /** For somebody who doesn't want to live, or hurts themselves. */
    danger: string;
    /** To whatever they write next. */
    staysClose: string[];
    /** For somebody whose family is struck by death or illness. */
    sorrow: string;
    thinking: string;
    longTitle: string;
    longFacts: string;
    longSteps: string;
    longTable: [area: string, step: string];
    longEnd: string;
  };
}
