import { TestRoot } from "@testing/TestRoot";
import { act, render } from "@testing-library/react";
import { getTopLayer, LAYER_BAND, openLayer } from "./layersStore";

const open = () => act(() => void openLayer({ band: LAYER_BAND.dialog, render: () => null }));
const step = async (take: () => void) => {
  take();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  return window.location.pathname;
};

test("the reader's step back closes the top layer and the page stays; the app's own step goes on", async () => {
  render(<TestRoot />);
  const navigator = jest.fn();
  window.addEventListener("popstate", navigator);
  for (const path of ["/a", "/b", "/c"]) window.history.pushState(null, "", path);
  const pressBack = () => window.history.back();

  open();
  expect(await step(pressBack)).toBe("/c");
  expect(getTopLayer()).toBeUndefined();
  expect(navigator).not.toHaveBeenCalled();
  expect(await step(pressBack)).toBe("/b");
  expect(navigator).toHaveBeenCalledTimes(1);

  open();
  expect(await step(() => window.history.go(-1))).toBe("/a");
  expect(getTopLayer()).toBeDefined();
  expect(navigator).toHaveBeenCalledTimes(2);
});
