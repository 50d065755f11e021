/*
 * Turns the requested badge type into the profile fields to change. The stored earning date
 * decides whether the badge may be selected and is also shown with it.
 */
import type { UserProfile } from "@/features/userProfile/records";
import { HttpError } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createAssignments } from "./createAssignments";
import { createRepresentativeBadge } from "./createRepresentativeBadge";

/** Selects an earned badge. Null removes it, undefined changes nothing. */
export function changeBadge(
  world: World,
  user: Account,
  type: unknown,
): Pick<UserProfile, "representativeBadge"> | undefined {
  // Undefined means the request didn't mention the badge, so it is kept apart from null.
  if (type === undefined) return undefined;
  if (type === null) return { representativeBadge: null };
  const earnedAt = world.part(createAssignments).earnedAt(user.id, String(type));
  if (!earnedAt) throw new HttpError(400, "Not earned", { userMessage: "아직 얻지 못한 배지예요" });
  return { representativeBadge: createRepresentativeBadge(String(type), earnedAt) };
}
