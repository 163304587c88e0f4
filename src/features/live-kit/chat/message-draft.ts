import type { LiveTextKey } from '@/i18n';
import type { sendTextMessage } from './use-barrage-state';

export const MOST_LETTERS = 300;

const REFUSALS: Record<number, LiveTextKey | undefined> = {
  10017: 'toast.messageSendMuted',
  7015: 'toast.messageContentRejected',
  80001: 'toast.messageContentRejected',
};

/** Why a message wasn't taken, for its writer. */
export const refusalOf = ({ code }: Error & { code?: number }): LiveTextKey =>
  REFUSALS[code ?? 0] ?? 'toast.operationFailed';

interface DraftEvents {
  onText(text: string): void;
  onSent(): void;
  /** The text stays, to be tried again. */
  onRefused(reason: LiveTextKey): void;
}

const shorten = (text: string) => [...text].slice(0, MOST_LETTERS).join('');

/** What is being written to one room. It sends one message at a time. */
export function createMessageDraft(liveID: string, send: typeof sendTextMessage, events: DraftEvents) {
  let text = '';
  let edits = 0;
  let sending: object | null = null;

  function write(next: string) {
    text = shorten(next);
    edits += 1;
    events.onText(text);
  }

  return {
    write,

    /** The field may know more than the last change has told. */
    submit(latest = text) {
      const written = shorten(latest);
      const message = written.trim();
      if (!message || sending) return;
      if (written !== text) write(written);

      const attempt = {};
      const sentEdits = edits;
      sending = attempt;
      const settle = (finish: () => void) => {
        if (sending !== attempt) return;
        sending = null;
        finish();
      };
      void send({
        liveID,
        text: message,
        onSuccess: () =>
          settle(() => {
            if (edits === sentEdits) write('');
            events.onSent();
          }),
        onError: (error) => settle(() => events.onRefused(refusalOf(error))),
      });
    },

    /** Whatever is answered later concerns nobody. */
    end() {
      sending = null;
    },
  };
}
