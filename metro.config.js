const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm'); // SQLite in the browser
config.resolver.blockList = [/\/(sandbox|e2e|tools|dist|\.sandbox)\/.*/];

module.exports = config;
