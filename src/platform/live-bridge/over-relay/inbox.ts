/*
 * Compares the number of a pushed message with the last one handed on. The next number goes
 * straight through, a known one is dropped, and a gap, or a push before the first fetch, makes it
 * ask the relay for what was missed. Fetches run one after another, so each starts from the number
 * its predecessor left.
 */
import {
  COMMUNICATION_EVENTS,
  type ImDelivery,
  type ImMissedMessages,
  type TencentNativeMessage,
} from '@orlavo/shared-types/im';
import type { Relay } from '../../relay';
import type { LocalMessages } from './local-messages';
import { isSuccess } from './operation';
import type { Pushes } from './pushes';

export type Inbox = ReturnType<typeof openInbox>;

/** Hands on each of a user's messages once and in order, however often the socket is lost. */
export function openInbox(relay: Relay, pushes: Pushes, local: LocalMessages) {
  let lastNumber: number | undefined;
  let catchingUp = Promise.resolve();
  let isOpen = true;

  function handOn(messages: TencentNativeMessage[]) {
    local.keep(messages);
    for (const message of messages) pushes.publish(COMMUNICATION_EVENTS, { type: 'message', message });
  }

  async function fetchMissed() {
    if (!isOpen) return;
    const after = lastNumber;
    const answer = await relay.call('communication.missed', { after });
    if (!isOpen || !isSuccess(answer)) return;
    const { epoch, messages, latest } = answer.data as ImMissedMessages;
    // Pushes may be handed on while the call runs, and its answer can hold them too. If 6 and 7
    // came after 5, an answer of 6, 7 and 8 loses its first two and only 8 is handed on.
    const pushedMeanwhile = (lastNumber ?? 0) - (after ?? 0);
    // Comes before handOn, because a new epoch clears the kept copies.
    local.enterEpoch(epoch);
    lastNumber = pushedMeanwhile > messages.length ? lastNumber : latest;
    handOn(messages.slice(pushedMeanwhile));
  }

  function catchUp() {
    catchingUp = catchingUp.then(fetchMissed);
    return catchingUp;
  }

  return {
    local,
    catchUp,

    receive({ number, message }: ImDelivery) {
      if (lastNumber !== undefined && number <= lastNumber) return;
      if (lastNumber !== number - 1) return void catchUp();
      lastNumber = number;
      handOn([message]);
    },

    close() {
      isOpen = false;
      local.close();
    },
  };
}
