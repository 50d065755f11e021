const DAY_MS = 24 * 60 * 60 * 1000;

/** "1월 7일", so many days from today in Korea. */
export const tellDay = (daysFromToday: number) =>
  new Date(Date.now() + daysFromToday * DAY_MS).toLocaleDateString("ko-KR", {
    month: "long",
    day: "numeric",
    timeZone: "Asia/Seoul",
  });
