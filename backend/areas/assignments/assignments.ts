/*
 * Remembers which badges each user has earned and when, and the highest count they reached for
 * each kind of action. Both live in memory in the store made by `createAssignments`. `changeBadge`
 * asks that store for the earning date and passes it on to `createRepresentativeBadge`, which
 * builds what a profile shows.
 */
import type { RepresentativeBadge, UserProfile } from "@/features/userProfile/records";
import { HttpError } from "../../core/HttpError";
import { type BadgeType, findBadge, firstEarned, wornBadges } from "../../seed/community/badges";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";

export const getBadgeUrl = (picture: string) => `/cdn/badges/${picture}.webp`;

/** Badge for a user's profile. */
export function createRepresentativeBadge(
  type: string | undefined,
  receivedAt: string,
): RepresentativeBadge | null {
  const badge = findBadge(type);
  // A missing or unknown type simply means no badge.
  if (!badge) return null;
  const { picture, rank, title, colors = [], description } = badge;
  return { url: getBadgeUrl(picture), title, titleColors: colors, rank, description, receivedAt };
}

const DAY_MS = 24 * 60 * 60 * 1000;
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();

/** Earned badges by user, with their dates. */
export function createAssignments() {
  // The last entry replaces a worn badge of the same user, as later keys win in a Map. Its dates
  // are 4, 13, 22 and so on days ago, so `firstEarned` runs from latest to oldest.
  const earned = new Map<string, Map<string, string>>([
    ...Object.entries(wornBadges).map(([person, type]): [string, Map<string, string>] => [
      `user-${person}`,
      new Map([[type, daysAgo(90)]]),
    ]),
    ["user-jiu", new Map(firstEarned.map((type, index) => [type as string, daysAgo(4 + 9 * index)]))],
  ]);
  // The fallback Map isn't stored, so `earn` has to set a new one.
  const of = (userId: string) => earned.get(userId) ?? new Map<string, string>();
  const best = new Map<string, number>();
  return {
    earnedAt: (userId: string, type: string) => of(userId).get(type),
    /** The latest first. */
    earnedBy: (userId: string) =>
      [...of(userId)].sort(([, a], [, b]) => b.localeCompare(a)).map(([type]) => type as BadgeType),
    // Earning a badge again replaces its date instead of adding a second entry.
    earn: (userId: string, type: string) =>
      earned.set(userId, new Map([...of(userId), [type, new Date().toISOString()]])),
    /** Returns the highest count so far, since deleted chats and likes still count. */
    keepBest(userId: string, action: string, count: number): number {
      const key = `${userId} ${action}`;
      // After a count of 10, a count of 7 still returns 10.
      const most = Math.max(count, best.get(key) ?? 0);
      best.set(key, most);
      return most;
    },
  };
}

/** Selects an earned badge. Null removes it, undefined changes nothing. */
export function changeBadge(
  world: World,
  user: Account,
  type: unknown,
): Pick<UserProfile, "representativeBadge"> | undefined {
  // Both checks must come before `String(type)`, which would turn these values into the names of
  // badges nobody has.
  if (type === undefined) return undefined;
  if (type === null) return { representativeBadge: null };
  const earnedAt = world.part(createAssignments).earnedAt(user.id, String(type));
  if (!earnedAt) throw new HttpError(400, "Not earned", { userMessage: "아직 얻지 못한 배지예요" });
  return { representativeBadge: createRepresentativeBadge(String(type), earnedAt) };
}
