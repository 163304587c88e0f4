import { AppState } from 'react-native';

export type AppActivity = 'active' | 'background';

const toActivity = (state: string): AppActivity => (state === 'active' ? 'active' : 'background');

export const getAppActivity = (): AppActivity => toActivity(AppState.currentState);

export function subscribeAppActivity(listener: (activity: AppActivity) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(toActivity(state)));
  return () => subscription.remove();
}
