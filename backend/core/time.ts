import type { World } from "../world";

export const SEOUL_OFFSET_MS = 9 * 60 * 60 * 1000;

const DAY_MS = 24 * 60 * 60 * 1000;

export const daysAgo = (days: number): string => new Date(Date.now() - days * DAY_MS).toISOString();

/** Day ("YYYY-MM-DD") and hour in Seoul, by default of the operator's clock. */
export function getSeoulClock({ operator }: World, moment = operator.state.clock) {
  const time = Date.parse(moment);
  const seoul = new Date((Number.isNaN(time) ? Date.now() : time) + SEOUL_OFFSET_MS);
  return { day: seoul.toISOString().slice(0, 10), hour: seoul.getUTCHours() };
}

/** Formats a day in Seoul, counted from today, as "1월 7일". */
export const formatDay = (daysFromToday: number) =>
  new Date(Date.now() + daysFromToday * DAY_MS).toLocaleDateString("ko-KR", {
    month: "long",
    day: "numeric",
    timeZone: "Asia/Seoul",
  });
