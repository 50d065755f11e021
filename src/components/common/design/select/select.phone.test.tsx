/*
 * Renders a select with hand-made layout events and checks where the open menu lies while the
 * keyboard is up, and that the accessibility escape handler removes it. The order of steps
 * matters: the menu must be open before its own layout event can be sent.
 */
import { TestRoot } from "@testing/TestRoot";
import { createRef } from "react";
import { StyleSheet } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { Select, type SelectHandle } from "@/components/common/design/Select";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

const layOut = (width: number, height: number) => ({ nativeEvent: { layout: { width, height } } });

test("on phones an open list lies above the keyboard and closes by the screen reader's gesture", async () => {
  const select = createRef<SelectHandle>();
  let tree: ReactTestRenderer | undefined;
  await act(async () => {
    tree = create(
      <TestRoot>
        <Select.Root ref={select} placeholder="장르">
          <Select.Content>
            <Select.Item value="1" label="로맨스" />
          </Select.Content>
        </Select.Root>
      </TestRoot>,
    );
  });
  // Host elements have a string as type. Without this filter, components that pass the same prop
  // on would match as well.
  const find = (prop: string) =>
    tree?.root.findAll(({ type, props }) => typeof type === "string" && props[prop] !== undefined) ?? [];
  const findMenu = () => find("role").find(({ props }) => props.role === "menu");

  await act(async () => {
    find("onLayout")[0]?.props.onLayout(layOut(390, 844));
    useKeyboardStore.setState({ keyboardVisible: true, keyboardHeight: 344 });
    select.current?.open();
  });
  await act(async () => findMenu()?.props.onLayout(layOut(200, 100)));
  // 844 - 344 leaves 500 points above the keyboard; a menu that starts at 200 and grows to at most
  // 280 ends at 480.
  expect(StyleSheet.flatten(findMenu()?.props.style)).toMatchObject({ top: 200, maxHeight: 280 });

  await act(async () => find("onAccessibilityEscape").at(-1)?.props.onAccessibilityEscape());
  expect(findMenu()).toBeUndefined();
  await act(async () => tree?.unmount());
});
