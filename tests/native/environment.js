const ReactNative = require("@react-native/jest-preset/jest/react-native-env");

// A worker takes so long to free its memory that Jest would report a leak.
process.once("beforeExit", () => process.exit());

/** Ends the app after its last test, as a phone does. Otherwise its store would go on working. */
module.exports = class Phone extends ReactNative {
  #timers = new Set();

  constructor(...options) {
    super(...options);
    for (const name of ["setTimeout", "setInterval"]) {
      const start = this.global[name];
      this.global[name] = (...work) => {
        const timer = start(...work);
        this.#timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    for (const timer of this.#timers) clearTimeout(timer);
    await super.teardown();
  }
};
