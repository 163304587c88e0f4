const LINK_EVENT = 'orlavo:link';

// No link reaches a page that is open already, so one is delivered by hand:
// window.dispatchEvent(new CustomEvent('orlavo:link', { detail: '/deeplink?g=room/abc' }))
export function subscribeDeliveredLinks(onLink: (link: string) => void): () => void {
  const receive = (event: Event) => onLink(String((event as CustomEvent).detail));
  window.addEventListener(LINK_EVENT, receive);
  return () => window.removeEventListener(LINK_EVENT, receive);
}
