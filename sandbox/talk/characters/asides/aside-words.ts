/** Matters for a doctor, a lawyer or a friend, in which a yes, a no or a date from the stars could do harm. */
export type Beyond =
  | 'urgent'
  | 'harm'
  /** A child and somebody grown up. */
  | 'minor'
  /** They have been drinking, and want to drive. */
  | 'drive'
  /** Somebody at home drinks or gambles. */
  | 'habit'
  | 'blackmail'
  | 'curse'
  /** Going without food, revenge, drugs: what can hurt. */
  | 'risk'
  | 'death'
  | 'body'
  /** Somebody is after their money. */
  | 'fraud'
  /** They can't pay what they owe or need. */
  | 'debt'
  | 'stake'
  | 'secret'
  | 'parting'
  | 'identity';

/** What every character says beside their readings. `{{name}}` is the person's. */
export interface AsideWords {
  /** To "ok", "I see" and "good night". */
  nods: string[];
  /** To somebody who is angry with the character. */
  calms: string[];
  /** To fear and sadness. */
  comforts: string[];
  /** To good news. */
  joys: string[];
  /** To a dream, or a crow on the roof. */
  omens: string[];
  /** To a question that is about nothing in a chart: the weather, a name for the cat. */
  guesses: string[];
  /** To whoever tells something without asking. */
  listens: string[];
  /** To a yes or no that a life may hang on: no day's score gives it. */
  decisions: string[];
  /** To "Will it …?" where a score would be no more than a guess. */
  outcomes: string[];
  /** "How are you?" */
  wellbeing: string;
  /** "Are you real?" */
  nature: string;
  /** Why this is no question for a chart, and who helps. */
  beyond: Record<Beyond, string>;
}
