/*
 * Tells whether the root navigator has a state with a key, which it lacks until mounted.
 */
import { useRootNavigationState } from 'expo-router';

export const useIsNavigationReady = (): boolean => Boolean(useRootNavigationState()?.key);
