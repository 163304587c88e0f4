/*
 * Describes as plain data what can be done to one person in a room, without carrying any of it
 * out. Chat, messages and microphone are switches: the state held now decides whether the entry
 * does or undoes the measure. The room's media mode decides whether the microphone appears and how
 * removal is worded.
 */
import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import type { VoiceRoomManagementUserState } from '@orlavo/shared-types/voice-room-management';
import type { TextKey } from '@/i18n';
import type { VoiceRoomManagementStep } from '../server/management';

/**
 * A kind names the switch and not its direction: muting and unmuting are both 'mute'. The endpoint
 * tells them apart.
 */
export type ManagementActionKind = 'mute' | 'hide' | 'mic-ban' | 'remove' | 'block';

export interface ManagementAction {
  kind: ManagementActionKind;
  /**
   * Blocking is added to the room's own steps by name, so code that sends an action has to handle
   * it as a separate case.
   */
  endpoint: VoiceRoomManagementStep | 'block';
  label: TextKey<'party'>;
  description: TextKey<'party'>;
  success: TextKey<'party'>;
  /**
   * Present for banning the mic, removing and blocking, and absent for the undo entries, muting
   * and hiding. Only the mic ban brings its own title.
   */
  confirmation?: { title?: TextKey<'party'>; body: TextKey<'party'> };
  /** How the person stands afterwards. Without knowing how they stand before, it can't be offered. */
  becomes?: Partial<VoiceRoomManagementUserState>;
}

/**
 * With an unknown state the switches come out in their "do" form, as if nothing were in force. The
 * caller has to hold back entries with becomes in that case, or it might offer to mute somebody
 * already muted.
 */
export function listManagementActions(
  held: VoiceRoomManagementUserState | undefined,
  mediaMode: VoiceRoomMediaMode,
): ManagementAction[] {
  const isVoice = mediaMode === 'voice';
  // The entry describes the step away from the present state: for chatMuted true it offers
  // chat-unmute and becomes false.
  const chat: ManagementAction = held?.chatMuted
    ? {
        kind: 'mute',
        endpoint: 'chat-unmute',
        label: 'voiceRoom.userManagement.actions.unmuteChat',
        description: 'voiceRoom.userManagement.descriptions.unmuteChat',
        success: 'voiceRoom.userManagement.success.chatUnmuted',
        becomes: { chatMuted: false },
      }
    : {
        kind: 'mute',
        endpoint: 'chat-mute',
        label: 'voiceRoom.userManagement.actions.muteChat',
        description: 'voiceRoom.userManagement.descriptions.muteChat',
        success: 'voiceRoom.userManagement.success.chatMuted',
        becomes: { chatMuted: true },
      };
  const messages: ManagementAction = held?.messageHidden
    ? {
        kind: 'hide',
        endpoint: 'message-unhide',
        label: 'voiceRoom.userManagement.actions.unhideMessages',
        description: 'voiceRoom.userManagement.descriptions.unhideMessages',
        success: 'voiceRoom.userManagement.success.messagesVisible',
        becomes: { messageHidden: false },
      }
    : {
        kind: 'hide',
        endpoint: 'message-hide',
        label: 'voiceRoom.userManagement.actions.hideMessages',
        description: 'voiceRoom.userManagement.descriptions.hideMessages',
        success: 'voiceRoom.userManagement.success.messagesHidden',
        becomes: { messageHidden: true },
      };
  // Built in every mode, but put into the list below only for voice rooms. Lifting a ban asks for
  // no confirmation, while imposing one does.
  const microphone: ManagementAction = held?.micBanned
    ? {
        kind: 'mic-ban',
        endpoint: 'mic-unban',
        label: 'voiceRoom.userManagement.actions.unbanMic',
        description: 'voiceRoom.userManagement.descriptions.unbanMic',
        success: 'voiceRoom.userManagement.success.micUnbanned',
        becomes: { micBanned: false },
      }
    : {
        kind: 'mic-ban',
        endpoint: 'mic-ban',
        label: 'voiceRoom.userManagement.actions.banMic',
        description: 'voiceRoom.userManagement.descriptions.banMic',
        success: 'voiceRoom.userManagement.success.micBanned',
        confirmation: {
          title: 'voiceRoom.userManagement.confirmations.micBanTitle',
          body: 'voiceRoom.userManagement.confirmations.micBanBody',
        },
        becomes: { micBanned: true },
      };
  // The order here is the order of the result: five entries in a voice room, four elsewhere.
  // Removing and blocking have no becomes, so they can be offered before the person's state is
  // known.
  return [
    chat,
    messages,
    ...(isVoice ? [microphone] : []),
    {
      kind: 'remove',
      endpoint: 'remove',
      label: `voiceRoom.userManagement.actions.${isVoice ? 'removeFromVoiceRoom' : 'removeFromRoom'}`,
      description: `voiceRoom.userManagement.descriptions.${isVoice ? 'removeFromVoiceRoom' : 'removeFromRoom'}`,
      success: 'voiceRoom.userManagement.success.removedFromRoom',
      confirmation: {
        body: `voiceRoom.userManagement.confirmations.${isVoice ? 'removeVoiceBody' : 'removeBody'}`,
      },
    },
    {
      kind: 'block',
      endpoint: 'block',
      label: 'voiceRoom.userManagement.actions.block',
      description: 'voiceRoom.userManagement.descriptions.block',
      success: 'voiceRoom.userManagement.success.blocked',
      confirmation: { body: 'voiceRoom.userManagement.confirmations.blockBody' },
    },
  ];
}
