import type { Translated } from '../../languages';

export type Courtesies = Record<'hellos' | 'praised' | 'remarks' | 'goodbyes', Translated[]>;

/** What the people of one room have to say: its subject, in their manner. */
export interface RoomTalk {
  /** In which the host speaks, if it isn't the room's. */
  language?: string;
  /** Aloud, by the host. */
  host: Translated[];
  /** Aloud, by the others on the seats, in turn. */
  guests: Translated[];
  /** Written by four listeners in turn: one is easily delighted, one thoughtful, one asks, and one jokes. */
  chat: Translated[];
  /** By the host, to a question about nothing in particular. */
  answers: Translated[];
  /** What they answer to small talk, where it isn't what hosts say among many people. */
  courtesies?: Courtesies;
}
