import type { World } from "../world";
import { SEOUL_OFFSET_MS } from "./SEOUL_OFFSET_MS";

/** The day ("YYYY-MM-DD") and the hour in Seoul at a moment: now, by the operator's clock. */
export function getSeoulClock({ operator }: World, moment = operator.state.clock) {
  const set = Date.parse(moment);
  const seoul = new Date((Number.isNaN(set) ? Date.now() : set) + SEOUL_OFFSET_MS);
  return { day: seoul.toISOString().slice(0, 10), hour: seoul.getUTCHours() };
}
