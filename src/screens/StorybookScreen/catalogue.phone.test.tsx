/*
 * Renders the catalogue's entries with the native test renderer, one test per entry. The story
 * files are found on disk, indexed, drawn inside a test navigator, and the resulting tree is
 * searched for content that native can't show.
 */
import { readdirSync } from "node:fs";
import { resolve } from "node:path";
import { TestNavigation } from "@testing/TestNavigation";
import { StyleSheet } from "react-native";
import { act, create, type ReactTestRenderer, type ReactTestRendererNode } from "react-test-renderer";
import { EntryPreview } from "@/components/common/catalogue/EntryPreview";
import { getArgs, indexEntries } from "@/components/common/catalogue/entries";
import { storybookPreview } from "./storybookPreview";

/**
 * requireActual gets React Native's real parser even if the module is mocked.
 */
const { default: readShadow }: { default: (boxShadow: string) => object[] } = jest.requireActual(
  "react-native/Libraries/StyleSheet/processBoxShadow",
);

/** Finds texts and shadows that only work in browsers. */
function findFaults(node: ReactTestRendererNode, parent = ""): string[] {
  // A string directly in a View gives "text in View: hi"; under a type such as RCTText it passes.
  if (typeof node === "string") return /Text|RNSVG/.test(parent) ? [] : [`text in ${parent}: ${node}`];
  const { boxShadow = "none" } = StyleSheet.flatten(node.props.style) ?? {};
  // An empty parse result means that native understood no part of the shadow.
  const isUnsupported = boxShadow !== "none" && readShadow(boxShadow).length === 0;
  const faults = (node.children ?? []).flatMap((child) => findFaults(child, node.type));
  return isUnsupported ? [`unsupported shadow: ${boxShadow}`, ...faults] : faults;
}

const files = readdirSync("src", { encoding: "utf8", recursive: true })
  .filter((path) => path.endsWith(".stories.tsx"))
  .map((path) => jest.requireActual(resolve("src", path)));
const entries = indexEntries(files);

test.each(entries.map((entry) => [entry.id, entry] as const))("%s renders on native", async (_id, entry) => {
  let tree: ReactTestRenderer | undefined;
  await act(async () => {
    tree = create(
      <TestNavigation routes={["ImageViewerScreen"]}>
        <EntryPreview entry={entry} preview={storybookPreview} args={getArgs(entry)} />
      </TestNavigation>,
    );
  });
  // toJSON gives null, one node or an array; this makes a flat list of them.
  const drawn = [tree?.toJSON() ?? []].flat();
  // A drawn failure message fails the test even when nothing was thrown.
  expect(JSON.stringify(drawn)).not.toContain("그리지 못했어요");
  expect(
    tree?.root.findAll(({ type }) => /^(Text|ViewManagerAdapter_ExpoImage)/.test(String(type))),
  ).not.toEqual([]);
  expect(drawn.flatMap((node) => findFaults(node))).toEqual([]);
  await act(async () => tree?.unmount());
});
