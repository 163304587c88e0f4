/** As the kit's panel names them. */
export type GuestStatus = 'IDLE' | 'USER_APPLYING' | 'CONNECTED';
export type GuestMedia = 'video' | 'mic';

interface Waiting {
  media: GuestMedia;
  until: number;
}

/** The host hasn't answered yet. */
export interface Application extends Waiting {
  name: 'applying';
}

/** The host has said yes, or the viewer has to an invitation, and the seat isn't there yet. */
export interface Joining extends Waiting {
  name: 'joining';
  application: Application | null;
}

export type GuestPhase =
  | { name: 'watching' }
  | Application
  | Joining
  | { name: 'onAir' }
  /** Seat and devices are being given back. Until then the viewer is offered what they were before. */
  | { name: 'leaving'; status: GuestStatus }
  /** They could not be given back. */
  | { name: 'stuck'; status: GuestStatus };

/** Nothing is asked for, and nothing held on purpose. */
export const isIdle = ({ name }: GuestPhase) => name === 'watching' || name === 'leaving' || name === 'stuck';

/** The viewer's own picture isn't shown before it is there, nor while its seat is being given back. */
export const isOnStage = ({ name }: GuestPhase) => name === 'onAir' || name === 'stuck';

/** What can be offered: "CONNECTED" only once the devices open, and "IDLE" once they are closed again. */
export function statusOf(phase: GuestPhase): GuestStatus {
  if (phase.name === 'watching') return 'IDLE';
  if (phase.name === 'applying') return 'USER_APPLYING';
  if (phase.name === 'joining') return phase.application ? 'USER_APPLYING' : 'IDLE';
  return phase.name === 'onAir' ? 'CONNECTED' : phase.status;
}
