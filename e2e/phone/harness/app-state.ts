import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();
AppState.addEventListener = (event, listener) => {
  const tell = listener as (state: AppStateStatus) => void;
  if (event === 'change') listeners.add(tell);
  return { remove: () => void listeners.delete(tell) };
};
AppState.currentState = 'active';

/** As the system tells it. */
export function become(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of listeners) listener(state);
}
