const CHECK_INTERVAL = 100;

export const getOAuthRedirectUri = (path: string): string => `${window.location.origin}/${path}`;

export function openOAuthPage(url: string, path: string): Promise<string | null> {
  const redirectUri = getOAuthRedirectUri(path);
  const popup = window.open(url, '_blank', 'popup,width=480,height=680');
  if (!popup) return Promise.reject(new Error('The browser blocked the sign-in window'));

  return new Promise((resolve) => {
    const check = setInterval(() => {
      const address = readAddress(popup);
      if (!popup.closed && !address?.startsWith(redirectUri)) return;
      clearInterval(check);
      popup.close();
      resolve(address?.startsWith(redirectUri) ? address : null);
    }, CHECK_INTERVAL);
  });
}

// A page of another site keeps its address to itself until it returns to ours.
function readAddress(popup: Window): string | null {
  try {
    return popup.location.href;
  } catch {
    return null;
  }
}
