import dayjs, { type ConfigType } from "dayjs";

/** A birth date as forms and the server write it. */
export function getBirth(date: ConfigType) {
  const day = dayjs(date);
  return { year: String(day.year()), month: day.format("MM"), day: day.format("DD") };
}
