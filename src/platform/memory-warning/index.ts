import { totalMemory } from 'expo-device';
import { AppState, Platform } from 'react-native';

const ENOUGH_MEMORY = 4e9;

// Android warns nobody, and would soon end the app of a small phone in the background.
export const isMemoryShort = Platform.OS === 'android' && (totalMemory ?? ENOUGH_MEMORY) < ENOUGH_MEMORY;

// The system is short of memory, and will end the app unless it lets go of some.
export function subscribeMemoryWarning(listener: () => void): () => void {
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => subscription.remove();
}
