/*
 * Checks how sheet heights are worked out and that a request for a sheet ends exactly once. The
 * heights are tested as plain numbers; the requests run through a rendered `LayerHost`, where a
 * sheet is found by the heading in its content.
 */
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import { Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { LayerHost } from "@/components/common/layers/LayerHost";
import { WindowFrame } from "@/components/common/layers/WindowFrame";
import { useDetents } from "./CustomScreenTrueSheet";
import { createSheetHost } from "./core/openSheet";
import { resolveSnapPoints, type SnapPoint } from "./core/useSheetStyles";
import { showSnackBottomSheet } from "./showSnackBottomSheet";

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

// 640 of 800 is a share of 0.8. A window no higher than the content gives "auto", also when both
// are equal.
test.each<[number, number, number | "auto"]>([
  [640, 800, 0.8],
  [640, 640, "auto"],
  [640, 500, "auto"],
])("a content of height %i in a window of %i has the detent %s", (content, height, detent) => {
  const { result } = renderHook(() => useDetents(content), {
    wrapper: ({ children }) => <WindowFrame value={{ width: 390, height }}>{children}</WindowFrame>,
  });
  expect(result.current).toEqual([detent]);
});

// In a window of 800, "50%" is 400 and "100%" is cut from 800 to 750. With "auto" and a content of
// 500, the 400 is raised to 500.
test.each<[string, SnapPoint[], number, number[]]>([
  ["shares and points, within the maximum height", ["50%", 300, "100%"], 0, [400, 300, 750]],
  ["never lower than a content that fits", ["auto", "50%", "90%"], 500, [500, 500, 720]],
  ["content above the maximum height", ["auto", "100%"], 2000, [750, 750]],
])("snap points: %s", (_, snapPoints, content, heights) => {
  expect(resolveSnapPoints(snapPoints, { window: 800, maxHeight: 750, content })).toEqual(heights);
});

test("each request for a sheet ends once and can't close the next one", async () => {
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <LayerHost>{null}</LayerHost>
    </SafeAreaProvider>,
  );
  const host = createSheetHost();
  const ends: string[] = [];
  const show = async (name: string, onClosed?: () => void) => {
    const request = await act(async () =>
      host.show({ content: <Text role="heading">{name}</Text> }, ({ reason }) => {
        ends.push(`${name}: ${reason}`);
        onClosed?.();
      }),
    );
    // Without a label of its own, a sheet is called by its heading.
    await waitFor(() => screen.getByRole("dialog", { name }));
    return request;
  };

  // Ending the first request calls `hide` while the second is taking over, which must leave the
  // second open.
  const first = await show("하나", () => void host.hide());
  const second = await show("둘");
  expect(ends).toEqual(["하나: replaced"]);
  // Closing a request that has already ended adds no entry to `ends` and leaves the second sheet
  // in place.
  await act(() => first.close());
  expect(screen.queryByText("하나")).toBeNull();
  expect(screen.getByText("둘")).toBeTruthy();

  // Three closings in a row: the first one gives the reason, and the others add no end.
  act(() => {
    void second.close({ reason: "value" });
    void second.close();
    void host.hide();
  });
  await waitFor(() => expect(ends).toEqual(["하나: replaced", "둘: value"]));
  expect(screen.queryByText("둘")).toBeNull();
});

test("`showSnackBottomSheet` resolves without a host", async () => {
  expect(await showSnackBottomSheet({ content: null })).toBe("dismissed");
});
