import { ctx } from 'expo-router/_ctx';
import { type ComponentType, useEffect, useState } from 'react';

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
    const [, setState] = useState(Loaded ? 'there' : 'loading');
    useEffect(() => {
      if (Loaded) return;
      const open = () => load().then(() => setState('there'), fail);
      const fail = (error: unknown) => {
        if (!navigator.onLine) window.addEventListener('online', open, { once: true });
        else
          setState(() => {
            throw error;
          });
      };
      open();
    }, []);
    return Loaded ? <Loaded {...props} /> : null;
  }

  return { default: PageLoadedOnDemand, load };
}
