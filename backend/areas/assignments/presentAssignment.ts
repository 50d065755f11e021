/*
 * Combines a badge's description with the user's progress and lists the badges that are still
 * open. The current count comes from `countDeeds` and is raised to the best one so far, so
 * presenting a badge also updates that record. An earning date overrides the count.
 */
import type { Assignment } from "@/features/assignments/records";
import { type BadgeType, badges, findBadge } from "../../seed/community/badges";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { countDeeds } from "./countDeeds";
import { createAssignments } from "./createAssignments";
import { getBadgeUrl } from "./getBadgeUrl";

/** A badge with the user's progress. */
export function presentAssignment(world: World, user: Account, type: BadgeType): Assignment | undefined {
  const badge = findBadge(type);
  if (!badge) return undefined;
  const { id, title, description, picture, rank, colors = [], deed, goal, pebbits } = badge;
  const assignments = world.part(createAssignments);
  const earnedAt = assignments.earnedAt(user.id, type);
  // Badges without a deed have nothing to count and stay at 0.
  const count = deed ? assignments.keepBest(user.id, deed, countDeeds(world, user, deed)) : 0;
  // With a goal of 5, a count of 4 is "challenging" and 5 is "ready". A count of 7 is still shown
  // as 5.
  const openStatus = count >= goal ? "ready" : "challenging";
  return {
    _id: id,
    type,
    title,
    description,
    status: earnedAt ? "success" : openStatus,
    currentCount: earnedAt ? goal : Math.min(count, goal),
    goalCount: goal,
    pebbitQuantity: pebbits,
    badgeUrl: getBadgeUrl(picture),
    badgeRank: rank,
    badgeTitleColors: colors,
    ...(earnedAt && { updatedAt: earnedAt }),
  };
}

const getProgress = ({ currentCount = 0, goalCount = 1 }: Assignment) => currentCount / goalCount;

/** Badges that aren't earned yet, highest progress first. */
export function listOpen(world: World, user: Account): Assignment[] {
  const assignments = world.part(createAssignments);
  // Badges without a deed are left out. Those ready to claim have a progress of 1 and come first.
  return (Object.keys(badges) as BadgeType[])
    .filter((type) => findBadge(type)?.deed && !assignments.earnedAt(user.id, type))
    .flatMap((type) => presentAssignment(world, user, type) ?? [])
    .sort((a, b) => getProgress(b) - getProgress(a));
}
