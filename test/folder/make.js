const { mkdtempSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');

/** Holds the databases of a test run. Its processes find it in their environment. */
module.exports = async () => {
  process.env.TEST_FOLDER = mkdtempSync(join(tmpdir(), 'app-test-'));
};
