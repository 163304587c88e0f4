import { BackHandler } from 'react-native';

// The handler answers true when it has dealt with the key. The newest handler is asked first.
export function subscribeBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
