const { TestEnvironment } = require("jest-environment-jsdom");
const { webcrypto } = require("node:crypto");

// jsdom leaves the time-out of a failed request behind, which would keep the worker from ending.
const { setTimeout: startTimer } = globalThis;
globalThis.setTimeout = Object.assign((run, milliseconds, ...args) => {
  const timer = startTimer(run, milliseconds, ...args);
  return milliseconds > 1000 ? timer.unref() : timer;
}, startTimer);

/** A browser's page, with what every browser has and jsdom lacks. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    const { fetch, Headers, Request, Response, TextDecoder, TextEncoder, structuredClone } = globalThis;
    Object.assign(this.global, {
      fetch,
      Headers,
      Request,
      Response,
      TextDecoder,
      TextEncoder,
      structuredClone,
    });
    Object.defineProperty(this.global, "crypto", { value: webcrypto });
    this.global.matchMedia = (media) => ({
      matches: false,
      media,
      addEventListener() {},
      removeEventListener() {},
      addListener() {},
      removeListener() {},
    });
    this.global.ResizeObserver = class {
      observe() {}
      unobserve() {}
      disconnect() {}
    };
    Object.assign(this.global.Element.prototype, {
      setPointerCapture() {},
      releasePointerCapture() {},
      hasPointerCapture: () => false,
      checkVisibility: () => true,
    });
  }
};
