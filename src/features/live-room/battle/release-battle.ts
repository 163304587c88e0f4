interface RunningBattle {
  battleID: string;
  /** On the server. Without one, its room's latest. */
  pkSessionId?: string;
}

interface ReleasePorts {
  exit(battleID: string): Promise<void>;
  /** Tells the server. Absent where no server knows of the room. */
  tellServer?: (battle: RunningBattle) => Promise<void>;
}

/** "exited" when the SDK's battle is over and the server hasn't heard of it. */
export type Release = 'released' | 'exited' | 'blocked';

const succeeds = (work: Promise<void>) =>
  work.then(
    () => true,
    () => false,
  );

/** Leaves the SDK's battle first, and then tells the server, which gets a second chance to hear it. */
export async function releaseBattle(battle: RunningBattle, ports: ReleasePorts): Promise<Release> {
  const { exit, tellServer } = ports;
  const hasExited = await succeeds(exit(battle.battleID));
  if (!tellServer) return hasExited ? 'released' : 'blocked';
  if (hasExited && (await succeeds(tellServer(battle)))) return 'released';
  if (await succeeds(tellServer(battle))) return 'released';
  return hasExited ? 'exited' : 'blocked';
}
