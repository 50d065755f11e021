/*
 * Renders the button into a DOM and checks what a user would notice: which callback a press
 * reaches, the opacity, the announced state, and the sizes and colours that win when props
 * compete. Two mocks shared by the tests record the presses and are cleared before each test.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { Button, type ButtonProps } from "./Button";
import { ThemeProvider } from "./theme/ThemeProvider";

const onPress = jest.fn();
const onPressDisabled = jest.fn();
beforeEach(() => jest.clearAllMocks());

// `pressed` names the one mock that the click must reach; without it, neither may be called. An
// empty `opacity` means that none is set.
test.each<[string, ButtonProps, { pressed?: jest.Mock; opacity: string; disabled: boolean }]>([
  ["enabled", {}, { pressed: onPress, opacity: "", disabled: false }],
  [
    "not disabled, with a reason at hand",
    { onPressDisabled },
    { pressed: onPress, opacity: "", disabled: false },
  ],
  ["disabled", { disabled: true }, { opacity: "0.5", disabled: true }],
  ["loading", { loading: true }, { opacity: "0.5", disabled: true }],
  ["loading, with a reason at hand", { loading: true, onPressDisabled }, { opacity: "0.5", disabled: true }],
  [
    "disabled and telling why",
    { disabled: true, loading: true, onPressDisabled },
    { pressed: onPressDisabled, opacity: "0.5", disabled: true },
  ],
])("button: %s", async (_, props, expected) => {
  render(<Button label="저장" onPress={onPress} {...props} />);
  const button = screen.getByRole("button", { name: "저장" });
  expect(getComputedStyle(button).opacity).toBe(expected.opacity);
  expect(button.getAttribute("aria-disabled") === "true").toBe(expected.disabled);
  // The check is off because user-event otherwise refuses to click an element without pointer
  // events, which a disabled button may be.
  await userEvent.setup({ pointerEventsCheck: 0 }).click(button);
  for (const action of [onPress, onPressDisabled]) {
    // `[[]]` is one call without arguments, so this also proves that the press event isn't passed
    // on.
    expect(action.mock.calls).toEqual(action === expected.pressed ? [[]] : []);
  }
});

test("a button reacts to the keyboard", async () => {
  const user = userEvent.setup();
  render(<Button label="저장" onPress={onPress} />);
  await user.tab();
  // Enter and the space are two quick presses. Both count, because `loading` isn't given.
  await user.keyboard("{Enter} ");
  expect(onPress).toHaveBeenCalledTimes(2);
});

test("a double tap calls `onPress` once, before `loading` turns true", async () => {
  render(<Button label="저장" onPress={onPress} loading={false} />);
  await userEvent.dblClick(screen.getByRole("button", { name: "저장" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("spacing props override the size, `fullWidth` overrides `width`, and an element overrides an icon", () => {
  const Icon = ({ color }: { color?: string }) => <i>{color}</i>;
  const buttons = (
    <>
      <Button label="넓게" fullWidth width={120} ph={20} leftIcon={Icon} />
      <Button
        label="좁게"
        width={120}
        LeftElement={<b>요소</b>}
        leftIcon={Icon}
        variant={"unknown" as "plain"}
      />
    </>
  );
  const getStyle = (name: string) => getComputedStyle(screen.getByRole("button", { name }));
  const { rerender } = render(<ThemeProvider mode="light">{buttons}</ThemeProvider>);
  expect(getStyle("넓게")).toMatchObject({ width: "", alignSelf: "stretch", paddingLeft: "20px" });
  expect(getStyle("좁게")).toMatchObject({ width: "120px", paddingLeft: "32px" });
  // The unknown variant falls back to `primary`, so this is its light background.
  expect(getStyle("좁게").backgroundColor).toBe("rgb(26, 25, 24)");
  expect(screen.getByText("요소")).toBeTruthy();
  // `Icon` prints its colour. One match means that `LeftElement` has replaced the icon of the
  // second button.
  expect(screen.getAllByText("#FFFFFF")).toHaveLength(1);
  // The very same elements are rendered again, so the new colour can't come from changed props.
  rerender(<ThemeProvider mode="dark">{buttons}</ThemeProvider>);
  expect(getStyle("넓게").backgroundColor).toBe("rgb(250, 250, 250)");
});
