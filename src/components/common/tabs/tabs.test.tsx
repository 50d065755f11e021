import { act, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { Tabs as DesignTabs, getInitialTabIndex } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import { Tabs } from "./Tabs";

const tabs = ["a", "b", "c"].map((key) => ({ key, title: key, renderComponent: () => null }));
const getSelected = () => screen.getByRole("tab", { selected: true }).textContent;
const press = (name: string) => userEvent.click(screen.getByRole("tab", { name }));

test("a press reports the tab, and selects it unless the index is controlled", async () => {
  const calls: string[] = [];
  const report = {
    setCustomIndex: (index: number) => calls.push(`set ${index}`),
    onIndexChange: (index: number) => calls.push(`changed ${index}`),
  };
  const { rerender } = render(<Tabs tabs={tabs} {...report} />);
  await press("b");
  expect(getSelected()).toContain("b");

  rerender(<Tabs tabs={tabs} customIndex={0} {...report} />);
  await press("c");
  expect(getSelected()).toContain("a");
  rerender(<Tabs tabs={tabs} customIndex={2} {...report} />);
  expect(getSelected()).toContain("c");
  expect(calls).toEqual(["set 1", "changed 1", "set 2", "changed 2"]);
});

test("Space selects a tab like Enter", async () => {
  render(<Tabs tabs={tabs} />);
  for (const [name, key] of [
    ["b", " "],
    ["c", "{Enter}"],
  ]) {
    act(() => screen.getByRole("tab", { name }).focus());
    await userEvent.keyboard(key as string);
    expect(getSelected()).toContain(name);
  }
});

test("a tab stays selected when the list shrinks", async () => {
  const { rerender } = render(<Tabs tabs={tabs} initialIndex={2} type="compact" />);
  rerender(<Tabs tabs={tabs.slice(0, 1)} initialIndex={2} type="compact" />);
  expect(getSelected()).toContain("a");
  rerender(<Tabs tabs={[]} type="compact" />);
  expect(screen.queryByRole("tab")).toBeNull();
});

test("a lazy page mounts when first shown and stays mounted", async () => {
  const named = tabs.map((tab) => ({ ...tab, renderComponent: () => <i data-testid={`page ${tab.key}`} /> }));
  render(<Tabs tabs={named} lazy />);
  await press("b");
  await press("a");
  expect(screen.getAllByTestId(/page/).map((page) => page.dataset.testid)).toEqual(["page a", "page b"]);
});

test.each([
  [{ initialValue: "b", initialIndex: 2 }, 1],
  [{ initialValue: "", initialIndex: 2 }, 2],
  [{ initialValue: "x", initialIndex: 5 }, 0],
  [{ initialIndex: -1 }, 0],
])("%j starts with tab %d", (options, index) => {
  expect(getInitialTabIndex({ tabs, ...options })).toBe(index);
});

test("tabs without pages start with the first item and report each press", async () => {
  const onValueChange = jest.fn();
  const isAbsent = false;
  await act(async () =>
    render(
      <DesignTabs onValueChange={onValueChange}>
        {isAbsent && <TabsItem value="x" label="없음" />}
        <TabsItem value="a" label="단축어" />
        <TabsItem value="b" label="메모" error />
      </DesignTabs>,
    ),
  );
  expect(getSelected()).toBe("단축어");
  await press("메모");
  await press("메모");
  expect(getSelected()).toBe("메모");
  expect(onValueChange.mock.calls).toEqual([["b"], ["b"]]);
});
