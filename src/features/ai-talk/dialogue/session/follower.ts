export interface Follower {
  /** Call it whenever anything has changed. */
  update(): void;
  /** Begins anew, although nothing has changed. */
  restart(): void;
}

/** Runs `follow` for what `choose` names, and ends that run as soon as `choose` names something else. */
export function createFollower<T>(
  choose: () => T | null,
  follow: (target: T, isActive: () => boolean) => Promise<void>,
): Follower {
  let followed = 'null';
  let run = 0;

  function begin(target: T | null, description: string) {
    followed = description;
    run += 1;
    const own = run;
    if (target !== null) follow(target, () => own === run);
  }

  return {
    update() {
      const target = choose();
      const description = JSON.stringify(target);
      if (description !== followed) begin(target, description);
    },
    restart() {
      const target = choose();
      begin(target, JSON.stringify(target));
    },
  };
}
