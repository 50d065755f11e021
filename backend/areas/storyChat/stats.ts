/*
 * Keeps a chat's two relationship values going from answer to answer. The snapshots in the
 * messages are the only state here: the newest ones give the current values, a user action picks
 * the ranges for a random change, and the result becomes the snapshots of the next answer. Bond
 * comes first and tension second throughout, and reading relies on that order.
 */
import type { ChatMessage, ChatStat, ParameterSnapshot } from "@/features/storyChat/records";
import { createRandom } from "../../covers/random";
import type { Intent } from "../../seed/stories/StoryWords";

const LEVELS = ["남남", "아는 사이", "신경 쓰이는 사이", "서로의 편", "운명"];
const LEVEL_SIZE = 20;

/**
 * Each level spans 20 points, so 12 gives the first and 47 the third. The cap keeps 100, which
 * would be index 5, in the last one.
 */
const getLevel = (value: number) => LEVELS[Math.min(LEVELS.length - 1, Math.floor(value / LEVEL_SIZE))] ?? "";

type Values = { bond: number; tension: number };
const INITIAL_VALUES: Values = { bond: 12, tension: 30 };

/** Reads the values of the newest answer that has some. */
export function getStatValues(messages: ChatMessage[]): Values {
  // Messages with no snapshots or an empty list are skipped.
  const newest = messages.findLast(({ parameterSnapshots }) => parameterSnapshots?.length);
  const [bond, tension] = newest?.parameterSnapshots ?? [];
  // This tests the snapshot objects, not their numbers, so a value of 0 still counts.
  return bond && tension ? { bond: bond.value, tension: tension.value } : INITIAL_VALUES;
}

const bond = { colorHexCode: "#FF4D83", iconUrl: "/cdn/stats/bond.webp" };
const tension = { colorHexCode: "#6669FF", iconUrl: "/cdn/stats/tension.webp" };

export const describeStats = ({ bond: bondValue, tension: tensionValue }: Values): ChatStat[] => {
  // Start of the current level's range: 47 gives 40 to 60. With the cap, 100 gives 80 to 100
  // instead of 100 to 120.
  const floor = Math.min(LEVELS.length - 1, Math.floor(bondValue / LEVEL_SIZE)) * LEVEL_SIZE;
  return [
    {
      statName: "관계",
      value: bondValue,
      ...bond,
      rangeMinValue: floor,
      rangeMaxValue: floor + LEVEL_SIZE,
      min: 0,
      max: 100,
      levelNames: LEVELS,
    },
    {
      statName: "긴장감",
      value: tensionValue,
      ...tension,
      rangeMinValue: 0,
      rangeMaxValue: 100,
      min: 0,
      max: 100,
      unit: "%",
    },
  ];
};

const clamp = (value: number) => Math.max(0, Math.min(100, Math.round(value)));

export type UserAction = Intent | "attack" | "none";

/** Ranges of random changes. */
const CHANGES: Record<UserAction, Record<keyof Values, [from: number, to: number]>> = {
  touch: { bond: [5, 9], tension: [-8, -2] },
  give: { bond: [4, 7], tension: [-7, -1] },
  say: { bond: [1, 5], tension: [-4, 3] },
  ask: { bond: [1, 4], tension: [-1, 5] },
  act: { bond: [0, 3], tension: [2, 8] },
  refuse: { bond: [-7, -3], tension: [7, 13] },
  attack: { bond: [-12, -6], tension: [8, 15] },
  none: { bond: [0, 2], tension: [1, 6] },
};

/** Calculates the stats after an answer. */
export function changeStats(values: Values, userAction: UserAction, seed: string): ParameterSnapshot[] {
  const { between } = createRandom(`${seed} stats`);
  const change = CHANGES[userAction];
  const next = {
    bond: clamp(values.bond + between(...change.bond)),
    tension: clamp(values.tension + between(...change.tension)),
  };
  const [before, after] = [getLevel(values.bond), getLevel(next.bond)];
  // An unchanged bond gives "down" too, but its level is then the same and the event is dropped
  // below.
  const event = next.bond > values.bond ? "up" : "down";
  const [bondStat, tensionStat] = describeStats(next) as [ChatStat, ChatStat];
  // The difference is taken after clamping: a bond of 97 raised by 7 stops at 100 and reports 3.
  const snapshot = (stat: ChatStat, prevValue: number, name: string): ParameterSnapshot => ({
    name,
    value: stat.value,
    prevValue,
    diff: stat.value - prevValue,
    levelEvent: "none",
    colorHexCode: stat.colorHexCode,
    iconUrl: stat.iconUrl,
    rangeMinValue: stat.rangeMinValue,
    rangeMaxValue: stat.rangeMaxValue,
    unit: stat.unit,
  });
  // Only bond has levels, and its snapshot is named after the level reached: 18 raised by 5 gives
  // 23, the second level, and "up".
  return [
    { ...snapshot(bondStat, values.bond, after), levelEvent: before === after ? "none" : event },
    snapshot(tensionStat, values.tension, tensionStat.statName),
  ];
}
