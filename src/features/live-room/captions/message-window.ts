const REMEMBERED_MESSAGES = 2000;

/** Finds the new messages in a chat's list, which is handed over whole at every change. */
export class MessageWindow {
  readonly #seen = new Set<string>();

  constructor(readonly limit = REMEMBERED_MESSAGES) {}

  get size() {
    return this.#seen.size;
  }

  /** Whatever follows the last message that was seen. A message without an identity is new each time. */
  takeNew<Message>(
    list: readonly Message[],
    identity: (message: Message, index: number) => string | null | undefined,
  ): Message[] {
    const lastSeen = list.findLastIndex((message, index) => this.#seen.has(identity(message, index) ?? ''));
    const arrived = list.slice(lastSeen + 1);
    arrived.forEach((message, offset) => {
      const id = identity(message, lastSeen + 1 + offset);
      if (id) this.remember(id);
    });
    return arrived;
  }

  remember(id: string) {
    this.#seen.delete(id);
    this.#seen.add(id);
    const [oldest] = this.#seen;
    if (this.#seen.size > this.limit && oldest !== undefined) this.#seen.delete(oldest);
  }

  reset() {
    this.#seen.clear();
  }
}
