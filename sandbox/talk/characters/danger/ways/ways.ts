/**
 * How people say in one language that they don't want to live, or that they hurt themselves. Each field is a list for
 * `words`, over as many lines as it takes, without apostrophes. `fillers` may stand anywhere and are left out.
 */
export interface Ways {
  /** Enough by itself. */
  said: string;
  /** "I wish" … "I was gone". */
  wishes: string;
  gone: string;
  /** "There’s no reason" … "to wake up". */
  refuses: string;
  living: string;
  /** "I’m tired of" … "life", or "everything". */
  weary: string;
  life: string;
  everything: string;
  /** "Life" … "is pointless". */
  empty: string;
  /** "I hurt" … "myself". */
  hurts: string;
  self: string;
  /** What only sounds like it: "dying to know". */
  figures: string;
  fillers: string;
}

/** Up to so many words may stand in between, within the sentence. A list has no room for the comma of "{0,3}". */
export const upTo = (count: number) => '(?:[^ .!?]+ )?'.repeat(count);
/** The same in languages that write without blanks. */
export const upToLetters = (count: number) => '[^ .!?]?'.repeat(count);
