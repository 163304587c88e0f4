import { create } from 'zustand';

/** The host's lists that are open over a room. Its gift banners then stand above them. */
export const useVoiceRoomManagementOverlayStore = create(() => ({ activeSheetIds: [] as string[] }));

const { getState, setState } = useVoiceRoomManagementOverlayStore;

export function setVoiceRoomManagementSheetVisible(sheetId: string, visible: boolean): void {
  const others = getState().activeSheetIds.filter((id) => id !== sheetId);
  setState({ activeSheetIds: visible ? [...others, sheetId] : others });
}

export const resetVoiceRoomManagementOverlayStore = (): void => setState({ activeSheetIds: [] });
