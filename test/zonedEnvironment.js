const Environment = require('@react-native/jest-preset/jest/react-native-env.js');

/**
 * For tests that look at the calendar from several time zones: `setTimeZone(zone)` moves the device. The sandbox of a
 * test sees a copy of the process's variables, and only the real one moves the clock's zone.
 */
module.exports = class ZonedEnvironment extends Environment {
  async setup() {
    await super.setup();
    this.home = process.env.TZ;
    this.global.setTimeZone = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (this.home === undefined) delete process.env.TZ;
    else process.env.TZ = this.home;
    await super.teardown();
  }
};
