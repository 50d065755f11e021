import dayjs, { type ConfigType } from "dayjs";
import { describeRecent } from "./describeRecent";

/** How long ago something was, and from two days on its date. */
export function getFormatUpdateAt(time: ConfigType): string {
  const recent = describeRecent(time);
  if (recent) return recent;
  if (dayjs().diff(time, "day") < 2) return "1일 전";
  return dayjs(time).format(dayjs().isSame(time, "year") ? "M월 D일" : "YYYY년 M월 D일");
}
