/*
 * Drives the select the way a user does, through roles and visible names, inside a `LayerHost`. It
 * covers a single choice, a chip select with several choices and an opening that is refused. In
 * the first two, a small wrapper component keeps the selection in state, because the select gets
 * its current options from outside.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { LayerHost } from "@/components/common/layers/LayerHost";
import { Select, type SelectOption } from "./Select";

const events: string[] = [];
// Empties the array in place, because the tests share this one constant.
beforeEach(() => events.splice(0));

const OPTIONS = ["로맨스", "판타지", "무협"].map((label, index) => ({ value: `${index}`, label }));
const rows = OPTIONS.map((option) => (
  <Select.Item key={option.value} {...option} disabled={option.label === "무협"}>
    <Select.ItemText>{option.label}</Select.ItemText>
  </Select.Item>
));
/**
 * Waits for the element to appear. A string name has to match in full, so "로맨스" doesn't also find
 * "로맨스 지우기".
 */
const press = async (role: string, name: string) => userEvent.click(await screen.findByRole(role, { name }));

test("a single select shows the label, closes its list and ignores disabled rows", async () => {
  function Genre() {
    const [option, setOption] = useState<SelectOption>();
    return (
      <Select.Root
        currentOption={option}
        onChange={setOption}
        placeholder="장르"
        onOpenChange={(isOpen) => events.push(String(isOpen))}
      >
        <Select.Trigger />
        <Select.Content>{rows}</Select.Content>
      </Select.Root>
    );
  }
  render(<Genre />, { wrapper: LayerHost });
  await press("button", "장르");
  // Clicking the disabled row must leave the list open; the enabled row after it closes the list.
  await userEvent.click(await screen.findByText("무협"));
  expect(screen.getByRole("menu")).toBeTruthy();
  await press("menuitemradio", "판타지");
  expect(screen.queryByRole("menu")).toBeNull();
  expect(screen.getByRole("button", { name: "판타지" }).getAttribute("aria-expanded")).toBe("false");
  // One opening and one closing: the click on the disabled row must report nothing.
  expect(events).toEqual(["true", "false"]);
});

test("a chip select toggles rows in its open list, and removes chips without opening it", async () => {
  function Genres({ disabled }: { disabled?: boolean }) {
    const [options, setOptions] = useState<SelectOption[]>(OPTIONS.slice(0, 2));
    return (
      <Select.Root mode="chip" disabled={disabled} currentOptions={options} onChange={setOptions}>
        <Select.Trigger />
        <Select.Content>{rows}</Select.Content>
      </Select.Root>
    );
  }
  const { rerender } = render(<Genres />, { wrapper: LayerHost });
  await press("button", "로맨스 지우기");
  expect(screen.queryByRole("menu")).toBeNull();
  // The first chip is gone, so the trigger is now named 판타지 alone. In the list 로맨스 is added back
  // and 판타지 taken out, which leaves 로맨스 as the name checked after Escape.
  await press("button", "판타지");
  await press("menuitemcheckbox", "로맨스");
  await press("menuitemcheckbox", "판타지");
  await userEvent.keyboard("{Escape}");
  expect(screen.getByRole("button", { name: "로맨스" })).toBeTruthy();

  rerender(<Genres disabled />);
  expect(screen.queryByRole("button", { name: "로맨스 지우기" })).toBeNull();
  expect(screen.getByRole("button", { name: "로맨스" }).getAttribute("aria-disabled")).toBe("true");
});

test("`onBeforeOpen` can keep the list closed", async () => {
  render(
    <Select.Root onBeforeOpen={() => false}>
      <Select.Trigger placeholder="장르" />
      <Select.Content>{rows}</Select.Content>
    </Select.Root>,
    { wrapper: LayerHost },
  );
  await press("button", "장르");
  // The wait gives a list that opens a little late the time to show up and fail the check.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(screen.queryByRole("menu")).toBeNull();
});
