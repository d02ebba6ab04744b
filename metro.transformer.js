const { extname } = require('node:path');
const { getAssetSize } = require('@expo/metro/metro/Assets');
const worker = require('@expo/metro-config/build/transform-worker/transform-worker');

/** In bytes. The request for a smaller picture costs more than the picture, which would also show late. */
const SMALL = 1500;

/** In the browser's build small pictures are part of the code that shows them. */
function transform(config, root, name, data, options) {
  const type = extname(name).slice(1);
  const isSmall = options.type === 'asset' && /^(png|gif)$/.test(type) && data.length < SMALL;
  if (options.platform !== 'web' || !isSmall) return worker.transform(config, root, name, data, options);
  const picture = { uri: `data:image/${type};base64,${data.toString('base64')}`, ...getAssetSize(type, data, name) };
  const code = Buffer.from(`module.exports = ${JSON.stringify(picture)};`);
  return worker.transform(config, root, name, code, { ...options, type: 'module' });
}

module.exports = { ...worker, transform };
