/*
 * Turns nullable times into text.
 */
import dayjs from "dayjs";

export const formatDate = (time: string | null) => (time ? dayjs(time).format("YYYY-MM-DD HH:mm:ss") : "-");

/**
 * Rounds down to whole units: 90 minutes gives 1시간 전, 1500 gives 1일 전; null gives no text.
 */
export function formatRelativeTime(time: string | null): string {
  if (!time) return "";
  const minutes = dayjs().diff(time, "minute");
  if (minutes < 60) return `(${minutes}분 전)`;
  return minutes < 1440 ? `(${Math.floor(minutes / 60)}시간 전)` : `(${Math.floor(minutes / 1440)}일 전)`;
}
