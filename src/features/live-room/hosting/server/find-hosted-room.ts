import type {
  LiveRoomAdmissionResponse,
  LiveRoomBusinessCapabilitiesResponse,
  LiveRoomOperationResponse,
  LiveRoomSnapshot,
} from '@orlavo/shared-types/live-streaming';
import type { BusinessLiveContext } from '../../stay/business-live-context';

export interface HostedRoomServer {
  admit(roomId: string, sessionId: string): Promise<LiveRoomAdmissionResponse>;
  getRoom(roomId: string): Promise<LiveRoomSnapshot>;
  getOperation(operationId: string): Promise<LiveRoomOperationResponse>;
  getCapabilities(): Promise<LiveRoomBusinessCapabilitiesResponse>;
}

interface Search extends Pick<BusinessLiveContext, 'coordinator' | 'target'> {
  server: HostedRoomServer;
  /** Rejects when the answer takes too long, or nobody waits for it any more. */
  step<Result>(work: Promise<Result>): Promise<Result>;
}

/** The room that the host can come back to. */
export async function findHostedRoom({
  coordinator,
  target,
  server,
  step,
}: Search): Promise<LiveRoomOperationResponse | null> {
  const { roomId, sessionId } = target;
  if (!roomId || !sessionId) return step(coordinator.recoverForCreation());
  const operation = await step(coordinator.recover());
  if (operation) return operation;
  // Started on another device, or before this one forgot it.
  const { role } = await step(server.admit(roomId, sessionId));
  if (role !== 'host') throw new Error('NOT_HOST');
  const { operationId } = await step(server.getRoom(roomId));
  const found = await step(server.getOperation(operationId));
  coordinator.adopt(found);
  return found;
}
