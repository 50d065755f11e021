import dayjs, { type ConfigType } from "dayjs";

/** Within a day, how long ago something was. A clock that is a little off shows no future. */
export function describeRecent(time: ConfigType): string | undefined {
  const minutes = dayjs().diff(time, "minute");
  if (minutes < 1) return "방금 전";
  if (minutes < 60) return `${minutes}분 전`;
  const hours = dayjs().diff(time, "hour");
  return hours < 24 ? `${hours}시간 전` : undefined;
}
