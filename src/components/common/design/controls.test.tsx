/*
 * Checks small design controls in a DOM: their size, the colour and width they hand to an icon,
 * and which presses reach a handler. The local `Icon` prints its props as text, which `getIcon`
 * reads back, so an expected value such as "#F7F7F5 16" means that colour at width 16.
 */
import { render, screen, within } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { Badge } from "./Badge";
import { Chip, type ChipProps } from "./Chip";
import { EmptyCase } from "./EmptyCase";
import { IconButton } from "./IconButton";
import { RoundedIcon } from "./ThemedIcon";
import { ThemeProvider } from "./theme/ThemeProvider";

const Icon = ({ color, width }: { color?: string; width?: number }) => <i>{`${color} ${width}`}</i>;
/**
 * Undefined when the element holds no icon at all, which the loading button's test relies on.
 */
const getIcon = (element: HTMLElement) => element.querySelector("i")?.textContent;
const getStyle = (element: HTMLElement | null) => getComputedStyle(element as HTMLElement);
/**
 * `user-event` refuses to click an element with `pointer-events: none`. With the check off the
 * click is sent anyway, so a test can show that the control itself ignores it.
 */
const press = (element: HTMLElement) => userEvent.setup({ pointerEventsCheck: 0 }).click(element);

test("an icon button is square and disabled while loading", async () => {
  const onPress = jest.fn();
  const button = (isLoading: boolean) => (
    <IconButton icon={Icon} accessibilityLabel="닫기" size="medium" loading={isLoading} onPress={onPress} />
  );
  const { rerender } = render(button(false));
  const surface = screen.getByRole("button", { name: "닫기" });
  expect(getStyle(surface)).toMatchObject({ width: "36px", height: "36px" });
  expect(getIcon(surface)).toBe("#F7F7F5 16");
  await press(surface);
  rerender(button(true));
  await press(screen.getByRole("button", { name: "닫기" }));
  // Two presses, one call: the press while loading adds none.
  expect(onPress).toHaveBeenCalledTimes(1);
  // `surface` was found before the rerender, so this also requires the same DOM node to stay in
  // place while loading.
  expect(within(surface).getByRole("progressbar")).toBeTruthy();
  expect(getIcon(surface)).toBeUndefined();
});

test("a rounded icon's frame grows with icon size and padding", () => {
  render(
    <>
      <RoundedIcon icon={Icon} accessibilityLabel="보통" onPress={() => {}} />
      <RoundedIcon icon={Icon} accessibilityLabel="작게" onPress={() => {}} size={20} p="spacing-1" />
    </>,
  );
  expect(getStyle(screen.getByLabelText("보통"))).toMatchObject({ width: "32px", height: "32px" });
  // An icon of 20 in a frame of 28 leaves 8 for padding, 4 on each side.
  expect(getStyle(screen.getByLabelText("작게"))).toMatchObject({ width: "28px", height: "28px" });
});

// An outline chip fades its icon through the colour's alpha; a primary chip fades as a whole at
// 0.5, so its icon keeps the full colour and is not faded twice.
test.each<[ChipProps["variant"], ChipProps["state"], string, string]>([
  ["outline", "disabled", "", "rgba(163, 163, 163, 0.5) 16"],
  ["outline", "loading", "", "rgba(163, 163, 163, 0.5) 16"],
  ["primary", "disabled", "0.5", "#F7F7F5 16"],
])("inactive chip: %s, %s", async (variant, state, opacity, icon) => {
  const onPress = jest.fn();
  render(<Chip label="로맨스" leftIcon={Icon} variant={variant} state={state} onPress={onPress} />);
  const chip = screen.getByRole("button", { name: /로맨스/ });
  expect(getStyle(chip).opacity).toBe(opacity);
  expect(getIcon(chip)).toBe(icon);
  await press(chip);
  expect(onPress).not.toHaveBeenCalled();
});

test("a chip's right icon has its own action", async () => {
  const onPress = jest.fn();
  const onRemove = jest.fn();
  render(<Chip label="로맨스" rightIcon={Icon} onPress={onPress} onRightIconPress={onRemove} />);
  await press(screen.getByRole("button", { name: "로맨스 지우기" }));
  // Both counts are compared after each press, to show that removing does not also press the chip:
  // first 0 and 1, then 1 and 1.
  expect([onPress.mock.calls.length, onRemove.mock.calls.length]).toEqual([0, 1]);
  await press(screen.getByText("로맨스"));
  expect([onPress.mock.calls.length, onRemove.mock.calls.length]).toEqual([1, 1]);
});

test("a badge's icons have its text colour, also with `isDark`", () => {
  render(
    <ThemeProvider mode="light">
      <Badge label={7} type="outline" isDark leftIcon={Icon} style={{ height: 30 }} />
      <Badge label="99+" textColor="brand" leftIcon={Icon} />
    </ThemeProvider>,
  );
  // The text's parent is the badge itself. The theme is light here, so the dark background can
  // come only from `isDark`.
  const outline = screen.getByText("7").parentElement;
  expect(getStyle(outline)).toMatchObject({ backgroundColor: "rgb(10, 10, 10)", height: "30px" });
  expect(getIcon(outline as HTMLElement)).toBe("#A3A3A3 12");
  expect(getIcon(screen.getByText("99+").parentElement as HTMLElement)).toBe("#FF4432 12");
});

test("an empty case has a button only with an action", async () => {
  const onPress = jest.fn();
  const { rerender } = render(<EmptyCase title="아직 없어요" buttonLabel="둘러보기" />);
  // The label is given already, so a label alone must not bring up the button.
  expect(screen.queryByRole("button")).toBeNull();
  rerender(<EmptyCase title="아직 없어요" buttonLabel="둘러보기" onPressButton={onPress} />);
  await press(screen.getByRole("button", { name: "둘러보기" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
