import type { World } from "../world";
import { SEOUL_OFFSET_MS } from "./SEOUL_OFFSET_MS";

/** Day ("YYYY-MM-DD") and hour in Seoul, by default of the operator's clock. */
export function getSeoulClock({ operator }: World, moment = operator.state.clock) {
  const time = Date.parse(moment);
  const seoul = new Date((Number.isNaN(time) ? Date.now() : time) + SEOUL_OFFSET_MS);
  return { day: seoul.toISOString().slice(0, 10), hour: seoul.getUTCHours() };
}
