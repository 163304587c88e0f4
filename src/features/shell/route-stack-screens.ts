import type { Stack } from 'expo-router';
import type { ComponentProps } from 'react';
import { ROOM_COLORS } from '@/ui/look/room-look';

type ScreenOptions = ComponentProps<typeof Stack.Screen>['options'];

const plain: ScreenOptions = { headerShown: false };
const still: ScreenOptions = { headerShown: false, animation: 'none' };
const locked: ScreenOptions = { headerShown: false, gestureEnabled: false };
/** A room is dark from the first moment, also while its page is still loading. */
const room: ScreenOptions = { ...locked, contentStyle: { backgroundColor: ROOM_COLORS.night } };
const lockedAndStill: ScreenOptions = { ...locked, animation: 'none' };

// The options that the stack sets for its routes. A route that isn't listed sets its own.
export const ROUTE_STACK_SCREENS: [name: string, options: ScreenOptions][] = [
  ['login', lockedAndStill],
  ['terms-of-service', plain],
  ['privacy-policy', plain],
  ['legal-webview', plain],
  ['web-browser', plain],
  ['scanner', plain],
  ['web-login-confirm', plain],
  ['(tabs)', lockedAndStill],
  ['report-preview', still],
  ['report-detail', still],
  ['soulmate-portrait', still],
  ['onboarding-interest', lockedAndStill],
  ['fortune-insight', plain],
  ['user-profiles', plain],
  ['user-profile-edit', plain],
  ['location-search', plain],
  ['edit-my-info', plain],
  ['language', plain],
  ['my-vouchers', plain],
  ['app-update-debug', plain],
  ['api-base-url-debug', plain],
  ['party-room-ws-debug', plain],
  ['video-room-spike', plain],
  ['live-room-create', plain],
  ['tencent-business', room],
  ['tencent-voice', room],
  ['video-room', room],
  ['party-room', room],
  ['live-room-entry', locked],
  ['live-room-ended', plain],
  ['realtime-call-room', locked],
  ['ongoing-consultations', plain],
  ['realtime-call-summary', plain],
  ['master-price-settings', plain],
];
