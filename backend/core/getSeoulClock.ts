import type { World } from "../world";

const SEOUL_OFFSET_MS = 9 * 60 * 60 * 1000;

/** The day ("YYYY-MM-DD") and the hour in Seoul, by the operator's clock. */
export function getSeoulClock({ operator }: World) {
  const set = Date.parse(operator.state.clock);
  const seoul = new Date((Number.isNaN(set) ? Date.now() : set) + SEOUL_OFFSET_MS);
  return { day: seoul.toISOString().slice(0, 10), hour: seoul.getUTCHours() };
}
