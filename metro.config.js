const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm', 'woff2'); // SQLite and the text font in the browser
// Folders of the project itself; packages have folders of these names, too.
const besideTheApp = ['sandbox', 'e2e', 'tools', 'dist', '.sandbox'].map((name) => join(__dirname, name, '/'));
config.resolver.blockList = besideTheApp.map((folder) => new RegExp(`^${folder.replace(/[.\\]/g, '\\$&')}`));

const inPackages = (...path) => join(__dirname, 'node_modules', ...path);
const inToolkit = (...path) => inPackages('react-native-web', 'dist', ...path);
const ours = (name) => join(__dirname, 'app', 'platform', name);

/** What the browser's build takes in place of a file of its toolkit; each of ours says why. Nothing uses the last one. */
const IN_BROWSER = {
  [inToolkit('exports', 'Image', 'index.js')]: ours('Image.web.tsx'),
  [inToolkit('modules', 'useElementLayout', 'index.js')]: ours('elementLayout.web.ts'),
  [inToolkit('vendor', 'react-native', 'Animated', 'components', 'AnimatedFlatList.js')]:
    ours('AnimatedFlatList.web.tsx'),
  [inToolkit('vendor', 'react-native', 'Animated', 'components', 'AnimatedSectionList.js')]: undefined,
};
// The package's other half, for whole documents, weighs as much again and is not used.
const htmlParser = inPackages('htmlparser2', 'dist', 'esm', 'Parser.js');

for (const file of [...Object.keys(IN_BROWSER), htmlParser]) {
  if (!existsSync(file))
    throw new Error(`${file} is gone, which metro.config.js replaces or names. See what its package has in its place.`);
}

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'htmlparser2') return { type: 'sourceFile', filePath: htmlParser };
  const found = context.resolveRequest(context, name, platform);
  if (platform !== 'web' || !(found.filePath in IN_BROWSER)) return found;
  const own = IN_BROWSER[found.filePath];
  if (own === context.originModulePath) return found; // ours is built on the toolkit's
  return own ? { type: 'sourceFile', filePath: own } : { type: 'empty' };
};

config.transformerPath = join(__dirname, 'metro.transformer.js');

// A module runs when something of it is first used: the start pays only for what the first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
