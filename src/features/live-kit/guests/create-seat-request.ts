/*
 * Takes a viewer's wish for a seat through permission, status, closing of the sheet and sending. A
 * shared token, `current`, marks the request still waiting for permission.
 */
import { say, sayFailed } from '../toasts';
import { CuestErrorCode, coGuests } from './co-guest-state';

type SeatRequestKind = 'video' | 'mic';
type SeatRequestStatus = 'USER_APPLYING' | 'IDLE';

const ANSWER_WITHIN_SECONDS = 30;

export interface SeatRequest {
  liveID: string;
  /** -1 takes any. */
  seatIndex: number;
  /** False stops the request. */
  beforeCoGuest?: (kind: SeatRequestKind) => Promise<boolean> | boolean;
  onStatusChange?: (status: SeatRequestStatus, kind: SeatRequestKind) => void;
  /** It is about to be sent. */
  onSend: () => void;
}

/** One request at a time. What its room's sheet has been closed over is not sent any more. */
export function createSeatRequests() {
  let current: object | null = null;

  async function apply(kind: SeatRequestKind, request: SeatRequest) {
    if (current) return;
    // A fresh object equals nothing but itself. If a video request is forgotten and a mic request
    // begins, the first finds another token after its `await` and stops.
    const own = {};
    current = own;
    const isCurrent = () => current === own;
    const { liveID, seatIndex, beforeCoGuest, onStatusChange, onSend } = request;
    try {
      const isAllowed = beforeCoGuest ? await beforeCoGuest(kind) : true;
      if (!isAllowed || !isCurrent()) return;
      onStatusChange?.('USER_APPLYING', kind);
      // The lock ends here, before `onSend` closes the sheet and before the host's answer, so
      // forgetting can no longer stop this request.
      current = null;
      onSend();
      say('coGuest.waitingForAnchor');
      void coGuests.operations.applyForSeat({
        liveID,
        seatIndex,
        timeout: ANSWER_WITHIN_SECONDS,
        onError(error) {
          const isUnsupported = 'code' in error && error.code === CuestErrorCode.NOT_SUPPORT;
          say(isUnsupported ? 'coGuest.notSupportCoGuest' : 'toast.operationFailed');
          onStatusChange?.('IDLE', kind);
        },
      });
    } catch {
      // A permission check that fails after the sheet was closed needs no toast.
      if (isCurrent()) sayFailed();
    } finally {
      // Without this check, a forgotten request that ends late would release the lock of a newer
      // one.
      if (isCurrent()) current = null;
    }
  }

  return {
    apply,
    forget() {
      current = null;
    },
  };
}
