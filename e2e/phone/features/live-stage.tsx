import { shows } from '@orlavo/phone';
import { StreamStage } from '@/features/live-kit/stream-view/StreamStage';

// Without the live SDK a phone has no pictures, and says so.
shows("a live room's stage", <StreamStage liveID="live-1" isLiving />, ({ see }) =>
  see('can’t play the room’s'),
);
