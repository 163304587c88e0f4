import {
  TENCENT_LIVE_CAPTION_BUSINESS_ID,
  type TencentLiveCaptionEnvelope,
} from '@orlavo/shared-types/live-caption';
import { sendCustomMessage } from '@/features/live-kit/chat/use-barrage-state';

/** Into the room's chat, which shows none of it. Says whether it has arrived. */
export const sendCaptionMessage = (envelope: TencentLiveCaptionEnvelope) =>
  new Promise<boolean>((resolve) => {
    void sendCustomMessage({
      liveID: envelope.liveId,
      businessID: TENCENT_LIVE_CAPTION_BUSINESS_ID,
      data: JSON.stringify(envelope),
      onSuccess: () => resolve(true),
      onError: () => resolve(false),
    });
  });
