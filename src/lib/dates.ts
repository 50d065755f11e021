/*
 * Turns moments into Korean texts and durations into clock digits. Relative times go through
 * formatTimeAgo, whose two exported users differ in when a date replaces the count of days and in
 * how that date is written. The countdown functions work on plain numbers and show negative ones
 * as zero.
 */
import dayjs, { type ConfigType } from "dayjs";

/** The time since `time`, or its date from `maxDays` days on. Times slightly in the future count as now. */
function formatTimeAgo(time: ConfigType, maxDays: number, dateFormat: string): string {
  const now = dayjs();
  // The difference loses its fraction, so 59 minutes and 59 seconds count as 59. A future time
  // gives zero or less and lands in the first case.
  const minutes = now.diff(time, "minute");
  if (minutes < 1) return "방금 전";
  if (minutes < 60) return `${minutes}분 전`;
  const hours = now.diff(time, "hour");
  if (hours < 24) return `${hours}시간 전`;
  const days = now.diff(time, "day");
  // With `maxDays` 2, 47 hours ago reads as one day and 48 hours ago as a date.
  return days < maxDays ? `${days}일 전` : dayjs(time).format(dateFormat);
}

/**
 * The year is left out only when it is the current one.
 */
export const getFormatUpdateAt = (time: ConfigType) =>
  formatTimeAgo(time, 2, dayjs().isSame(time, "year") ? "M월 D일" : "YYYY년 M월 D일");

export const getFormatUpdateAtV2 = (time: ConfigType) => formatTimeAgo(time, 8, "YYYY.MM.DD");

/**
 * Gives the local day, whereas toISOString would give the UTC day, which can be a neighbouring
 * one.
 */
export const toIsoDate = (date: Date) => dayjs(date).format("YYYY-MM-DD");

/** A birth date in the format of forms and requests. */
export function getBirth(date: ConfigType) {
  // dayjs counts months from 0, so the month is taken through format, which also pads it.
  const day = dayjs(date);
  return { year: String(day.year()), month: day.format("MM"), day: day.format("DD") };
}

const formatDay = (time: ConfigType) => dayjs(time).format("M월 D일");

export const getPartyChatSanctionMessage = ({ startAt, endAt }: { startAt: ConfigType; endAt: ConfigType }) =>
  `파티챗 이용이 정지되어\n${formatDay(startAt)} ~ ${formatDay(endAt)} 자정까지 파티챗 이용이 불가능합니다.`;

const pad = (value: number) => String(value).padStart(2, "0");

export function formatTimeInSeconds(seconds: number): string {
  const left = Math.max(0, seconds);
  return `${pad(Math.floor(left / 60))}:${pad(Math.floor(left % 60))}`;
}

/**
 * 1234 gives "12:34", seconds and hundredths.
 */
export function formatTimeInCentiseconds(centiseconds: number): string {
  const left = Math.max(0, centiseconds);
  return `${pad(Math.floor(left / 100))}:${pad(Math.floor(left % 100))}`;
}

export function getRemainingSeconds(moment: string | number | Date): number {
  const left = Math.floor((new Date(moment).getTime() - Date.now()) / 1000);
  // NaN from an unreadable moment has to be caught first, as Math.max would return it.
  return Number.isNaN(left) ? 0 : Math.max(0, left);
}

/**
 * 3725 seconds give "01", "02" and "05".
 */
export function getCountdownParts(seconds: number) {
  const left = Math.max(0, seconds);
  return {
    hours: pad(Math.floor(left / 3600)),
    minutes: pad(Math.floor((left % 3600) / 60)),
    seconds: pad(Math.floor(left % 60)),
  };
}

export function formatTimeAsCountdown(seconds: number): string {
  const { hours, minutes, seconds: rest } = getCountdownParts(seconds);
  return `${hours} : ${minutes} : ${rest}`;
}
