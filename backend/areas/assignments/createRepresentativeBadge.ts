/*
 * Builds the badge shown on a profile from its seeded description and the date it was earned.
 */
import type { RepresentativeBadge } from "@/features/userProfile/records";
import { findBadge } from "../../seed/community/badges";
import { getBadgeUrl } from "./getBadgeUrl";

/** Badge for a user's profile. */
export function createRepresentativeBadge(
  type: string | undefined,
  receivedAt: string,
): RepresentativeBadge | null {
  const badge = findBadge(type);
  // An undefined or unknown type gives null, and colors default to an empty list.
  if (!badge) return null;
  const { picture, rank, title, colors = [], description } = badge;
  return { url: getBadgeUrl(picture), title, titleColors: colors, rank, description, receivedAt };
}
