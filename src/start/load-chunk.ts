import { preloadFile } from '@/platform/page-code/preload-file';

// Loads code on demand. The build names all files of a chunk: its own last, the ones it shares before.
const loading = new Map<string, Promise<void>>();

function loadFile(url: string): Promise<void> {
  const started = loading.get(url);
  if (started) return started;
  const file = new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = url;
    script.onload = () => resolve();
    script.onerror = () => {
      loading.delete(url);
      script.remove();
      reject(new Error(`${url} could not be loaded`));
    };
    document.head.append(script);
  });
  loading.set(url, file);
  return file;
}

async function loadChunk(files: string): Promise<void> {
  const urls = files.split(' ');
  const own = urls.pop() as string;
  if (urls.length > 0 && !loading.has(own)) preloadFile(own, 'script');
  await Promise.all(urls.map(loadFile));
  // The browser answers once more with a preload that has failed, as in a tunnel, and only then asks again.
  await loadFile(own).catch(() => loadFile(own));
}

// The framework's own loader serves in development, where every chunk comes as one file.
require('expo/src/async-require/index');
if (process.env.NODE_ENV === 'production') Object.assign(globalThis, { __loadBundleAsync: loadChunk });
