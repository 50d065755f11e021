/*
 * Checks the parts of the builder screen that work without rendering it: the address built from a
 * config, the filter for the page's navigation requests, and the bridge hook. The first two are
 * plain function calls driven by tables, while the hook runs against a small fake bridge.
 */
import { act, renderHook } from "@testing-library/react";
import type { BuilderConfig } from "@/features/myContent/records";
import { CHARACTER_WEBVIEW_URL } from "@/services/links/pages";
import { buildBuilderUrl, readNavigationRequest, useBuilderBridge } from "./CharacterBuilderScreen";

// The rows cover details that are easy to lose: the id "a&b" must be encoded as "a%26b", and a
// `seriesId` without the fanfic mode must be left out of the address.
test.each<[BuilderConfig, string]>([
  [{ type: "new" }, ""],
  [{ type: "edit", target: "story", sourceId: "a&b" }, "/story?type=edit&storyId=a%26b"],
  [{ type: "edit", target: "character", sourceId: "c1" }, "/character?type=edit&character=c1"],
  [{ type: "create", target: "story", storyId: "s1" }, "/story?type=create&storyId=s1"],
  [
    { type: "create", target: "story", storyId: "s1", mode: "fanfic", seriesId: "r1" },
    "/story?type=create&storyId=s1&mode=fanfic&seriesId=r1",
  ],
  [{ type: "create", target: "story", storyId: "s1", seriesId: "r1" }, "/story?type=create&storyId=s1"],
  [
    { type: "create", target: "character", characterId: "c1", draftId: "d1" },
    "/character?type=create&character=c1&draftId=d1",
  ],
])("the config %j opens the address %s", (config, address) => {
  expect(buildBuilderUrl(config)).toBe(`${CHARACTER_WEBVIEW_URL}/builder${address}`);
});

/**
 * A valid page address, used by default so that each rejected case differs from an accepted
 * request in a single respect.
 */
const BUILDER = `${CHARACTER_WEBVIEW_URL}/builder/story`;
const readRequest = (method: string, args: unknown[] = [], url = BUILDER) =>
  readNavigationRequest({ data: JSON.stringify({ type: "bridge", body: { method, args } }), url });

// `onDone` is an object, so it is dropped, while the string `characterId` is kept.
test("the page can open allowed screens, with strings as parameters", () => {
  expect(readRequest("replace", ["StoryInfoScreen", { characterId: "s1", onDone: { a: 1 } }])).toEqual({
    method: "replace",
    name: "StoryInfoScreen",
    params: { characterId: "s1" },
  });
  expect(readRequest("goBack")).toEqual({ method: "goBack" });
});

// The last two rows guard against a plain prefix comparison: both addresses begin with the same
// text as an accepted one, but one has another host and the other a different path.
test.each([
  ["a screen that isn't allowed", "navigate", ["UnregisterScreen"], BUILDER],
  ["an unknown method", "reset", ["StoryInfoScreen"], BUILDER],
  ["a request from another host", "push", ["StoryInfoScreen"], "https://elsewhere.example/web/builder"],
  [
    "a request from a host with the same prefix",
    "push",
    ["StoryInfoScreen"],
    `${new URL(BUILDER).origin}.example/web/builder`,
  ],
  [
    "a request from a path with the same prefix",
    "push",
    ["StoryInfoScreen"],
    `${CHARACTER_WEBVIEW_URL}-other/builder`,
  ],
])("%s is ignored", (_what, method, args, url) => {
  expect(readRequest(method, args, url)).toBeUndefined();
});

test("`canGoBack` starts true and follows the page's messages", () => {
  // Holds one listener for each event name. Unsubscribing deletes the entry, so the map's size
  // shows whether the hook cleaned up after unmounting.
  const listeners = new Map<string, (payload: unknown) => void>();
  const bridge = {
    addEventListener(name: string, listener: (payload: unknown) => void) {
      listeners.set(name, listener);
      return () => void listeners.delete(name);
    },
  };
  const { result, unmount } = renderHook(() => useBuilderBridge(bridge));
  const setState = (payload?: object) => act(() => listeners.get("set_state")?.(payload));
  expect(result.current.canGoBackRef.current).toBe(true);
  setState({ canGoBack: false });
  expect(result.current.canGoBackRef.current).toBe(false);
  // A truthy value that isn't a boolean counts as true, and a message without a payload counts as
  // false.
  setState({ canGoBack: 1 });
  expect(result.current.canGoBackRef.current).toBe(true);
  setState();
  expect(result.current.canGoBackRef.current).toBe(false);
  unmount();
  expect(listeners.size).toBe(0);
});
