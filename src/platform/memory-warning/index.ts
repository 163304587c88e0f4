import { AppState } from 'react-native';

// The system is short of memory, and will end the app unless it lets go of some.
export function subscribeMemoryWarning(listener: () => void): () => void {
  const subscription = AppState.addEventListener('memoryWarning', listener);
  return () => subscription.remove();
}
