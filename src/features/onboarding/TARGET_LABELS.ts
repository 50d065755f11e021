import type { UserProfile } from "@/features/userProfile/records";

/** For whom works are, as analytics hear it. */
export const TARGET_LABELS: Record<NonNullable<UserProfile["target"]>, string> = {
  all: "전체",
  female: "여성향",
  male: "남성향",
};
