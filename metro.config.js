const { getDefaultConfig } = require('expo/metro-config');
const { requireReleaseSettings } = require('./tools/phone/release-settings.cjs');
const EMPTIED_MODULES = require('./tools/metro/emptied-modules.cjs');
const { splitChunks } = require('./tools/metro/split-chunks.cjs');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
// Builds come and go there while Metro runs.
config.resolver.blockList = [config.resolver.blockList ?? [], /[/\\]\.cache(?:[/\\]|$)/].flat();

// Only the router takes React Native as a whole; our own imports lead straight to each component.
const REACT_NATIVE_WHOLE = /\/react-native-web\/dist\/index\.js$/;
const UNUSED_BY_ROUTER =
  /\/(?:ActivityIndicator|Button|CheckBox|ImageBackground|KeyboardAvoidingView|\w*List|Modal|Picker|ProgressBar|Share|StatusBar|Switch|TextInput|Touchable\w*)$/;

// The router offers everything in one module. Tabs come from 'expo-router/js-tabs', with the pages that have some.
const ROUTER_WHOLE = /\/expo-router\/build\/exports\.js$/;
const UNUSED_OF_ROUTER = /^\.\/(?:layouts\/(?:Tabs|experimental-stack)|standard-navigation)$/;

// The class library comes with a theme that is larger than itself.
const STYLE_CLASS_THEME = require.resolve('./src/ui/look/style-class-theme.ts');

const ROUTER_SITEMAP = /\/expo-router\/build\/views\/Sitemap\.js$/;
const NO_SITEMAP = require.resolve('./src/start/no-sitemap.tsx');

// Settings are written into the code, and Metro's cache doesn't know: each set of them keeps its own.
// Those of .env are in the environment by now.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Asked as each bundle begins, whichever command makes it.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = (entries, options, ...rest) => {
  if (!options.dev && ['android', 'ios'].includes(options.platform)) requireReleaseSettings(process.env);
  return getTransformOptions(entries, options, ...rest);
};

// The page for development doesn't ask for its routes one by one, and would wait until all of them are compiled.
const { rewriteRequestUrl } = config.server;
config.server.rewriteRequestUrl = (url) => {
  const isWhole = /\.bundle\?.*\bplatform=web\b/.test(url) && !url.includes('transform.asyncRoutes=');
  return rewriteRequestUrl(isWhole ? `${url}&transform.asyncRoutes=true` : url);
};

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === 'tailwindcss/resolveConfig') return { type: 'sourceFile', filePath: STYLE_CLASS_THEME };
  const { originModulePath: origin } = context;
  if (REACT_NATIVE_WHOLE.test(origin) && UNUSED_BY_ROUTER.test(moduleName)) return { type: 'empty' };
  if (ROUTER_WHOLE.test(origin) && UNUSED_OF_ROUTER.test(moduleName)) return { type: 'empty' };
  const found = context.resolveRequest(context, moduleName, platform);
  if (found.type !== 'sourceFile') return found;
  if (platform === 'web' && ROUTER_SITEMAP.test(found.filePath)) return { ...found, filePath: NO_SITEMAP };
  const isUnused = EMPTIED_MODULES.some(({ file }) => file.test(found.filePath));
  return isUnused ? { type: 'empty' } : found;
};

module.exports = splitChunks(config);
