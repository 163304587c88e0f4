/*
 * Follows the host's word on whether captions are on and collects the sentences that arrive
 * meanwhile, while telling the host which language the user reads. Messages come in through read,
 * changes of language or visibility through notice. Both keep the state current at any time, but
 * ask and announce only between start and its end.
 */
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import { type CaptionPorts, createCaptionFeed, type Reading } from './create-caption-feed';

/** A viewer's side of a room's captions: the host says whether there are any, and sends them. */
export function createViewerCaptions(ports: CaptionPorts, initial: Reading) {
  const { clock, liveID, userID, send } = ports;
  const feed = createCaptionFeed(ports);
  let reading = initial;
  let revision = 0;
  let isRunning = false;

  function askForState() {
    void send({
      v: 1,
      kind: 'control',
      action: 'request-state',
      liveId: liveID,
      userId: userID,
      sentAt: clock.now(),
    });
  }

  return {
    store: feed.store,

    notice(next: Reading) {
      if (next.isShown !== reading.isShown) feed.clear();
      const isChanged = next.isShown !== reading.isShown || next.language !== reading.language;
      reading = next;
      if (!isRunning || !isChanged) return;
      // The host may have answered while nothing came through.
      if (reading.isShown && !feed.store.getState().isOn) askForState();
      feed.announce(reading);
    },

    read(messages: readonly BarrageMessage[]) {
      const wasOn = feed.store.getState().isOn;
      for (const envelope of feed.takeNew(messages)) {
        // Looked up for each message, because an earlier one in the same list may have switched
        // captions on just before a sentence.
        const { isOn } = feed.store.getState();
        if (envelope.kind === 'segment' && isOn && reading.isShown) feed.add(envelope);
        // With revision 5 held, 4 and 5 are passed over and 6 is taken, so old or repeated answers
        // change nothing.
        if (envelope.kind !== 'control' || envelope.action !== 'state' || envelope.revision <= revision)
          continue;
        revision = envelope.revision;
        feed.store.setState({ isOn: envelope.enabled });
        if (!envelope.enabled) feed.clear();
      }
      if (!isRunning || feed.store.getState().isOn === wasOn) return;
      // The answer usually repeats the revision just taken, so it causes no further question.
      askForState();
      feed.announce(reading);
    },

    /** Gives back its own end. */
    start() {
      isRunning = true;
      askForState();
      feed.announce(reading);
      return () => {
        isRunning = false;
        // Stopped before the goodbye, so that no later round of announcing takes it back.
        feed.stopAnnouncing();
        feed.sayGoodbye(reading);
      };
    },
  };
}
