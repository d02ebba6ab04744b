const Sequencer = require('@jest/test-sequencer').default;

/** They live through many bad evenings. Their files are small, and Jest would begin with the large ones. */
const LONGEST = /\/(family\.\w+|sync|queuedRequests|App)\.test\./;

module.exports = class LongestFirst extends Sequencer {
  async sort(tests) {
    const sorted = await super.sort(tests);
    const isLong = ({ path }) => LONGEST.test(path);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
