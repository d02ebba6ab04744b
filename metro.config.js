const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2'); // SQLite and the text font in the browser
// Folders of the project itself; packages have folders of these names, too.
const besideTheApp = ['sandbox', 'e2e', 'tools', 'dist', '.sandbox'].map((name) => join(__dirname, name, '/'));
config.resolver.blockList = besideTheApp.map((folder) => new RegExp(`^${folder.replace(/[.\\]/g, '\\$&')}`));

// Pages that others cover: see there.
const ownScreen = join(__dirname, 'app', 'platform', 'Screen.web.tsx');
// Pictures load when they are seen: see there.
const ownImage = join(__dirname, 'app', 'platform', 'Image.web.tsx');
const toolkitImage = join(__dirname, 'node_modules', 'react-native-web', 'dist', 'exports', 'Image', 'index.js');
// Elements are measured with few questions to the browser: see there.
const ownElementLayout = join(__dirname, 'app', 'platform', 'elementLayout.web.ts');
// The package's other half, for whole documents, weighs as much again and is not used.
const htmlParser = join(__dirname, 'node_modules', 'htmlparser2', 'dist', 'esm', 'Parser.js');
// Made when it is first drawn: see there. Nothing uses its sister.
const ownAnimatedList = join(__dirname, 'app', 'platform', 'AnimatedFlatList.web.tsx');
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'htmlparser2') return { type: 'sourceFile', filePath: htmlParser };
  const isScreen = name === './components/Screen' && context.originModulePath.includes('react-native-screens');
  if (isScreen && platform === 'web') return { type: 'sourceFile', filePath: ownScreen };
  if (platform === 'web' && name.endsWith('/modules/useElementLayout'))
    return { type: 'sourceFile', filePath: ownElementLayout };
  const animated = platform === 'web' && name.match(/^\.\/components\/Animated(Flat|Section)List$/)?.[1];
  if (animated) return animated === 'Flat' ? { type: 'sourceFile', filePath: ownAnimatedList } : { type: 'empty' };
  const found = context.resolveRequest(context, name, platform);
  const isImage = platform === 'web' && found.filePath === toolkitImage && context.originModulePath !== ownImage;
  return isImage ? { type: 'sourceFile', filePath: ownImage } : found;
};

config.transformerPath = join(__dirname, 'metro.transformer.js');

// A module runs when something of it is first used: the start pays only for what the first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
