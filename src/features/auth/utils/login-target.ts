/*
 * Tells from a route's first segment whether it is public, and builds the login address with the
 * room invitation that the route parameters may hold.
 */
import { firstParam } from '@/core/route-params';
import { canAccessApiBaseUrlDebug } from '@/services/api';

const PUBLIC_SEGMENTS = ['login', 'terms-of-service', 'privacy-policy', 'legal-webview'];

export function isPublicRoute(firstSegment: string | undefined): boolean {
  if (firstSegment === 'api-base-url-debug') return canAccessApiBaseUrlDebug();
  return firstSegment !== undefined && PUBLIC_SEGMENTS.includes(firstSegment);
}

type RouteParam = string | string[] | undefined;

/**
 * Missing and blank values both come out empty, which the checks below take as absent.
 */
const firstText = (value: RouteParam) => firstParam(value)?.trim() ?? '';

interface LoginTarget {
  pathname: '/login';
  params?: { voiceRoomInviteRoomId: string; voiceRoomInviteSeatIndex?: string };
}

// The login page keeps an invitation to a party room in its address.
export function createLoginTarget(params: Record<string, RouteParam>): LoginTarget {
  const voiceRoomInviteRoomId = firstText(params.voiceRoomInviteRoomId);
  const voiceRoomInviteSeatIndex = firstText(params.voiceRoomInviteSeatIndex);
  // A seat index without a room is dropped along with the rest of the invitation.
  if (!voiceRoomInviteRoomId) return { pathname: '/login' };
  // An empty seat index spreads nothing, so its key is left out.
  return {
    pathname: '/login',
    params: { voiceRoomInviteRoomId, ...(voiceRoomInviteSeatIndex && { voiceRoomInviteSeatIndex }) },
  };
}
