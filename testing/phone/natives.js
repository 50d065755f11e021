// Mocks of native modules, except for the network.
const methods = require("@react-native/jest-preset/jest/MockNativeMethods").default;
const { NativeModules } = require("react-native");

const BOX = [390, 200];
// The callback takes x, y, width, height, pageX and pageY; measureInWindow and measureLayout pass
// only the first four.
methods.measure.mockImplementation((done) => done(0, 0, ...BOX, 0, 0));
methods.measureInWindow.mockImplementation((done) => done(0, 0, ...BOX));
methods.measureLayout.mockImplementation((_host, done) => done(0, 0, ...BOX));

NativeModules.RNCWebViewModule = {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier() {},
};

jest.mock("expo-secure-store", () => {
  // Created inside the factory, so the entries last as long as the mocked module and are empty
  // when it is loaded anew.
  const storage = new Map();
  return {
    getItem: (key) => storage.get(key) ?? null,
    setItem(key, value) {
      // Keys may contain letters, digits, underscores, dots and hyphens. A key such as "user/1"
      // throws, and so does a value that isn't a string.
      if (!/^[\w.-]+$/.test(key) || typeof value !== "string") throw new Error(`Refused: ${key}`);
      storage.set(key, value);
    },
  };
});
jest.mock("expo-media-library", () => ({
  requestPermissionsAsync: async () => ({ granted: true, canAskAgain: true }),
}));
