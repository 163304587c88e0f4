/*
 * Decides for each route whether the back gesture is on, and lets a screen turn it off for a
 * while. The hook overrides the navigator's options while locked and afterwards puts back what the
 * route's name calls for.
 */
import { useNavigation, useRoute } from 'expo-router';
import { useEffect } from 'react';

/** The back gesture starts at the screen's edge only. */
export const EDGE_BACK_GESTURE_OPTIONS = { fullScreenGestureEnabled: false, gestureEnabled: true };
export const EDGE_BACK_GESTURE_DISABLED_OPTIONS = { fullScreenGestureEnabled: false, gestureEnabled: false };

const ROUTES_WITHOUT_GESTURE = [
  '(tabs)',
  'live-room-entry',
  'login',
  'onboarding-interest',
  'party-room',
  'realtime-call-room',
  'tencent-business',
  'tencent-live',
  'tencent-voice',
  'video-room',
];

/**
 * Matches a whole name or the end of a path after a slash: 'login' and 'auth/login' are both
 * disabled, 'relogin' is not.
 */
export const isEdgeBackGestureDisabled = (routeName: string): boolean =>
  ROUTES_WITHOUT_GESTURE.some((name) => routeName === name || routeName.endsWith(`/${name}`));

export const getEdgeBackGestureOptions = (routeName: string, locked: boolean) =>
  locked || isEdgeBackGestureDisabled(routeName)
    ? EDGE_BACK_GESTURE_DISABLED_OPTIONS
    : EDGE_BACK_GESTURE_OPTIONS;

/** Keeps the user on the screen for as long as `locked` holds. */
export function useEdgeBackGestureLock(locked: boolean): void {
  const navigation = useNavigation();
  const { name } = useRoute();

  useEffect(() => {
    if (!locked) return;
    navigation.setOptions(EDGE_BACK_GESTURE_DISABLED_OPTIONS);
    // Runs on unlocking and on unmounting. Asking by name keeps the gesture off on routes that
    // never had it.
    return () => navigation.setOptions(getEdgeBackGestureOptions(name, false));
  }, [locked, navigation, name]);
}
