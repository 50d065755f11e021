/*
 * Checks the details card by its rendered text and its button: how value, maximum and unit are put
 * together, and how the levels unfold.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import type { ChatStat } from "@/features/storyChat/records";
import { SnapshotDetail, toStatItem } from "./SnapshotDetail";

const stat: ChatStat = {
  statName: "관계",
  value: 45,
  colorHexCode: "#FF4D83",
  iconUrl: "/bond.svg",
  rangeMinValue: 40,
  rangeMaxValue: 60,
  min: 0,
  max: 100,
};

// The parameter's own unit wins over the snapshot's. A missing maximum reads as 0, hence "45 / 0".
// No case has level names, so no button may appear.
test.each([
  ["its own unit", { unit: "%" }, { unit: "점" }, "45 / 100 %"],
  ["the answer's unit", {}, { unit: "점" }, "45 / 100 점"],
  ["no unit and no scale", { min: undefined, max: undefined }, {}, "45 / 0"],
])("shows a stat with %s", (_case, change, snapshot, text) => {
  const parameter = { ...stat, ...change };
  render(<SnapshotDetail parameter={parameter} snapshot={{ ...toStatItem(parameter), ...snapshot }} />);
  screen.getByText(text);
  expect(screen.queryByRole("button")).toBeNull();
});

// "관계" is the stat's name and not a level, so the first level stands in. Hidden levels do not
// count towards the button's name until it is expanded.
test.each([
  ["the answer's level", "친구", "친구"],
  ["the first one where the answer names none", "관계", "남남"],
])("shows %s, and all levels when expanded", async (_case, name, current) => {
  const parameter = { ...stat, levelNames: ["남남", "친구", "연인"] };
  render(<SnapshotDetail parameter={parameter} snapshot={{ ...toStatItem(parameter), name }} />);
  const box = screen.getByRole("button", { name: current, expanded: false });
  await userEvent.click(box);
  screen.getByRole("button", { name: "남남 친구 연인", expanded: true });
});
