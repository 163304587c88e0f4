const { getDefaultConfig } = require('expo/metro-config');
require('./tools/metro/split-chunks.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
// Builds come and go there while Metro runs.
config.resolver.blockList = [config.resolver.blockList ?? [], /[/\\]\.cache(?:[/\\]|$)/].flat();

// Parts of the schema library that nothing here uses: its messages in forty languages, and schemas made from
// JSON Schema. Every first visit would load them.
const UNUSED_MODULES = /\/(?:locales\/index|from-json-schema)\.js$/;

// The class library comes with a theme that is larger than itself.
const STYLE_CLASS_THEME = require.resolve('./src/ui/style-class-theme.ts');

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === 'tailwindcss/resolveConfig') return { type: 'sourceFile', filePath: STYLE_CLASS_THEME };
  const isUnused = UNUSED_MODULES.test(moduleName) && context.originModulePath.includes('/zod/v4/');
  return isUnused ? { type: 'empty' } : context.resolveRequest(context, moduleName, platform);
};

module.exports = config;
