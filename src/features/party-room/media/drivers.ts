/*
 * Creates one voice and one video service when the module loads, both from the same engine
 * factory, and picks between them: 'video' gets the video service, anything else the voice
 * service.
 */
import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import { createRtcEngine } from '@/platform/rtc-engine';
import type { VoiceRoomRtcDriver } from './rtc-driver';
import { createVideoRoomRtcService } from './video-room-rtc-service';
import { createVoiceRoomRtcService } from './voice-room-rtc-service';

export const voiceRoomRtcService = createVoiceRoomRtcService(createRtcEngine);
export const videoRoomRtcService = createVideoRoomRtcService(createRtcEngine);

export const selectRoomRtcDriver = (mediaMode: VoiceRoomMediaMode): VoiceRoomRtcDriver =>
  mediaMode === 'video' ? videoRoomRtcService : voiceRoomRtcService;
