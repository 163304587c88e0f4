import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { findLostPaths } from './doc-paths';

const files = execFileSync('git', ['ls-files', '--cached', '--others', '--exclude-standard'], {
  encoding: 'utf8',
})
  .split('\n')
  .filter((file) => file && existsSync(file));

const lost = files
  .filter((file) => file.endsWith('.md'))
  .flatMap((page) =>
    findLostPaths(page, readFileSync(page, 'utf8'), files).map((path) => `${page}: no ${path} here`),
  );

for (const line of lost) console.error(line);
if (lost.length > 0) process.exit(1);
