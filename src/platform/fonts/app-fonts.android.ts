// The build has them in it.
export const useAppFontsReady = (): boolean => true;
