/*
 * Shows the like button of a room as a pink heart and hands the count of likes sent to `report`,
 * whose rejected promise is dropped without a message.
 */
import { Like } from '@/features/live-kit/likes/Like';
import { heart } from '@/ui/pictures/glyphs/heart';
import { LiveRoomFooterIcon } from './LiveRoomFooterIcon';

const LIKE_COLOR = '#FF6B8B';

interface LikeButtonProps {
  liveID: string;
  report: (likes: number) => Promise<unknown>;
}

export const LikeButton = ({ liveID, report }: LikeButtonProps) => (
  <Like
    liveID={liveID}
    buttonIcon={<LiveRoomFooterIcon of={heart} color={LIKE_COLOR} />}
    onLikesSent={(count) => void report(count).catch(() => {})}
  />
);
