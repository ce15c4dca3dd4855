const ReactNative = require("@react-native/jest-preset/jest/react-native-env");

// A worker gives back its memory for so long that Jest would take it for a leak.
process.once("beforeExit", () => process.exit());

/** Ends the app behind its last test, as a phone does. Its store would else go on with its work. */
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
