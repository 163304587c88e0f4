import { ctx } from 'expo-router/_ctx';
import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { UnloadedPage } from '@/features/shell/failure/UnloadedPage';

type Page = ComponentType<Record<string, unknown>>;

interface PageOnDemand {
  default: Page;
  load: () => Promise<void>;
}

const pages = new Map<string, PageOnDemand>();

// The browser's table of route files. Each page's code is loaded when the page is first opened, and rendered as
// soon as it is there: the router's own way shows a loading state, after which React waits for 300 ms.
export const pagesOnDemand: typeof ctx = Object.assign(
  // Every page stands in the root layout, so that comes with the first file.
  (file: string) => (file === './_layout.tsx' ? ctx(file) : getPage(file)),
  { keys: ctx.keys, resolve: ctx.resolve, id: ctx.id },
);

export const loadPages = (files: string[]) => Promise.all(files.map((file) => getPage(file).load()));

function getPage(file: string): PageOnDemand {
  const page = pages.get(file) ?? createPage(file);
  pages.set(file, page);
  return page;
}

function createPage(file: string): PageOnDemand {
  let Loaded: Page | undefined;

  async function load() {
    Loaded = (await ctx(file)).default;
  }

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each file, and kept
  function PageLoadedOnDemand(props: Record<string, unknown>) {
    const [state, setState] = useState(Loaded ? 'there' : 'loading');
    const open = useCallback(() => {
      load().then(
        () => setState('there'),
        (error) => {
          console.warn(`[start] ${file} could not be loaded`, error);
          setState('failed');
        },
      );
    }, []);
    useEffect(() => {
      if (!Loaded) open();
    }, [open]);
    if (Loaded) return <Loaded {...props} />;
    return state === 'failed' ? <UnloadedPage onRetry={open} /> : null;
  }

  return { default: PageLoadedOnDemand, load };
}
