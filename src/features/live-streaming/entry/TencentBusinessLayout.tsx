/*
 * Stacks its screens without headers and without the swipe back.
 */
import { Stack } from 'expo-router';

export const TencentBusinessLayout = () => (
  <Stack screenOptions={{ headerShown: false, gestureEnabled: false }} />
);
