import {
  TENCENT_LIVE_CAPTION_BUSINESS_ID,
  type TencentLiveCaptionEnvelope,
  tencentLiveCaptionEnvelopeSchema,
} from '@orlavo/shared-types/live-caption';
import { isRecord } from '@/core/is-record';
import { decode } from '@/features/live-kit/bridge/decode';

const firstPresent = (values: unknown[]) => values.find((value) => value !== undefined && value !== null);

/** Only the owner speaks for the room. Everybody else speaks for themselves. */
function isFromWhomItSays(envelope: TencentLiveCaptionEnvelope, senderID: string, ownerID: string) {
  return 'userId' in envelope ? envelope.userId === senderID : senderID === ownerID;
}

/** What a message of the room's chat says about captions. Null for any other, and for what its sender may not say. */
export function decodeCaptionMessage(
  message: unknown,
  liveID: string,
  ownerID: string,
): TencentLiveCaptionEnvelope | null {
  if (!isRecord(message)) return null;
  const custom = isRecord(message.customData) ? message.customData : {};
  const sender = isRecord(message.sender) ? message.sender : {};
  const businessID = [message.businessID, message.businessId, custom.businessID, custom.businessId];
  if (firstPresent(businessID) !== TENCENT_LIVE_CAPTION_BUSINESS_ID) return null;

  const senderID = String(firstPresent([sender.userID, sender.userId, message.userID, message.userId]) ?? '');
  const { data } = tencentLiveCaptionEnvelopeSchema.safeParse(decode(message.data ?? custom.data));
  if (!senderID || data?.liveId !== liveID) return null;
  return isFromWhomItSays(data, senderID, ownerID) ? data : null;
}
