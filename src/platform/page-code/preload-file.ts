// Fetches a file of the page before anything asks for it.
export function preloadFile(url: string, kind: 'script' | 'font' | 'image'): void {
  const link = document.createElement('link');
  link.rel = 'preload';
  link.as = kind;
  if (kind === 'font') link.crossOrigin = 'anonymous';
  link.href = url;
  document.head.append(link);
}
