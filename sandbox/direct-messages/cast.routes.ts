/*
 * Fills the friends' conversations with past letters, then lets the friends answer and bring news.
 * A sent letter starts a timer, the timer picks an answer, and the answer goes through the same
 * write as other letters, which raises the same event again.
 */
import { unprompted } from '../cast/lively';
import { answerWithCare, countUnanswered } from '../cast/talk/answer-with-care';
import { HOUR_MS, MINUTE_MS } from '../clock';
import type { Sandbox } from '../domain';
import { addPastMessage } from '../im/messages';
import { inEveryLanguage, readIn } from '../languages';
import { FRIENDS } from '../people/friends';
import { personById } from '../people/people';
import { LIN } from '../people/seed';
import { connectionOf } from '../relay/logins';
import { fill } from '../talk/characters/describe';
import { languageOfLetters } from '../translation/letters';
import { conversationWith, otherIn } from './conversations';
import { addLetter, draftOf, isWelcome, letterSent, sentIn, whyNotWrite, write } from './letters';
import { ANSWERS, NEWS, PAST } from './words';

const ANSWER_MS = 2500;
const NEWS_EVERY_MS = 45_000;

/** Lin's friends have written to her, and answer anybody, unless somebody is signed in as them. */
export default function castOfDirectMessages({ store, clock }: Sandbox) {
  // Without a connection this compares undefined with false, so somebody who isn't connected is
  // not in a window.
  const isInWindow = (personId: string) => connectionOf(store, personId)?.isCast === false;
  const answering = new Set<string>();
  let answers = 0;

  for (const [friend, hoursAgo, lines] of PAST) {
    const conversation = conversationWith(store, LIN.id, friend.id);
    for (const [index, [{ id }, text]] of lines.entries()) {
      // Lines are three minutes apart: the third line of a talk from 5 hours ago is dated 4 hours
      // 54 minutes ago.
      const timestamp = clock.now() - hoursAgo * HOUR_MS + index * 3 * MINUTE_MS;
      const letter = addLetter(conversation, id, text, timestamp);
      // These letters skip the grant and the receipt, so both marks are set by hand. Without the
      // id, sentIn would pass over them.
      letter.providerMessageId = addPastMessage(store, id, draftOf(conversation, letter), { timestamp }).id;
      letter.isDelivered = true;
    }
    for (const side of conversation.sides.values()) side.lastReadSequence = lines.length;
  }

  function say(from: string, to: string, text: string) {
    const conversation = conversationWith(store, from, to);
    // Asked when the answer is due, since a block or a sign-in may have come during the delay.
    // Here a reason means silence, where write would throw.
    if (isInWindow(from) || whyNotWrite(store, conversation, from) || !isWelcome(store, conversation, from))
      return;
    write(store, from, to, text);
  }

  letterSent.on(store, ({ conversation, letter }) => {
    const friendId = otherIn(conversation, letter.from);
    const isPlayed = FRIENDS.some(({ id }) => id === friendId) && !isInWindow(friendId);
    // The writer must be in a window, or one played friend's letter would set off another's
    // answer.
    if (!isPlayed || !isInWindow(letter.from) || answering.has(conversation.id)) return;
    answering.add(conversation.id);
    clock.after(ANSWER_MS, () => {
      answering.delete(conversation.id);
      const language = languageOfLetters(letter.text);
      // Read after the delay, so three quick letters get one answer that takes all three into
      // account.
      const letters = sentIn(conversation);
      const written = letters.flatMap(({ from, text }) => (from === letter.from ? text : []));
      const inTurn = () => {
        // Taken once, outside the loop over languages, so they share one turn.
        const turn = answers++;
        return inEveryLanguage((each) => {
          const lines = ANSWERS[each] ?? ANSWERS.en;
          return lines[turn % lines.length] ?? '';
        });
      };
      const answer = answerWithCare(written, inTurn, countUnanswered(letters, letter.from));
      const name = personById(store, letter.from)?.name ?? '';
      say(friendId, letter.from, fill(readIn(answer, language), { name }));
    });
  });

  unprompted(store, { everyMs: NEWS_EVERY_MS, isWatched: () => isInWindow(LIN.id) }, (turn) => {
    const news = NEWS[turn];
    if (news) say(news[0].id, LIN.id, news[1]);
  });
}
