const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // SQLite in the browser
// Folders of the project itself; packages have folders of these names, too.
const besideTheApp = ['sandbox', 'e2e', 'tools', 'dist', '.sandbox'].map((name) => join(__dirname, name, '/'));
config.resolver.blockList = besideTheApp.map((folder) => new RegExp(`^${folder.replace(/[.\\]/g, '\\$&')}`));

// A module runs when something of it is first used: the start pays only for what the first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
