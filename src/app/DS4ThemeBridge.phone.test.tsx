/*
 * Checks that a chosen theme reaches both the mocked native appearance module and the rendered
 * app. The probe hands the theme setter out of the tree, the test calls it, and the bridge's
 * effect passes the preference on to the mock, which stores it and announces the change.
 */
import { DeviceEventEmitter, Text } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { ThemeProvider, useThemeContext } from "@/components/common/theme/ThemeProvider";
import { DS4ThemeBridge } from "./DS4ThemeBridge";

/** A phone with the light system theme. */
const mockWindow = {
  scheme: "light",
  // Reads the scheme when it fires, so listeners get the latest value.
  emitChange: () => DeviceEventEmitter.emit("appearanceChanged", { colorScheme: mockWindow.scheme }),
};
// Jest lifts this call above the imports and lets the factory refer to outside variables if their
// names start with "mock".
jest.mock("react-native/Libraries/Utilities/NativeAppearance", () => ({
  __esModule: true,
  default: {
    getColorScheme: () => mockWindow.scheme,
    setColorScheme(scheme: string) {
      // "unspecified" gives control back to the phone, which is light here.
      mockWindow.scheme = scheme === "unspecified" ? "light" : scheme;
      // The event comes after the setter has returned, as a native event would.
      setTimeout(mockWindow.emitChange);
    },
    // NativeEventEmitter expects these two methods on a native module.
    addListener() {},
    removeListeners() {},
  },
}));

let setPreference: ReturnType<typeof useThemeContext>["onPressUpdateTheme"];
function Probe() {
  const { theme, onPressUpdateTheme } = useThemeContext();
  setPreference = onPressUpdateTheme;
  return <Text>{theme}</Text>;
}

test("the system UI follows the app's theme, or the phone's theme if set to system", async () => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(
      <ThemeProvider>
        <DS4ThemeBridge>
          <Probe />
        </DS4ThemeBridge>
      </ThemeProvider>,
    );
  });
  for (const [preference, theme] of [
    ["dark", "dark"],
    ["system", "light"],
  ] as const) {
    await act(async () => {
      setPreference(preference);
      // Leaves time inside act for the effect, the mock's timer and the resulting render.
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
    expect([mockWindow.scheme, app?.root.findByType(Text).props.children]).toEqual([theme, theme]);
  }
  await act(async () => app?.unmount());
});
