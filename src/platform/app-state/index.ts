import { AppState } from 'react-native';

export type AppActivity = 'active' | 'background';

const toActivity = (state: string): AppActivity => (state === 'active' ? 'active' : 'background');

// In the browser the page's visibility stands for it, which react-native-web reports the same way.
export const getAppActivity = (): AppActivity => toActivity(AppState.currentState);

export function subscribeAppActivity(listener: (activity: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(toActivity(state)));
  return () => subscription.remove();
}
