/// <reference types="expo/types/metro-require" />

/** The still pictures of the activities' videos. The bundler makes one module of each file and loads it when asked. */
export const thumbnailFiles = require.context('../../../src/assets/images/thumbs', false, /^\.\/\d+\.jpg$/);
