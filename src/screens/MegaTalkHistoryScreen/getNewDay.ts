import dayjs from "dayjs";

const getDay = (date: string) => dayjs(date).format("YYYY-MM-DD");

/** The day of a row that begins one, else nothing. */
export function getNewDay(dates: string[], index: number): string | undefined {
  const [day, before] = [dates[index], dates[index - 1]].map((date) => date && getDay(date));
  return day === before ? undefined : day;
}
