/*
 * Builds a fixed English answer from the person's name and the quoted message. The locale is
 * handed back as it came and doesn't change the text; the store and the talk are accepted but not
 * read.
 */
import type { ChatDialogueSendRequest } from '@orlavo/shared-types/chat';
import type { Person } from '../../people/people';
import type { Store } from '../../store';
import type { Talk } from '../talk';
import type { Answer } from './answer';

export function thinkOfAnswer(
  _store: Store,
  person: Person,
  _talk: Talk,
  { message, locale }: Pick<ChatDialogueSendRequest, 'message' | 'locale'>,
): Answer {
  return {
    locale,
    stages: ['composing_answer'],
    thinking: '',
    sources: [],
    text: `${person.name}, you asked: “${message}” Let us look at it together, one step at a time.`,
    candidates: [],
  };
}
