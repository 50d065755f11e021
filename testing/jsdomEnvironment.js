/**
 * Extends Jest's jsdom environment with browser APIs that the tests need. Real implementations are
 * taken from Node where it has them, and layout and pointer functions are stubs with fixed
 * answers. Loading the module also replaces the outer setTimeout, which jsdom's own code uses.
 */
const { TestEnvironment } = require("jest-environment-jsdom");
const { webcrypto } = require("node:crypto");

// jsdom keeps the timers of failed requests, which would keep the worker alive.
const { setTimeout: startTimer } = globalThis;
globalThis.setTimeout = Object.assign((run, milliseconds, ...args) => {
  const timer = startTimer(run, milliseconds, ...args);
  // Timers above one second no longer keep the process alive, though they still fire while it
  // runs. One of exactly 1000 ms stays as it is.
  return milliseconds > 1000 ? timer.unref() : timer;
}, startTimer);

/** jsdom with missing browser APIs. */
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
    // Defined rather than assigned, which also works where crypto is a getter without a setter.
    Object.defineProperty(this.global, "crypto", { value: webcrypto });
    // No media query matches, and the listeners are never called, so components stay in their
    // default layout.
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
