/*
 * Cuts the text into lines, gathers their fields and hands over one checked event at a blank line.
 * An unfinished line waits in `rest` for the next piece, so `finish` must be called after the last
 * one.
 */
import { type ChatDialogueSseEvent, chatDialogueSseEventSchema } from '@orlavo/shared-types/chat';

/** Reads server-sent events out of a text that arrives in pieces. */
export function createDialogueSseParser(onEvent: (event: ChatDialogueSseEvent) => void) {
  let rest = '';
  let name: string | undefined;
  let data: string[] = [];

  function readLine(ended: string) {
    // Splitting at `\n` leaves the `\r` of a `\r\n` ending.
    const line = ended.endsWith('\r') ? ended.slice(0, -1) : ended;
    if (line === '') return endEvent();
    const colon = line.indexOf(':');
    const field = colon < 0 ? line : line.slice(0, colon);
    const value = colon < 0 ? '' : line.slice(colon + 1).replace(/^ /, '');
    if (field === 'event') name = value;
    if (field === 'data') data.push(value);
  }

  function endEvent() {
    const event = name;
    const lines = data;
    name = undefined;
    data = [];
    // A name without data, or a run of blank lines, makes no event.
    if (lines.length > 0) {
      onEvent(chatDialogueSseEventSchema.parse({ event, data: JSON.parse(lines.join('\n')) }));
    }
  }

  return {
    feed(text: string) {
      const lines = (rest + text).split('\n');
      rest = lines.pop() ?? '';
      lines.forEach(readLine);
    },
    finish() {
      const last = rest;
      rest = '';
      if (last) readLine(last);
      endEvent();
    },
  };
}
