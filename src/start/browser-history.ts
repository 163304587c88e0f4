import { createMemoryHistory as createRouterHistory } from 'expo-router/build/fork/createMemoryHistory';

/**
 * In a browser Metro puts this in the place of the router's own history. After the browser's Back that one counts
 * one page too many behind the current one, and would then go back past the first page: out of the app.
 */
export function createMemoryHistory() {
  const history = createRouterHistory();
  const { go } = history;
  history.go = (steps) => go(Math.max(steps, -history.index));
  return history;
}
