/** Remembers who has been refused a seat, so that each application is refused once. */
export class ApplicationRejections {
  readonly #rejected = new Set<string>();

  /** Whom to refuse now. Whoever has left the list may ask anew. */
  take(applicants: readonly { userID: string }[], refuse = true): string[] {
    const ids = new Set(applicants.map(({ userID }) => userID).filter(Boolean));
    const taken = refuse ? [...ids].filter((id) => !this.#rejected.has(id)) : [];
    for (const id of taken) this.#rejected.add(id);
    for (const id of this.#rejected) if (!ids.has(id)) this.#rejected.delete(id);
    return taken;
  }

  /** To be refused again. */
  failed(userID: string) {
    this.#rejected.delete(userID);
  }
}
