const LIVE_ROUTES = ['/tencent-business', '/tencent-voice/anchor', '/tencent-voice/audience'];

// Pages that fill the screen with a live session, which brings toasts, gifts and calls of its own.
export const isLiveRoute = (pathname: string): boolean =>
  LIVE_ROUTES.includes(pathname) || pathname.startsWith('/tencent-business/');
