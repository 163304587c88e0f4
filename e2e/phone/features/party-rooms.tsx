/*
 * Looks at the beauty panel by itself and at a voice room opened by its title.
 */
import { LIN, onPhone, shows } from '@orlavo/phone';
import { VIDEO_ROOM_DEFAULT_BEAUTY_STATE } from '@/features/party-room/media/beauty/beauty-state';
import { VideoRoomBeautySheet } from '@/features/party-room/media/beauty/VideoRoomBeautySheet';

/**
 * Stands in for every callback of the panel. The state is a fixed prop, so the 45 below can come
 * only from the defaults.
 */
const taken = () => true;

shows(
  'the beauty panel',
  <VideoRoomBeautySheet
    visible
    state={VIDEO_ROOM_DEFAULT_BEAUTY_STATE}
    onClose={taken}
    onCompareChange={taken}
    onValueChange={taken}
    onSlidingComplete={taken}
  />,
  async ({ press, see }) => {
    await press('video-room-beauty-control-smoothnessLevel');
    await see('45');
  },
);

onPhone('listens in a party room', { as: LIN.phoneNumber }, async ({ open, press, see }) => {
  await open('/party');
  await press('Tea and stars');
  await see('party-room-composer-input');
  await see('party-room-seat-3');
});
