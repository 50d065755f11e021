import type { BadgeRank } from "@/features/userProfile/records";

export type Assignment = {
  _id?: string;
  /** Identifies the badge in claims and in the profile. */
  type?: string;
  title?: string;
  description?: string;
  /** "ready": the goal is reached, the reward not yet claimed. */
  status?: "challenging" | "ready" | "success";
  currentCount?: number;
  goalCount?: number;
  pebbitQuantity?: number;
  badgeUrl?: string;
  badgeRank?: BadgeRank;
  badgeTitleColors?: string[];
  updatedAt?: string;
};

export type AssignmentPage = { assignments?: Assignment[] };

/** Response of a claim: when the granted pebbits expire. */
export type AssignmentClaim = { cash?: { expiredAt?: string } };
