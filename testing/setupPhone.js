// Prepares Jest for the app's tests by loading the gesture handler and phone setup first, then
// replacing native packages with small stubs.
require("react-native-gesture-handler/jestSetup");
require("./phone/engine");
require("./phone/natives");
require("./phone/network");

jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"));
// Without this module, MMKV stores data in memory.
jest.mock("react-native-nitro-modules", () => ({ NitroModules: {} }));
jest.mock("@react-native-community/datetimepicker", () => ({ DateTimePickerAndroid: { open() {} } }));
// The listener ignores its callback, so tests see a connection that never changes.
jest.mock("expo-network", () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));
