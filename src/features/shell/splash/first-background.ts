import type { AppBackgroundVariant } from '@/ui/look/AppBackground';

interface FirstScreen {
  pathname: string;
  isSignedIn: boolean;
  isConsented: boolean;
}

// The background that must be on screen before the launch picture may go. "redirect" stands for a
// signed-out user who is on the way from "/" to the login page, where the wait goes on.
export function getAwaitedBackground({
  pathname,
  isSignedIn,
  isConsented,
}: FirstScreen): AppBackgroundVariant | 'redirect' | null {
  if (pathname === '/login') return 'shining';
  if (pathname !== '/') return null;
  if (!isSignedIn) return 'redirect';
  return isConsented ? 'default' : null;
}
