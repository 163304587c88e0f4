import { create } from 'zustand';

/** The route on which somebody listens for password requests. Rooms join only there. */
export const useVoiceRoomAccessContextStore = create(() => ({ pathname: null as string | null }));

export function setVoiceRoomAccessContextPathname(pathname: string | null): void {
  if (useVoiceRoomAccessContextStore.getState().pathname !== pathname) {
    useVoiceRoomAccessContextStore.setState({ pathname });
  }
}
