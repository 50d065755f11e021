/*
 * Checks who gets a back press: the focused screen, an open layer, or a handler inside that layer.
 * A fake `BackHandler` collects the listeners, so a test can press back itself and read the
 * answer, where false means that the app may go back. The layer store is real and shared by the
 * tests, so each test that opens a layer also closes it.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from "@react-navigation/native";
import { act, render, renderHook } from "@testing-library/react";
import { BackHandler, type HardwareBackPressEvent, Platform } from "react-native";
import { LayerHost } from "@/components/common/layers/LayerHost";
import {
  getTopLayer,
  LAYER_BAND,
  openLayer,
  pressBackOnLayers,
} from "@/components/common/layers/layersStore";
import { useAndroidBackHandler } from "./useAndroidBackHandler";

const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
// A phone's part: the newest listener is asked first.
const pressBack = () => [...listeners].reverse().some((listener) => listener({} as HardwareBackPressEvent));

beforeEach(() => {
  // Outside a layer, the hook subscribes on Android only.
  Platform.OS = "android";
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
});
afterEach(() => {
  Platform.OS = "web";
});

const show = (handler?: () => boolean, isFocused = () => true) =>
  renderHook((latest: typeof handler) => useAndroidBackHandler(latest), {
    initialProps: handler,
    // The hook reads only `isFocused` from the navigation, so the rest is left out.
    wrapper: ({ children }) => (
      <LayerHost>
        <NavigationContext value={{ isFocused } as NavigationProp<ParamListBase>}>
          {children}
        </NavigationContext>
      </LayerHost>
    ),
  });

test("the visible screen's latest handler gets the back press", () => {
  let isInFront = true;
  const screen = show(
    () => false,
    () => isInFront,
  );
  expect(pressBack()).toBe(false);
  screen.rerender(() => true);
  expect(pressBack()).toBe(true);
  // A new handler must not subscribe again, or the order among listeners would change.
  expect(listeners).toHaveLength(1);
  isInFront = false;
  expect(pressBack()).toBe(false);
  // In front again, so the last false can come only from the unmount.
  isInFront = true;
  screen.unmount();
  expect(pressBack()).toBe(false);
});

test("the default handler ignores the back press", () => {
  show();
  expect(pressBack()).toBe(true);
});

test("an open sheet gets the back press before the screen", () => {
  const leave = jest.fn(() => true);
  show(leave);
  act(() => void openLayer({ band: LAYER_BAND.page, render: () => null }));
  expect(getTopLayer()).toBeDefined();
  act(() => void pressBack());
  expect(leave).not.toHaveBeenCalled();
  expect(getTopLayer()).toBeUndefined();
});

test("a handler inside a sheet can keep it open", () => {
  // Read at each press, so the change below needs no new render.
  let isEditing = true;
  function Content() {
    useAndroidBackHandler(() => isEditing);
    return null;
  }
  render(<LayerHost>{null}</LayerHost>);
  act(() => void openLayer({ band: LAYER_BAND.page, render: () => <Content /> }));
  act(() => void pressBackOnLayers());
  expect(getTopLayer()).toBeDefined();
  isEditing = false;
  act(() => void pressBackOnLayers());
  expect(getTopLayer()).toBeUndefined();
});
