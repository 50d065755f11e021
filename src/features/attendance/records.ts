import type { Story } from "@/features/content/records";

export type AttendanceResult = { cash?: { expiredAt?: string } };

/** One popular story, or two to choose from. */
export type AttendanceRecommendation = { story?: Story; stories?: Story[] };
