import type { CodeFiles } from './codeFiles.types';

/** On phones all code is there from the start. */
export const codeFiles: CodeFiles = {
  keepTrying: () => undefined,
  fetchAhead: () => undefined,
  tryAgain: () => undefined,
  areMissing: () => false,
  onChange: () => () => undefined,
};
