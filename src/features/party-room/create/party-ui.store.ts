/*
 * Holds the one flag that shows or hides the party create sheet.
 */
import { create } from 'zustand';
import { onSignOut } from '@/store/sign-out-steps';

interface PartyUi {
  isCreateSheetVisible: boolean;
}

export const usePartyUiStore = create<PartyUi>(() => ({ isCreateSheetVisible: false }));

export const openPartyCreateSheet = () => usePartyUiStore.setState({ isCreateSheetVisible: true });
export const closePartyCreateSheet = () => usePartyUiStore.setState({ isCreateSheetVisible: false });

// Sign-out closes the sheet, so the next user does not find it open.
onSignOut(closePartyCreateSheet);
