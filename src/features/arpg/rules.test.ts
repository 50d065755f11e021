/*
 * Pins down the edge cases of the ARPG rules: grade colours, allowed names, hidden options and
 * stat differences.
 */
import { checkInvalidName } from "@/lib/arpg";
import { checkHiddenItem, getGradeColor, getStatChanges } from "./rules";

// 0 and 21 lie outside the tiers and 10.5 falls between two of them, so all three get the lowest
// tier's gray.
test.each([
  ["gray", [0, 1, 5, 10.5, 21]],
  ["green", [6, 10]],
  ["blue", [11, 14]],
  ["purple", [15, 19]],
  ["red", [20]],
])("a badge is %s for the grades %j", (color, grades) =>
  expect(grades.map(getGradeColor)).toEqual(grades.map(() => color)),
);

// Twelve letters pass and thirteen don't; a single syllable is too short.
test.each([
  ["한", true],
  ["한별", false],
  ["abcdefghijkl", false],
  ["abcdefghijklm", true],
  ["한 별", false],
  [" a", false],
  ["ㅋㅋ", true],
  ["kai7", false],
  ["kai_7", true],
  ["별😀", true],
])("the name %j is refused: %s", (name, isRefused) => expect(checkInvalidName(name)).toBe(isRefused));

test("checkHiddenItem recognises hidden broods and classes", () => {
  const option = { _id: "1", name: "문어", isHiddenOpen: false };
  expect(checkHiddenItem("brood", { ...option, passiveSkillDescription: "???" })).toBe(true);
  // A brood's `description` is ignored, so the same text doesn't hide it.
  expect(checkHiddenItem("brood", { ...option, description: "???" })).toBe(false);
  expect(checkHiddenItem("class", { ...option, description: "칼을 간다.", isHiddenOpen: true })).toBe(true);
  expect(checkHiddenItem("class", { ...option, description: "칼을 간다." })).toBe(false);
});

test("getStatChanges lists only stats that differ", () => {
  const change = { statKey: "strength", statName: "힘", beforeValue: 10, afterValue: 12, change: 2 };
  // Luck is equal and health has no earlier value, so only strength remains, with 12 - 10 = 2.
  expect(getStatChanges({ strength: 10, luck: 5 }, { strength: 12, luck: 5, health: 3 })).toEqual([change]);
  expect(getStatChanges({ luck: 5 }, undefined)).toEqual([]);
});
