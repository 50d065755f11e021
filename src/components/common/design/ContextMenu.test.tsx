/*
 * Opens a small menu inside a `LayerHost` and checks when row actions run, who decides whether the
 * menu is open, and that a row fails without its root. Callbacks write to one shared list, so the
 * tests can compare the order of events as well as their number.
 */
import { render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { LayerHost } from "@/components/common/layers/LayerHost";
import { ContextMenu } from "./ContextMenu";
import { Typo } from "./Typo";

const actions: string[] = [];
// Empties the list in place, as the rows and tests all hold the same array.
beforeEach(() => actions.splice(0));

function Menu(props: { open?: boolean; onOpenChange?: (isOpen: boolean) => void }) {
  // Each entry also records how many menus exist when the action runs: "편집, 0" means that the menu
  // was already gone.
  const getRow = (label: string, more = {}) => (
    <ContextMenu.Row
      {...more}
      onPress={() => actions.push(`${label}, ${screen.queryAllByRole("menu").length}`)}
    >
      <Typo>{label}</Typo>
    </ContextMenu.Row>
  );
  return (
    <ContextMenu.Root {...props}>
      <ContextMenu.Trigger>
        <Typo>더보기</Typo>
      </ContextMenu.Trigger>
      <ContextMenu.Content>
        {getRow("편집")}
        {getRow("복사", { disabled: true })}
        {getRow("더하기", { closeOnPress: false })}
      </ContextMenu.Content>
    </ContextMenu.Root>
  );
}

test("a row's action runs after the menu has closed, unless `closeOnPress` is false", async () => {
  render(<Menu />, { wrapper: LayerHost });
  await userEvent.click(screen.getByRole("button", { name: "더보기" }));
  await userEvent.click(screen.getByText("복사"));
  await userEvent.click(screen.getByRole("menuitem", { name: "더하기" }));
  // The menu is still open and the row has kept the focus from the click, so the space presses it
  // a second time. The disabled row clicked before leaves no entry.
  await userEvent.keyboard(" ");
  await userEvent.click(screen.getByRole("menuitem", { name: "편집" }));
  // Waits because the last action comes only after the menu has closed.
  await waitFor(() => expect(actions).toEqual(["더하기, 1", "더하기, 1", "편집, 0"]));
});

test("a controlled menu follows its `open` prop", async () => {
  let isLocked = true;
  function Owner() {
    const [isOpen, setOpen] = useState(false);
    const change = (next: boolean) => {
      actions.push(String(next));
      // While locked, the owner hears of the request to close but ignores it, so the first Escape
      // logs "false" and the menu stays.
      if (next || !isLocked) setOpen(next);
    };
    return <Menu open={isOpen} onOpenChange={change} />;
  }
  render(<Owner />, { wrapper: LayerHost });
  await userEvent.click(screen.getByText("더보기"));
  await userEvent.keyboard("{Escape}");
  expect(screen.getByRole("menu")).toBeTruthy();
  isLocked = false;
  await userEvent.keyboard("{Escape}");
  expect(screen.queryByRole("menu")).toBeNull();
  expect(actions).toEqual(["true", "false", "false"]);
});

test("menu parts throw outside of a menu", () => {
  // React logs errors thrown while rendering; this keeps the expected one out of the output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  expect(() => render(<ContextMenu.Row />)).toThrow(
    "useContextMenuContext must be used within a ContextMenu.Root component",
  );
});
