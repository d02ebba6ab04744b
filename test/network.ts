import { runInThisContext } from 'node:vm';

/** React Native's stand-ins send nothing: tests that speak to a local server take what Node itself offers. */
export function installNodeNetwork() {
  for (const name of [
    'fetch',
    'Request',
    'Response',
    'Headers',
    'FormData',
    'Blob',
    'AbortController',
    'AbortSignal',
    'URL',
  ]) {
    Object.defineProperty(globalThis, name, { value: runInThisContext(name), configurable: true, writable: true });
  }
}
