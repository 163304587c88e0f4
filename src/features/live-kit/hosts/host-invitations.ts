import { coGuests } from '../guests/co-guest-state';
import { say, sayFailed } from '../toasts';
import { CoHostLayoutTemplate, ConnectionCode, coHostStore, coHosts } from './co-host-state';

const ANSWER_WITHIN_SECONDS = 30;

/** Answers whether the invitation is on its way. Seats are either for guests or for hosts. */
export function inviteHost(liveID: string, targetHostLiveID: string, hasApplicants: boolean): boolean {
  if (hasApplicants) {
    say('coHost.hostBusy', 3000);
    return false;
  }
  void coHosts.operations.requestHostConnection({
    liveID,
    targetHostLiveID,
    layoutTemplate: CoHostLayoutTemplate.HOST_DYNAMIC_GRID,
    timeout: ANSWER_WITHIN_SECONDS,
    extensionInfo: '',
    onError(error) {
      const isBusy = 'code' in error && error.code === ConnectionCode.CONNECTING_OTHER_ROOM;
      if (isBusy) say('coHost.hostBusy', 3000);
      else sayFailed();
    },
  });
  return true;
}

function isPending(liveID: string, toHostLiveID: string) {
  const { invitees, connected } = coHostStore.getState(liveID);
  const isToHost = (host: { liveID: string }) => host.liveID === toHostLiveID;
  return invitees.some(isToHost) && !connected.some(isToHost);
}

/** An invitation that was accepted or refused meanwhile needs no withdrawal, and no word about one. */
export async function withdrawInvitation(liveID: string, toHostLiveID: string, isShown: () => boolean) {
  if (!isPending(liveID, toHostLiveID)) return;
  await coHosts.operations.cancelHostConnection({
    liveID,
    toHostLiveID,
    onError() {
      if (isShown() && isPending(liveID, toHostLiveID)) say('coHost.cancelInviteFailed', 3000);
    },
  });
}

/** While this host waits for another one, nobody can become a guest. */
export function rejectApplicants(liveID: string, applicants: readonly { userID: string }[]) {
  for (const { userID } of applicants) void coGuests.operations.rejectApplication({ liveID, userID });
}
