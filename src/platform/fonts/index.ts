import { loadAsync } from 'expo-font';
import { Platform, StyleSheet, type TextInputProps, type TextStyle } from 'react-native';
import { faceForLetters } from './face-for-letters';

export { useAppFontsReady } from './app-fonts';

// iPhones have no family of that name.
export const MONOSPACE = Platform.OS === 'ios' ? 'Menlo' : 'monospace';

/** What a field adds to its style, to draw its hint and what is written into it in one face. */
export function faceOfField({ style, value = '', placeholder = '' }: TextInputProps): TextStyle {
  const { fontFamily } = StyleSheet.flatten(style) ?? {};
  return fontFamily ? { fontFamily: faceForLetters(fontFamily, value + placeholder) } : {};
}

// Adds a face that only some screens use.
export async function loadFont(name: string, source: number): Promise<void> {
  await loadAsync(name, source);
}

// A phone has loaded all its faces at the start.
export function loadLettersAhead(_family: string, _letters: string): void {}
