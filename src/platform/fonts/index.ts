import { loadAsync } from 'expo-font';
import { Platform } from 'react-native';

export { useAppFontsReady } from './app-fonts';

// iPhones have no family of that name.
export const MONOSPACE = Platform.OS === 'ios' ? 'Menlo' : 'monospace';

// Adds a face that only some screens use.
export async function loadFont(name: string, source: number): Promise<void> {
  await loadAsync(name, source);
}

// A phone has loaded all its faces at the start.
export function loadLettersAhead(_family: string, _letters: string): void {}
