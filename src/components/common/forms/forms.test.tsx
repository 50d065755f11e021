/*
 * Renders the form fields into a DOM and checks what a user would meet: the input's type, the
 * buttons found by their accessible names, and the visible text. The fields are controlled and no
 * test feeds a new value back, so the callbacks are checked rather than a changed text.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { InputField } from "./InputField";
import { TextField, type TextFieldProps } from "./TextField";

/**
 * Level 0 turns off user-event's check of `pointer-events` styles. `getByRole` throws unless
 * exactly one button has the name.
 */
const press = (name: string) =>
  userEvent.setup({ pointerEventsCheck: 0 }).click(screen.getByRole("button", { name }));

test("toggles a password's visibility", async () => {
  render(<InputField type="password" placeholder="비밀번호" value="밤의산책" />);
  const field = screen.getByPlaceholderText<HTMLInputElement>("비밀번호");
  expect(field.type).toBe("password");
  await press("비밀번호 보기");
  expect(field.type).toBe("text");
  await press("비밀번호 숨기기");
  expect(field.type).toBe("password");
});

test("only an editable field has a clear button", async () => {
  const calls: string[] = [];
  const field = (disabled: boolean) => (
    <InputField
      clearButton
      disabled={disabled}
      value="밤"
      onPressClear={() => calls.push("clear")}
      onChangeText={(text) => calls.push(`text:${text}`)}
    />
  );
  const { rerender } = render(field(true));
  // `queryByRole` returns null where `getByRole` would throw. `clearButton` and `value` are both
  // set, so `disabled` alone removes the button.
  expect(screen.queryByRole("button")).toBeNull();
  rerender(field(false));
  await press("입력한 내용 지우기");
  // Pins the order too: `onPressClear` first, then `onChangeText` with an empty string.
  expect(calls).toEqual(["clear", "text:"]);
});

const noop = () => {};
// Each row holds a name, the props and the whole expected text. `textContent` joins the parts
// without spaces, so message and counter read "짧아요1/32"; an input's value is not part of it.
test.each<[string, TextFieldProps, string]>([
  ["counter", { value: "밤의 산책", maxLength: 32 }, "5/32"],
  ["error and counter", { value: "밤", maxLength: 32, error: true, errorText: "짧아요" }, "짧아요1/32"],
  ["error alone", { hideLength: true, error: true, errorText: "짧아요" }, "짧아요"],
  ["no error, no text", { hideLength: true, errorText: "짧아요" }, ""],
  ["header", { label: "이름", caption: "설명", required: true, hideLength: true }, "이름*설명"],
  ["side button", { label: "이름", buttonText: "추천", onPressButton: noop, hideLength: true }, "이름추천"],
  ["button without action", { label: "이름", buttonText: "추천", hideLength: true }, "이름"],
  ["no header without label", { caption: "설명", required: true, hideLength: true }, ""],
])("form field: %s", (_name, props, expected) => {
  const { container } = render(<TextField {...props} />);
  // The CSS inside `style` elements would otherwise count as text.
  for (const style of container.querySelectorAll("style")) style.remove();
  expect(container.textContent).toBe(expected);
});
