import dayjs, { type ConfigType } from "dayjs";

/** Within a day, how long ago something was. A clock that is a little off shows no future. */
function describeRecent(time: ConfigType): string | undefined {
  const minutes = dayjs().diff(time, "minute");
  if (minutes < 1) return "방금 전";
  if (minutes < 60) return `${minutes}분 전`;
  const hours = dayjs().diff(time, "hour");
  return hours < 24 ? `${hours}시간 전` : undefined;
}

/** How long ago something was, and from two days on its date. */
export function getFormatUpdateAt(time: ConfigType): string {
  const recent = describeRecent(time);
  if (recent) return recent;
  if (dayjs().diff(time, "day") < 2) return "1일 전";
  return dayjs(time).format(dayjs().isSame(time, "year") ? "M월 D일" : "YYYY년 M월 D일");
}

/** How long ago something was, and from eight days on its date. */
export function getFormatUpdateAtV2(time: ConfigType): string {
  const days = dayjs().diff(time, "day");
  return describeRecent(time) ?? (days < 8 ? `${days}일 전` : dayjs(time).format("YYYY.MM.DD"));
}

/** A birth date as forms and the server write it. */
export function getBirth(date: ConfigType) {
  const day = dayjs(date);
  return { year: String(day.year()), month: day.format("MM"), day: day.format("DD") };
}

const format = (time: ConfigType) => dayjs(time).format("M월 D일");

export const getPartyChatSanctionMessage = ({ startAt, endAt }: { startAt: ConfigType; endAt: ConfigType }) =>
  `파티챗 이용이 정지되어\n${format(startAt)} ~ ${format(endAt)} 자정까지 파티챗 이용이 불가능합니다.`;

const two = (value: number) => String(value).padStart(2, "0");
const positive = (value: number) => Math.max(0, value);

export function formatTimeInSeconds(seconds: number): string {
  const left = positive(seconds);
  return `${two(Math.floor(left / 60))}:${two(Math.floor(left % 60))}`;
}

export function formatTimeInCentiseconds(centiseconds: number): string {
  const left = positive(centiseconds);
  return `${two(Math.floor(left / 100))}:${two(Math.floor(left % 100))}`;
}

export function getRemainingSeconds(moment: string | number | Date): number {
  const left = Math.floor((new Date(moment).getTime() - Date.now()) / 1000);
  return Number.isNaN(left) ? 0 : positive(left);
}

export function getCountdownParts(seconds: number) {
  const left = positive(seconds);
  return {
    hours: two(Math.floor(left / 3600)),
    minutes: two(Math.floor((left % 3600) / 60)),
    seconds: two(Math.floor(left % 60)),
  };
}

export function formatTimeAsCountdown(seconds: number): string {
  const { hours, minutes, seconds: rest } = getCountdownParts(seconds);
  return `${hours} : ${minutes} : ${rest}`;
}
