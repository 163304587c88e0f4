import { getServerTime } from '@/core/time/server-time';
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import { readEvent } from '../../viewer/read-event';

export const SEAT_OFFER_BUSINESS_ID = 'orlavo.voice-seat-invitation';
export const SEAT_OFFER_MS = 30_000;
/** As the SDK says it. */
export const ANY_SEAT = -1;
/** So far may the host's time differ: it is as rough as what either phone knows of the server's. */
const CLOCK_ALLOWANCE_MS = 5000;

/** Goes before the SDK's invitation, which knows neither the seat nor the deadline. In this order on the wire. */
export interface SeatOffer {
  v: 1;
  liveID: string;
  invitationID: string;
  inviteeID: string;
  seatIndex: number;
  /** Both by the server's time, as far as the host's phone knows it. */
  sentAt: number;
  expiresAt: number;
}

interface Receiver {
  liveID: string;
  ownerID: string | undefined;
  userID: string | undefined;
  seatCount: number;
}

/** An offer that the room's owner makes to this viewer, and that still stands. */
export function readSeatOffer(
  message: BarrageMessage,
  { liveID, ownerID, userID, seatCount }: Receiver,
): SeatOffer | null {
  const now = getServerTime();
  const fields = message as Record<string, unknown>;
  const custom = readEvent(fields.customData);
  const business = [fields.businessID, fields.businessId, custom.businessID, custom.businessId].find(Boolean);
  if (business !== SEAT_OFFER_BUSINESS_ID || !ownerID || readEvent(fields.sender).userID !== ownerID)
    return null;

  const offer = readEvent(fields.data ?? custom.data);
  const { invitationID, seatIndex, sentAt, expiresAt } = offer as Partial<SeatOffer>;
  const isForMe = offer.v === 1 && offer.liveID === liveID && offer.inviteeID === userID;
  const isNamed = typeof invitationID === 'string' && invitationID !== '';
  const isSeat = Number.isInteger(seatIndex) && Number(seatIndex) >= 0 && Number(seatIndex) < seatCount;
  const isTimed =
    typeof sentAt === 'number' &&
    typeof expiresAt === 'number' &&
    expiresAt - sentAt === SEAT_OFFER_MS &&
    expiresAt > now &&
    sentAt <= now + CLOCK_ALLOWANCE_MS;
  return isForMe && isNamed && isSeat && isTimed ? (offer as unknown as SeatOffer) : null;
}
