// What a browser does for its windows, to be put in the place of the door.
const turns = new Map<string, Promise<unknown>>();

export function withWindowLock<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  const turn = (turns.get(name) ?? Promise.resolve()).then(work);
  turns.set(
    name,
    turn.catch(() => {}),
  );
  return turn;
}
