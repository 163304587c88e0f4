import { EventEmitter, once } from 'node:events';

/** Events in the order in which they happened. Whoever reads them starts with the first and follows the rest. */
export class EventLog<Event> {
  readonly #events: Event[] = [];
  readonly #news = new EventEmitter().setMaxListeners(0);
  #isOver = false;

  add(event: Event) {
    this.#events.push(event);
    this.#news.emit('change');
  }

  end() {
    this.#isOver = true;
    this.#news.emit('change');
  }

  async *[Symbol.asyncIterator]() {
    for (let next = 0; ; next += 1) {
      while (next === this.#events.length) {
        if (this.#isOver) return;
        await once(this.#news, 'change');
      }
      yield this.#events[next] as Event;
    }
  }
}
