import dayjs, { type ConfigType } from "dayjs";
import { describeRecent } from "./describeRecent";

/** How long ago something was, and from eight days on its date. */
export function getFormatUpdateAtV2(time: ConfigType): string {
  const days = dayjs().diff(time, "day");
  return describeRecent(time) ?? (days < 8 ? `${days}일 전` : dayjs(time).format("YYYY.MM.DD"));
}
