/** What people bring when they ask for no reading: what happened to them, with somebody. */
export type Trouble =
  /** The family wants to decide for them, as when they are to marry. */
  | 'pressure'
  /** They share a home with parents or in-laws, or soon will. */
  | 'oneRoof'
  /** Their child won't learn. */
  | 'pupil'
  /** A partner hardly talks any more. */
  | 'quiet'
  /** Any other quarrel in the family. */
  | 'kin'
  | 'colleagues'
  | 'friends'
  /** An old love writes again. */
  | 'ex'
  | 'heartbreak'
  /** Somebody dear doesn't answer. */
  | 'silence'
  /** "Still not married." */
  | 'single'
  /** "What does he feel for me?" */
  | 'feelings'
  /** Somebody doesn't pay back. */
  | 'lent'
  /** A job, an exam or a business is lost. */
  | 'setback'
  /** Nothing goes right. */
  | 'badLuck';

/** What every character says to each of them, one after the other. `{{name}}` is the asker's. */
export type TroubleWords = Record<Trouble, string[]>;
