import { readdirSync, readFileSync } from 'node:fs';
import { findBrokenRules } from './import-rules';

const ROOT = new URL('../../', import.meta.url);

const problems = ['app', 'src', 'packages']
  .flatMap((folder) =>
    readdirSync(new URL(folder, ROOT), { recursive: true, encoding: 'utf8' }).map(
      (file) => `${folder}/${file.replaceAll('\\', '/')}`,
    ),
  )
  .filter((file) => /\.tsx?$/.test(file) && !file.includes('/node_modules/'))
  .flatMap((file) => findBrokenRules(file, readFileSync(new URL(file, ROOT), 'utf8')));

for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exit(1);
