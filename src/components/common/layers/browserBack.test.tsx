import { TestRoot } from "@testing/TestRoot";
import { act, render, waitFor } from "@testing-library/react";
import { getTopLayer, LAYER_BAND, openLayer } from "./layersStore";

const navigator = jest.fn();
const open = () => act(() => void openLayer({ band: LAYER_BAND.dialog, render: () => null }));
const see = (path: string, isOpen: boolean, steps: number) =>
  waitFor(
    () => {
      const now = [window.location.pathname, getTopLayer() !== undefined, navigator.mock.calls.length];
      expect(now).toEqual([path, isOpen, steps]);
    },
    { timeout: 5000 },
  );

test("a user's step back closes the top layer and keeps the page; the app's own step navigates", async () => {
  render(<TestRoot />);
  window.addEventListener("popstate", navigator);
  for (const path of ["/a", "/b", "/c"]) window.history.pushState(null, "", path);

  open();
  window.history.back();
  await see("/c", false, 0);
  window.history.back();
  await see("/b", false, 1);

  open();
  window.history.go(-1);
  await see("/a", true, 2);
});
