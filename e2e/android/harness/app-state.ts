import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();
AppState.addEventListener = (event, listener) => {
  if (event === 'change') listeners.add(listener);
  return { remove: () => void listeners.delete(listener) } as ReturnType<typeof AppState.addEventListener>;
};
AppState.currentState = 'active';

/** As the system tells it. */
export function become(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of listeners) listener(state);
}
