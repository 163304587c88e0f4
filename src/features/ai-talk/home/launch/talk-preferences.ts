/*
 * Holds the chosen character in a zustand store that starts with 'orlavo', and hands that store to
 * keepStored as a record with the lifetime 'device'.
 */
import { type ChatRoleId, chatRoleIdSchema } from '@orlavo/shared-types/chat';
import { create } from 'zustand';
import { keepStored } from '@/store/stored/keep-stored';
import { fieldsOf, valueOr } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

interface ChatTalkPreferences {
  /** The character whose page was open last. */
  selectedRoleId: ChatRoleId;
  setSelectedRoleId: (roleId: ChatRoleId) => void;
}

export const useChatTalkPreferences = create<ChatTalkPreferences>((set, get) => ({
  selectedRoleId: 'orlavo',
  setSelectedRoleId: (selectedRoleId) => {
    // Choosing the same character again sets nothing, so subscribers aren't notified for no
    // change.
    if (selectedRoleId !== get().selectedRoleId) set({ selectedRoleId });
  },
}));

keepStored(
  useChatTalkPreferences,
  storedRecord({
    key: 'chat-talk-preferences',
    lifetime: 'device',
    version: 0,
    read: fieldsOf({ selectedRoleId: valueOr(chatRoleIdSchema, 'orlavo') }),
  }),
);
