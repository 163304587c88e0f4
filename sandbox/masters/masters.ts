import type { MasterAvailabilityStatus } from '@orlavo/shared-types/master';
import { roomHostedBy } from '../live/rooms';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import type { Master } from './master';
import { MASTERS } from './seed';

/** With those whose application waits or was refused. */
export const masters = shelf(() => structuredClone(MASTERS));

export const approvedMasters = (store: Store) =>
  store.get(masters).filter(({ status }) => status === 'approved');

/** Who takes a newcomer's free call. Those whom the sandbox plays come first: they always answer. */
export const mastersForNewcomers = (store: Store) =>
  approvedMasters(store)
    .filter((master) => master.isNewcomerBenefitEligible)
    .sort((a, b) => Number(b.manner === 'answers') - Number(a.manner === 'answers'));

export const masterById = (store: Store, id: string) =>
  approvedMasters(store).find((master) => master.id === id);

/** Whatever became of their application. */
export const masterOfPerson = (store: Store, personId: string) =>
  store.get(masters).find(({ userId }) => userId === personId);

export function knownMaster(store: Store, id: string): Master {
  const master = masterById(store, id);
  if (!master) throw new Refusal(404, 'MASTER_NOT_FOUND', 'There is no such master.');
  return master;
}

/** The person's own record; with an id, only if it is that master's. */
export function ownMaster(store: Store, personId: string, id?: string): Master {
  const master = masterOfPerson(store, personId);
  if (master?.status !== 'approved' || (id !== undefined && id !== master.id)) {
    throw new Refusal(403, 'FORBIDDEN', 'Only the master may do this.');
  }
  return master;
}

export function availabilityOf(store: Store, master: Master): MasterAvailabilityStatus {
  if (!master.isAvailable) return 'offline';
  return master.isBusy || roomHostedBy(store, { id: master.userId }) ? 'busy' : 'online';
}
