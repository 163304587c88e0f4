import type { PagePath } from '@/routes';
import { parseSystemUrl } from './system-url';

const ROOM_INVITATION = ['voiceRoomInviteRoomId', 'voiceRoomInviteSeatIndex'];

/**
 * What anybody's link may open, with the parameters that it may bring; null is for the app alone. A page that asks,
 * pays, calls, opens the camera or signs somebody in when it is opened, or shows the link's own words, isn't for links.
 */
const PAGES: Record<PagePath, readonly string[] | null> = {
  '/': ROOM_INVITATION,
  '/about-us': [],
  '/account-management': [],
  '/ai-answer': [],
  '/ai-talk': ['history', 'initialRoleId'],
  '/ai-talk-chat': ['id'],
  '/ai-talk-launch': ['launchRoleId'],
  '/api-base-url-debug': null,
  '/app-update-debug': null,
  '/apple-refund-data-consent': [],
  '/article': ['articleId'],
  '/bazi': ['tab'],
  '/bazi/hepan-interpretation': null,
  '/become-a-master': [],
  '/chat': [],
  '/community': [],
  '/customer-service': [],
  '/device-build-info-debug': null,
  '/direct-message': ['conversationId', 'targetUserId'],
  '/edit-my-info': [],
  '/followers': [],
  '/following': [],
  '/fortune-insight': ['fortuneMode', 'period', 'profileId'],
  '/home-search': [],
  '/identity-verification': [],
  '/invitation-history': [],
  '/invite-friends': [],
  '/keyboard-input-audit': null,
  '/language': [],
  '/legal-webview': ['legalType'],
  '/live-room-create': null,
  '/live-room-ended': null,
  '/live-room-entry': ['businessDomain', 'ended', 'roomId', 'sessionId'],
  '/live-room-management': [],
  '/live-room-management/blacklist': [],
  '/live-room-management/history': [],
  '/live-summon-preview': null,
  '/location-search': null,
  '/login': ROOM_INVITATION,
  '/lucky-egg-preview': null,
  '/marketing-notifications': [],
  '/master-center': [],
  '/master-chat/[sessionId]': ['openReview'],
  '/master-chat/consult': ['initialMode', 'masterId'],
  '/master-chat/inbox': [],
  '/master-detail': ['masterId'],
  '/master-income-details': [],
  '/master-orders': ['mode'],
  '/master-price-settings': [],
  '/master-voice-call-consult': ['masterId'],
  '/master-withdraw': [],
  '/master-withdraw-add-bank': [],
  '/master-withdraw-history': [],
  '/moments': [],
  '/more-services': [],
  '/my-orders': [],
  '/my-reports': [],
  '/my-vouchers': [],
  '/my-wallet': [],
  '/my-wallet-history': [],
  '/newcomer-featured-masters': [],
  '/notification-list': ['category'],
  '/notifications': [],
  '/onboarding-interest': [],
  '/ongoing-consultations': [],
  '/orlavo-light-scene': null,
  '/party': ['surface'],
  '/party-room': ['roomId'],
  '/party-room-ws-debug': null,
  '/points-center': [],
  '/points-center-instructions': [],
  '/privacy-policy': [],
  '/profile': [],
  '/raz-magic-scene': null,
  '/realtime-call-pair-profile-selector': null,
  '/realtime-call-room': null,
  '/realtime-call-single-profile-selector': null,
  '/realtime-call-summary': ['peerUserId', 'sessionId'],
  '/relationships': ['tab'],
  '/report-detail': ['reportDocumentCode', 'reportDocumentId', 'reportType'],
  '/report-generation-debug': null,
  '/report-preview': ['reportId', 'reportType'],
  '/reports': [],
  '/scanner': null,
  '/search': ['tab'],
  '/settings': [],
  '/soulmate-portrait': ['resultId'],
  '/switch-identity': [],
  '/tarot-billing-debug': null,
  '/tarot-magic-scene': null,
  '/tencent-business/anchor': null,
  '/tencent-business/audience': null,
  '/tencent-live': [],
  '/tencent-live/anchor': null,
  '/tencent-voice': [],
  '/tencent-voice/anchor': null,
  '/tencent-voice/audience': null,
  '/terms-of-service': [],
  '/user-earnings': [],
  '/user-profile-edit': ['profileId'],
  '/user-profile-picker': ['mode'],
  '/user-profiles': [],
  '/user-withdraw': [],
  '/user-withdraw-add-bank': [],
  '/user-withdraw-history': [],
  '/video-room': ['roomId'],
  '/video-room-spike': null,
  '/vip-center': [],
  '/web-browser': ['url'],
  '/web-login-confirm': null,
  '/wechat-login-mvp-debug': null,
  '/zizuduva-magic-scene': null,
  '/zodiac': ['mode'],
  '/zodiac/composite': [],
  '/zodiac/lunar-return': [],
  '/zodiac/natal': [],
  '/zodiac/natal-info': [],
  '/zodiac/parameters': null,
  '/zodiac/progressed': [],
  '/zodiac/solar-arc': [],
  '/zodiac/solar-return': [],
  '/zodiac/synastry': [],
  '/zodiac/transit': [],
  '/zozezur-magic-scene': null,
};

const isPage = (path: string): path is PagePath => Object.hasOwn(PAGES, path);

/** As the router reads it, without groups and doubled slashes. What was escaped never parts or ends the path. */
function toPlainPath(path: string): string {
  const parts = path.split('/').map((part) => {
    try {
      return encodeURIComponent(decodeURIComponent(part));
    } catch {
      return part;
    }
  });
  return `/${parts.filter((part) => part && !/^\(.*\)$/.test(part)).join('/')}`;
}

function findPage(path: string): PagePath | null {
  if (isPage(path)) return path;
  return /^\/master-chat\/[^/]+$/.test(path) ? '/master-chat/[sessionId]' : null;
}

/** The page that a link opens, or null for one that isn't for links. One that doesn't exist says so itself. */
export function toOpenPage(link: string): string | null {
  const url = parseSystemUrl(link);
  if (!url) return link;
  const isInPath = url.host === 'app' || /^https?:/.test(link);
  const path = toPlainPath(isInPath ? url.path : `${url.host}/${url.path}`);
  const page = findPage(path);
  if (!page) return path + link.slice(link.search(/\?|$/));
  const allowed = PAGES[page];
  if (!allowed) return null;
  const query = new URLSearchParams([...url.params].filter(([name]) => allowed.includes(name))).toString();
  return path + (query && `?${query}`);
}
