import { intersection, maxBy } from "es-toolkit";
import type { World } from "../../world";

/** By work: each event of its newest version in all its wordings, the newest first. */
const createWordings = () => new Map<string, string[][]>();

const cutPairs = (text: string) => Array.from(text, (_letter, index) => text.slice(index, index + 2));

function findAlike(text: string, others: string[]) {
  const pairs = cutPairs(text);
  return maxBy(others, (other) => {
    const own = cutPairs(other);
    return intersection(pairs, own).length / (pairs.length + own.length);
  });
}

/** Gives each event with what it was before: one that is gone and one that is new are the same if no other is more alike. */
export function followEvents(world: World, workId: string, events: string[]): string[][] {
  const all = world.part(createWordings);
  const before = all.get(workId) ?? [];
  const known = before.map(([text = ""]) => text);
  const gone = known.filter((text) => !events.includes(text));
  const added = events.filter((text) => !known.includes(text));
  const findEarlier = (event: string) => {
    if (known.includes(event)) return event;
    const earlier = findAlike(event, gone);
    return earlier !== undefined && findAlike(earlier, added) === event ? earlier : undefined;
  };
  const wordings = events.map((event) => {
    const earlier = before[known.indexOf(findEarlier(event) ?? "")] ?? [];
    return [event, ...earlier.filter((text) => text !== event)];
  });
  all.set(workId, wordings);
  return wordings;
}
