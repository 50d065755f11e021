/*
 * Tests checkboxes, radio groups, switches and the progress bar through the roles and ARIA
 * attributes they render. Presses are simulated on rendered markup, and the tests compare what the
 * callbacks report with what the screen shows, which differ when a caller controls the value
 * without updating it.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { Checkbox, CheckboxGroup, CheckboxItem, type CheckboxProps } from "./Checkbox";
import { Progress } from "./Progress";
import { RadioGroup, type RadioGroupProps, RadioItem } from "./RadioGroup";
import { Switch } from "./Switch";
import { Toggle } from "./Toggle";

const items = ["가", "나", "다"].map((label) => ({ value: label, label }));
/**
 * Gives positions in document order, so [0, 2] means the first and third; a "mixed" row does not
 * count as checked.
 */
const getChecked = (role: string) =>
  screen
    .getAllByRole(role)
    .flatMap((row, index) => (row.getAttribute("aria-checked") === "true" ? index : []));
/**
 * Turning off the pointer-events check lets the click be attempted on disabled controls too, where
 * user-event could otherwise throw.
 */
const press = (role: string, name: string) =>
  userEvent.setup({ pointerEventsCheck: 0 }).click(screen.getByRole(role, { name }));

// The last column lists the reported values: a partial choice asks for false, a disabled box for
// nothing.
test.each<[CheckboxProps, string, boolean[]]>([
  [{ checked: false }, "false", [true]],
  [{ checked: true }, "true", [false]],
  [{ checked: "intermediate" }, "mixed", [false]],
  [{ checked: true, disabled: true }, "true", []],
])("a checkbox with %p reports the opposite value", async (props, state, asked) => {
  const onCheckedChange = jest.fn();
  render(<Checkbox label="동의" variant="card" {...props} onCheckedChange={onCheckedChange} />);
  const row = screen.getByRole("checkbox", { name: "동의" });
  expect(row.getAttribute("aria-checked")).toBe(state);
  await press("checkbox", "동의");
  expect(onCheckedChange.mock.calls.flat()).toEqual(asked);
});

test("a checkbox group keeps its selection in press order, or is controlled", async () => {
  const onChangeItems = jest.fn();
  // The key changes from "undefined" to "나" on the rerender, which mounts a fresh group and drops
  // the selection built up before.
  const group = (values?: string[]) => (
    <CheckboxGroup key={String(values)} values={values} defaultItems={["나"]} onChangeItems={onChangeItems}>
      {items.map((item) => (
        <CheckboxItem key={item.value} item={{ ...item, disabled: item.value === "다" }} />
      ))}
    </CheckboxGroup>
  );
  const { rerender } = render(group());
  await press("checkbox", "가");
  expect(onChangeItems).toHaveBeenLastCalledWith(["나", "가"]);
  await press("checkbox", "나");
  expect(onChangeItems).toHaveBeenLastCalledWith(["가"]);
  await press("checkbox", "다");
  expect(getChecked("checkbox")).toEqual([0]);

  rerender(group(["나"]));
  await press("checkbox", "가");
  expect(onChangeItems).toHaveBeenLastCalledWith(["나", "가"]);
  // The reported list is not passed back as `values`, so the shown choice stays at "나".
  expect(getChecked("checkbox")).toEqual([1]);
});

// The number columns hold the checked positions before and after pressing "다". An owner that
// passes null still counts as owner: the default shows, yet a press does not move it.
test.each<[string, RadioGroupProps, number[], string[], number[]]>([
  ["keeps its choice", { defaultItem: "나" }, [1], ["다"], [2]],
  ["leaves it to its owner", { value: "가", defaultItem: "나" }, [0], ["다"], [0]],
  ["shows the default while its owner has none", { value: null, defaultItem: "나" }, [1], ["다"], [1]],
  ["does nothing when disabled", { defaultItem: "나", disabled: true }, [1], [], [1]],
])("a radio group %s", async (_, props, before, reported, after) => {
  const onChangeItem = jest.fn();
  render(
    <RadioGroup {...props} onChangeItem={onChangeItem}>
      {items.map((item) => (
        <RadioItem key={item.value} item={item} />
      ))}
    </RadioGroup>,
  );
  expect(getChecked("radio")).toEqual(before);
  await press("radio", "다");
  expect(onChangeItem.mock.calls.flat()).toEqual(reported);
  expect(getChecked("radio")).toEqual(after);
});

test("switches react to a press and to Space", async () => {
  function Settings() {
    const [isOn, setIsOn] = useState(false);
    return (
      <>
        <Switch label="알림" value={isOn} onValueChange={setIsOn} />
        <Toggle accessibilityLabel="야간" value={isOn} onPress={setIsOn} />
        <Switch label="꺼짐" value={isOn} onValueChange={setIsOn} disabled />
      </>
    );
  }
  const user = userEvent.setup();
  render(<Settings />);
  await press("switch", "알림");
  // All three share one state, so a press on the first checks the disabled one as well.
  expect(getChecked("switch")).toEqual([0, 1, 2]);
  await user.tab();
  await user.keyboard(" ");
  expect(getChecked("switch")).toEqual([]);
  await press("switch", "꺼짐");
  expect(getChecked("switch")).toEqual([]);
});

// Values are clamped to 0 to 100, fractions survive and NaN counts as 0.
test.each([
  [33.3, "33.3"],
  [150, "100"],
  [-5, "0"],
  [Number.NaN, "0"],
])("a progress of %p renders as %s", (value, shown) => {
  render(<Progress value={value} />);
  const bar = screen.getByRole("progressbar");
  expect(bar.getAttribute("aria-valuenow")).toBe(shown);
  expect((bar.firstElementChild as HTMLElement).style.width).toBe(`${shown}%`);
});
