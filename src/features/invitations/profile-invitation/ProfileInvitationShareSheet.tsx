/*
 * Wraps ShareSheet with the analytics name of profile invitations, and sends an event when visible
 * turns true, not on other renders.
 */
import { useEffect } from 'react';
import { sendBehaviorEvent } from '@/core/analytics';
import { ShareSheet, type ShareSheetProps } from '../share/ShareSheet';

export function ProfileInvitationShareSheet(props: Omit<ShareSheetProps, 'analytics'>) {
  useEffect(() => {
    if (props.visible) void sendBehaviorEvent({ pointId: 'sheet1.p21' });
  }, [props.visible]);
  return <ShareSheet {...props} analytics="profile_invitation.share" />;
}
