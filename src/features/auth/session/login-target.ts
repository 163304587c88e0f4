import { firstParam } from '@/core/route-params';
import { canAccessApiBaseUrlDebug } from '@/services/api';

const PUBLIC_SEGMENTS = ['terms-of-service', 'privacy-policy', 'legal-webview'];

type RouteParam = string | string[] | undefined;

// The login page's second use: whoever is signed in adds a phone number to the account.
export const isAccountLinkMode = (mode: RouteParam): boolean => firstParam(mode) === 'account-link-phone';

export function isPublicRoute(
  firstSegment: string | undefined,
  { mode }: Record<string, RouteParam>,
): boolean {
  if (firstSegment === 'api-base-url-debug') return canAccessApiBaseUrlDebug();
  if (firstSegment === 'login') return !isAccountLinkMode(mode);
  return firstSegment !== undefined && PUBLIC_SEGMENTS.includes(firstSegment);
}

const firstText = (value: RouteParam) => firstParam(value)?.trim() ?? '';

interface LoginTarget {
  pathname: '/login';
  params?: { voiceRoomInviteRoomId: string; voiceRoomInviteSeatIndex?: string };
}

// The login page keeps an invitation to a party room in its address.
export function createLoginTarget(params: Record<string, RouteParam>): LoginTarget {
  const voiceRoomInviteRoomId = firstText(params.voiceRoomInviteRoomId);
  const voiceRoomInviteSeatIndex = firstText(params.voiceRoomInviteSeatIndex);
  if (!voiceRoomInviteRoomId) return { pathname: '/login' };
  return {
    pathname: '/login',
    params: { voiceRoomInviteRoomId, ...(voiceRoomInviteSeatIndex && { voiceRoomInviteSeatIndex }) },
  };
}
