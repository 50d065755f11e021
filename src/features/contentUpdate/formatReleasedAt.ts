/*
 * Formats a release time in local time, with dots by default.
 */
import dayjs from "dayjs";

export const formatReleasedAt = (value: string, format = "YYYY.MM.DD") => dayjs(value).format(format);
