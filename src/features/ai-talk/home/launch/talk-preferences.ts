import { type ChatRoleId, chatRoleIdSchema } from '@orlavo/shared-types/chat';
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { deviceStorage } from '@/store/device-storage';

interface ChatTalkPreferences {
  /** The character whose page was open last. */
  selectedRoleId: ChatRoleId;
  setSelectedRoleId: (roleId: ChatRoleId) => void;
}

export const useChatTalkPreferences = create<ChatTalkPreferences>()(
  persist(
    (set, get) => ({
      selectedRoleId: 'orlavo',
      setSelectedRoleId: (selectedRoleId) => {
        if (selectedRoleId !== get().selectedRoleId) set({ selectedRoleId });
      },
    }),
    {
      name: 'chat-talk-preferences',
      storage: deviceStorage,
      partialize: ({ selectedRoleId }) => ({ selectedRoleId }),
      // A character that this version doesn't know must not stop the page from opening.
      merge: (stored, initial) => {
        const roleId = chatRoleIdSchema.safeParse((stored as Partial<ChatTalkPreferences>)?.selectedRoleId);
        return roleId.success ? { ...initial, selectedRoleId: roleId.data } : initial;
      },
    },
  ),
);
