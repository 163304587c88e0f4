import { totalMemory } from 'expo-device';
import { AppState, Platform } from 'react-native';

// Android warns nobody. With less than this it would soon end the app in the background.
const ENOUGH_MEMORY = 4e9;
const isShortFromTheStart = Platform.OS === 'android' && (totalMemory ?? ENOUGH_MEMORY) < ENOUGH_MEMORY;

// The system is short of memory, and will end the app unless it lets go of some.
export function subscribeMemoryWarning(listener: () => void): () => void {
  const timer = isShortFromTheStart ? setTimeout(listener) : undefined;
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
}
