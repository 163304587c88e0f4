export type Topic = 'love' | 'work' | 'money' | 'self';

/** What a report says beside the words of the charts and the characters. `{{words}}` are filled in. */
export interface ReportWords {
  writtenFor: string;
  sky: string;
  pillars: string;
  pillarNames: [year: string, month: string, day: string, hour: string];
  now: string;
  months: string;
  tide: string;
  firstLook: string;
  inside: string;
  writing: string;
  disclaimer: string;
  /** By the element of the Sun's sign. */
  portraits: Record<Topic, [fire: string, earth: string, air: string, water: string]>;
}
