const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { relative, resolve } = require('node:path');
const babelJest = require('babel-jest').default;

const ROOT = resolve(__dirname, '../../..');
// What the compiled files follow from, beside their sources.
const INPUTS = [
  resolve(ROOT, 'babel.config.js'),
  resolve(__dirname, 'import-on-demand.cjs'),
  require.resolve('@babel/core/package.json'),
  require.resolve('babel-preset-expo/package.json'),
];
const INLINE_MAP = /\n\/\/# sourceMappingURL=data:.*\s*$/;

/**
 * Babel, for worlds that load thousands of files each: one is known by its text and its name, where babel-jest would
 * work out Babel's settings for it again, and its source map lies beside the code only.
 */
exports.createTransformer = (options) => {
  const babel = babelJest.createTransformer(options);
  const settings = createHash('sha1').update(JSON.stringify(options));
  for (const file of INPUTS) settings.update(readFileSync(file));
  return {
    canInstrument: true,
    getCacheKey: (text, path) =>
      settings.copy().update(relative(ROOT, path)).update('\0').update(text).digest('hex'),
    process(text, path, request) {
      const { code, map } = babel.process(text, path, request);
      return { code: code.replace(INLINE_MAP, ''), map };
    },
  };
};
