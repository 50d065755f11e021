/*
 * Writes a day in Korean: "2027-01-31" becomes "2027년 01월 31일", an empty text the prompt to
 * choose.
 */
import dayjs from "dayjs";

export const tellDay = (day: string) => (day ? dayjs(day).format("YYYY년 MM월 DD일") : "날짜 선택");
