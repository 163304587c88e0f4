/*
 * Offers a button to follow the host while the viewer is someone else and known not to follow them
 * yet. The SDK's id for the host leads to a live profile, the profile to the host's user id in the
 * app, and that id to the follow status; until each step has answered, nothing is rendered. A
 * press follows the host, then puts a notice in the viewer's own chat and sends the same notice to
 * the room as a custom message.
 */
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { isolateText } from '@/core/text/isolate-text';
import { useFollowStatus, useFollowUser } from '@/features/follow/public/follows';
import { LIVE_ROOM_FOLLOW_BUSINESS_ID, type LiveRoomNotice } from '@/features/live-kit/chat/notices';
import { sendCustomMessage } from '@/features/live-kit/chat/use-barrage-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { useTranslation } from '@/i18n';
import { getLiveUserProfile, liveProfileKey } from '@/services/live-profiles/live-profiles';
import { useUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { RoomFollowButton } from '@/ui/page/RoomHeader';
import type { AnalyticsId } from '@/ui/press/Pressable';

/**
 * Within these 15 seconds a remount uses the cached profile without asking again. The explicit
 * refetch after a follow doesn't wait for them to pass.
 */
const FRESH_MS = 15_000;

interface LiveHostFollowButtonProps {
  liveID: string;
  /** The host, in the SDK. */
  providerUserId: string;
  /** For the viewer's own chat, which doesn't wait for the echo. Without it, the room isn't told. */
  onFollowNotice?: (notice: LiveRoomNotice) => void;
  analytics?: AnalyticsId;
}

/**
 * Two viewers may follow in the same millisecond, so the time alone could repeat. The random
 * base-36 tail keeps their ids apart; slice(2) cuts off its leading "0.".
 */
const newNoticeId = () => `follow_${Date.now()}_${Math.random().toString(36).slice(2)}`;

/** Follows a live room's host, and tells the room. It is gone for whoever follows them already. */
export function LiveHostFollowButton({
  liveID,
  providerUserId,
  onFollowNotice,
  analytics = 'live_streaming.header.follow',
}: LiveHostFollowButtonProps) {
  const { t } = useTranslation('tencentLive');
  const accountId = useUserId() ?? '';
  const { data, refetch } = useQuery({
    queryKey: liveProfileKey(accountId, providerUserId),
    queryFn: () => getLiveUserProfile(providerUserId),
    enabled: Boolean(accountId),
    staleTime: FRESH_MS,
    retry: false,
  });
  const hostUserId = data?.profile?.userId;
  // False for the host's own account, and also while the profile is loading or names no user, so
  // the status isn't asked for without an id.
  const isOther = Boolean(hostUserId) && hostUserId !== accountId;
  const { data: status } = useFollowStatus(hostUserId, { enabled: isOther });
  const { mutateAsync: followUser, isPending } = useFollowUser();
  const { loginUserInfo } = useLoginState();
  // A ref, since isPending changes only with the next render: two quick presses would both get
  // past it, while the ref shuts at once.
  const isFollowing = useRef(false);

  function announce() {
    const { nickname, userName, userID } = loginUserInfo ?? {};
    // Blank names are passed over as well as absent ones: a nickname of "  " with the userName
    // "ann" gives "ann".
    const name = [nickname, userName, userID].find((one) => one?.trim());
    if (!name || !onFollowNotice) return;
    const notice = { id: newNoticeId(), kind: 'follow' as const, userName: name };
    onFollowNotice(notice);
    const text = `${isolateText(name)} ${t('info.followedHost')}`;
    void sendCustomMessage({
      liveID,
      businessID: LIVE_ROOM_FOLLOW_BUSINESS_ID,
      data: JSON.stringify({ v: 1, liveID, ...notice, text }),
      // The follow has already succeeded by now, so a message that fails is only logged and the
      // viewer sees no error.
      onError: () => console.warn('[LiveHostFollow] Follow notice delivery failed'),
    });
  }

  async function follow() {
    if (!hostUserId || isFollowing.current) return;
    isFollowing.current = true;
    try {
      // Nobody is told for a viewer who has left in the meantime: then this callback doesn't run.
      await followUser(
        { targetUserId: hostUserId },
        { onSuccess: ({ following }: { following: boolean }) => following && announce() },
      );
      // The host has a follower more.
      void refetch();
    } catch {
      showErrorToast(t('info.followFailed'));
    }
    // Reached after a failure too, because the catch swallows it; otherwise one failed follow
    // would block every later press.
    isFollowing.current = false;
  }

  // An undefined status hides the button as well, so it doesn't flash up for followers while the
  // status loads.
  if (!isOther || status?.following !== false) return null;
  return (
    <RoomFollowButton
      isFollowing={false}
      disabled={isPending}
      label={t('info.follow')}
      analytics={analytics}
      onPress={() => void follow()}
      testIDPrefix="live-room"
    />
  );
}
