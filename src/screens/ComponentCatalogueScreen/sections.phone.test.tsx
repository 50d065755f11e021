/*
 * Renders each common section of the catalogue and searches the drawn tree for things a phone
 * cannot show. `findFaults` walks the tree and returns its findings as text, so a failing test
 * lists them.
 */
import { TestNavigation } from "@testing/TestNavigation";
import { Suspense } from "react";
import { StyleSheet } from "react-native";
import { act, create, type ReactTestRenderer, type ReactTestRendererNode } from "react-test-renderer";
import { sections } from "./sections";

/**
 * The real parser of React Native, taken past any mock, decides whether a shadow can be read.
 */
const { default: readShadow }: { default: (boxShadow: string) => object[] } = jest.requireActual(
  "react-native/Libraries/StyleSheet/processBoxShadow",
);

/** What a phone refuses or leaves out, though a browser draws it. */
function findFaults(node: ReactTestRendererNode, parent = ""): string[] {
  // Bare text is allowed only below a text or SVG node: "hi" directly in a `View` yields "text in
  // View: hi".
  if (typeof node === "string") return /Text|RNSVG/.test(parent) ? [] : [`text in ${parent}: ${node}`];
  const { boxShadow = "none" } = StyleSheet.flatten(node.props.style) ?? {};
  // A shadow was asked for, yet the parser returned no entries.
  const isLost = boxShadow !== "none" && readShadow(boxShadow).length === 0;
  const faults = (node.children ?? []).flatMap((child) => findFaults(child, node.type));
  return isLost ? [`lost shadow: ${boxShadow}`, ...faults] : faults;
}

// These show what the backend gives.
const { home: _home, chat: _chat, content: _content, feeds: _feeds, ...common } = sections;

test.each(Object.entries(common))("a phone draws the section %s", async (_name, { Component }) => {
  let tree: ReactTestRenderer | undefined;
  // The awaited `act` lets lazy sections and effects settle before the tree is read.
  await act(async () => {
    tree = create(
      <TestNavigation routes={["ImageViewerScreen"]}>
        <Suspense>
          <Component />
        </Suspense>
      </TestNavigation>,
    );
  });
  // `toJSON` may give null, one node or an array; this makes an array of all three.
  const drawn = [tree?.toJSON() ?? []].flat();
  // Without this, a section that drew nothing would pass, having no faults to find.
  expect(tree?.root.findAll(({ type }) => String(type) === "Text").length).toBeGreaterThan(5);
  expect(drawn.flatMap((node) => findFaults(node))).toEqual([]);
  await act(async () => tree?.unmount());
});
