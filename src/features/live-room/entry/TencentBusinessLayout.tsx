/*
 * Stacks the live pages without headers or back gestures, on the rooms' night colour.
 */
import { Stack } from 'expo-router';
import { ROOM_COLORS } from '@/ui/look/room-look';

export const TencentBusinessLayout = () => (
  <Stack
    screenOptions={{
      headerShown: false,
      gestureEnabled: false,
      contentStyle: { backgroundColor: ROOM_COLORS.night },
    }}
  />
);
