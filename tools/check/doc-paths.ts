const CODE_BLOCK = /^```.*?^```/gms;
const LINK = /\]\((?<path>[^)#\s]+)/g;
const NAMED = /`(?<path>[@\w.<>/-]+)`/g;

// What is made, not kept: generated projects, caches and packages.
const MADE = /^(?:android|ios|modules|\.cache|node_modules|@(?!orlavo)[\w-]+)\//;

const quote = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/**
 * The paths that a page names and the repository doesn't have. They may begin at any folder, since a page leaves out
 * what its reader knows, and may hold a `<placeholder>`. `files` are named from the repository's root.
 */
export function findLostPaths(page: string, text: string, files: readonly string[]): string[] {
  const all = `\n${files.join('\n')}\n`;
  const isThere = (path: string) => {
    const parts = path
      .replace(/^@\//, 'src/')
      .replace(/^@orlavo\//, 'packages/')
      .replace(/\/$/, '')
      .split(/<[^>]+>/);
    return new RegExp(`[\\n/]${parts.map(quote).join('[^/\\n]+')}(?:\\.\\w+)*[\\n/]`).test(all);
  };
  const folder = page.slice(0, page.lastIndexOf('/') + 1);
  const links = [...text.matchAll(LINK)]
    .map((link) => link.groups?.path ?? '')
    .filter((path) => !/^\w+:/.test(path) && !files.includes(resolve(folder, path)));
  const named = [...text.replace(CODE_BLOCK, '').matchAll(NAMED)]
    .map((name) => name.groups?.path ?? '')
    .filter((path) => /[^/]\//.test(path) && !path.startsWith('/') && !MADE.test(path) && !isThere(path));
  return [...links, ...named];
}

const resolve = (folder: string, path: string) => new URL(path, `file:///${folder}`).pathname.slice(1);
