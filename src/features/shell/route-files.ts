// The route files that a page needs: its own and the layouts around it.
export function getRouteFiles(path: string, files: string[]): string[] {
  const pathname = path.split(/[?#]/, 1)[0];
  const page = files.find((file) => toPathname(file) === pathname);
  return files.filter((file) => {
    const folder = file.replace(/_layout\.tsx$/, '');
    return file === page || (folder !== file && (page ?? './').startsWith(folder));
  });
}

const toPathname = (file: string) => `/${file.replace(/^\.\/|\([^)]*\)\/|(\/?index)?\.tsx$/g, '')}`;
