import type { BadgeRank } from "@/features/userProfile/records";

/** A challenge with its badge and its reward. */
export type Assignment = {
  _id?: string;
  /** Its kind: what a claim and the profile name it by. */
  type?: string;
  title?: string;
  description?: string;
  /** "ready": the goal is met, the reward not yet claimed. */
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

/** What a claim answers: until when its pebbits can be used. */
export type AssignmentClaim = { cash?: { expiredAt?: string } };
