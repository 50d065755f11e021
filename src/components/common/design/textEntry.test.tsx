import { fireEvent, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { Input, type InputProps } from "./Input";
import { InputBar } from "./InputBar";
import { TextArea, useTextAreaContext } from "./TextArea";
import { TextField, TextFieldCounter, type TextFieldProps } from "./TextField";
import { lightColorTokens as colors } from "./tokens/colors";

const press = (name: string) =>
  userEvent.setup({ pointerEventsCheck: 0 }).click(screen.getByRole("button", { name }));
const getBoxStyle = () => getComputedStyle(screen.getByRole("textbox").parentElement as HTMLElement);
const toCss = (color: string) => {
  const probe = document.createElement("i");
  probe.style.color = color;
  return probe.style.color;
};

const NO_SHADOW = "0px 0px 0px 0px transparent";
test.each<[string, Partial<InputProps>, boolean, string, string]>([
  ["at rest", {}, false, colors.input, NO_SHADOW],
  ["focused", {}, true, colors.focus, `0px 0px 0px 3px ${colors.focus}`],
  ["error", { state: "error" }, false, colors.destructive, "0px 1px 2px 0px rgba(0, 0, 0, 0.05)"],
  [
    "error, focused",
    { state: "error" },
    true,
    colors.destructive,
    `0px 0px 0px 3px ${colors.destructiveFocus}`,
  ],
  ["disabled", { state: "disabled" }, false, colors.input, NO_SHADOW],
  ["without a shadow", { focusShadow: false }, true, colors.focus, ""],
])("input state: %s", (_name, props, isFocused, border, shadow) => {
  render(<Input value="글" {...props} />);
  if (isFocused) fireEvent.focus(screen.getByRole("textbox"));
  const style = getBoxStyle();
  expect(toCss(style.borderTopColor)).toBe(toCss(border));
  expect(style.boxShadow.replace(/\s+/g, "")).toBe(shadow.replace(/\s+/g, ""));
});

test("the clear button empties an input, and is missing when disabled or empty", async () => {
  const calls: string[] = [];
  const { rerender } = render(
    <Input
      value="글"
      onChangeText={(text) => calls.push(`text:${text}`)}
      onClear={() => calls.push("clear")}
    />,
  );
  await press("입력한 내용 지우기");
  expect(calls).toEqual(["text:", "clear"]);
  for (const props of [{ value: "" }, { value: "글", state: "disabled" as const }, { clearable: false }]) {
    rerender(<Input {...props} />);
    expect(screen.queryByRole("button")).toBeNull();
  }
});

test("a right element replaces the label", () => {
  const { rerender } = render(<Input label="원" />);
  expect(screen.getByText("원")).toBeTruthy();
  rerender(<Input label="원" rightElement={<i>버튼</i>} />);
  expect(screen.queryByText("원")).toBeNull();
  expect(screen.getByText("버튼")).toBeTruthy();
});

test("the return key submits the search", async () => {
  const onSubmit = jest.fn();
  render(<InputBar value="밤" onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text)} />);
  await userEvent.type(screen.getByPlaceholderText("검색"), "{Enter}");
  expect(onSubmit).toHaveBeenCalledWith("밤");
});

function Probe() {
  const { internalState, textLength, selection } = useTextAreaContext();
  return <output>{`${internalState} ${textLength} ${selection.start}-${selection.end}`}</output>;
}

test("text area parts share its state, text length and selection", async () => {
  const area = (props: object) => (
    <TextArea.Container {...props}>
      <Probe />
      <TextArea.Input />
    </TextArea.Container>
  );
  const { rerender } = render(area({}));
  const expectProbe = (text: string) => expect(screen.getByRole("status").textContent).toBe(text);
  expectProbe("enabled 0 0-0");
  rerender(area({ value: "안녕🎈" }));
  expectProbe("filled 4 0-0");
  await userEvent.click(screen.getByRole("textbox"));
  expectProbe("typing 4 4-4");
  rerender(area({ value: "안녕", state: "error" }));
  expectProbe("error_focus 2 2-2");
  expect(screen.getByRole("textbox").getAttribute("aria-invalid")).toBe("true");
  fireEvent.blur(screen.getByRole("textbox"));
  expectProbe("error 2 2-2");
  rerender(area({ value: "안녕", state: "disabled" }));
  expectProbe("disabled 2 2-2");
  expect(screen.getByRole<HTMLTextAreaElement>("textbox").readOnly).toBe(true);
});

test("a text field counts characters, limits them and shows its error", async () => {
  const Field = (props: TextFieldProps) => {
    const [text, setText] = useState("");
    return (
      <TextField
        label="별명"
        essential
        maxLength={3}
        value={text}
        onChangeText={setText}
        bottomAdornment={<TextFieldCounter />}
        errorMessage="이미 있어요"
        renderEssentialIcon={({ isError, unfocusedColor }) => <i>{`${isError} ${unfocusedColor}`}</i>}
        {...props}
      />
    );
  };
  const { rerender } = render(<Field />);
  await userEvent.type(screen.getByLabelText("별명"), "abcd");
  expect(screen.getByText("3/3")).toBeTruthy();
  expect(screen.getByText("false #737373")).toBeTruthy();
  expect(screen.queryByText("이미 있어요")).toBeNull();
  rerender(<Field state="error" value="다섯 글자" maxLength={undefined} />);
  expect(screen.getByText("이미 있어요")).toBeTruthy();
  expect(screen.getByText("true #737373")).toBeTruthy();
  expect(screen.queryByText(/\//)).toBeNull();
});
