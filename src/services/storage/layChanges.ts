/*
 * Merges two parties' edits of one state: a recursive walk compares before with now and copies
 * only the differing fields onto a copy of saved.
 */
import { isEqual } from "es-toolkit/predicate/isEqual";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";

type Fields = Record<string, unknown>;

/** What has changed from `before` to `now`, laid over what somebody else has saved. */
export function layChanges<State extends object>(
  before: State,
  now: State,
  saved: State,
  levels: number,
): State {
  return layFields(before as Fields, now as Fields, saved as Fields, levels) as State;
}

function layFields(before: Fields, now: Fields, saved: Fields, levels: number): Fields {
  // A copy, so the caller's saved object isn't changed. Fields without a local change keep the
  // saved value: before {a:1,b:1}, now {a:2,b:1} and saved {a:1,b:5} give {a:2,b:5}.
  const merged = { ...saved };
  for (const name of new Set([...Object.keys(before), ...Object.keys(now)])) {
    const [old, mine, theirs] = [before[name], now[name], saved[name]];
    if (isEqual(old, mine)) continue;
    // At level 1 an object is replaced whole. Above that it is merged field by field, if all three
    // sides are plain objects.
    const isShared = levels > 1 && [old, mine, theirs].every(isPlainObject);
    if (isShared) merged[name] = layFields(old as Fields, mine as Fields, theirs as Fields, levels - 1);
    else if (mine === undefined) delete merged[name];
    else merged[name] = mine;
  }
  return merged;
}
