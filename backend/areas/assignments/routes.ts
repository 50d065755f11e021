/*
 * Serves a user's badge assignments and pays out the reward for a reached goal. For badges with an
 * action, progress is counted anew from the user's activity, passed through `keepBest` and turned
 * into an `Assignment` by `presentAssignment`. The lists, the single lookup and the claim all use
 * that function, so a claim is judged by the same status a client sees. Claiming records the
 * badge, grants pebbits and then updates the number of earned badges on the profile.
 */
import type { Assignment, AssignmentClaim } from "@/features/assignments/records";
import type { Area } from "../../core/createService";
import { notFound, refuse } from "../../core/HttpError";
import { type BadgeAction, type BadgeType, badges, findBadge } from "../../seed/community/badges";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createAttendance } from "../attendance";
import { createComments } from "../comments/createComments";
import { createEpilogues } from "../endings/epilogues";
import { createReferrals } from "../referral/referrals";
import { createAssignments, getBadgeUrl } from "./assignments";

const isFromUser = ({ role }: { role: string }) => role === "user";

/**
 * The record type demands a counter for each `BadgeAction`, so a new action won't compile without
 * one. Comments and stories are matched by `zorliUid`, the others by the account's `id`.
 */
const COUNTERS: Record<BadgeAction, (world: World, user: Account) => number> = {
  // Adds up the user's own messages over both kinds of chat: 3 in one and 2 in another make 5.
  talk: ({ chats, characterChats }, { id }) =>
    [...chats.of(id), ...characterChats.of(id)].reduce(
      (total, { messages }) => total + (messages as { role: string }[]).filter(isFromUser).length,
      0,
    ),
  ending: (world, { id }) => new Set(world.part(createEpilogues).reachedBy(id)).size,
  like: ({ userActions }, { id }) => userActions.of(id, "like").length,
  comment: (world, { zorliUid }) => world.part(createComments).countBy(zorliUid),
  attendance: (world, { id }) => world.part(createAttendance).count(id),
  story: ({ catalogue }, user) =>
    [...catalogue.stories.values()].filter(
      ({ zorliUid, visibility }) => zorliUid === user.zorliUid && visibility === "public",
    ).length,
  friend: (world, { id }) => world.part(createReferrals).by(id).length,
};

/** Counts a user's actions of one kind. */
const countActions = (world: World, user: Account, action: BadgeAction) => COUNTERS[action](world, user);

/** A badge with the user's progress. */
function presentAssignment(world: World, user: Account, type: BadgeType): Assignment | undefined {
  const badge = findBadge(type);
  if (!badge) return undefined;
  const { id, title, description, picture, rank, colors = [], action, goal, pebbits } = badge;
  const assignments = world.part(createAssignments);
  const earnedAt = assignments.earnedAt(user.id, type);
  // The result of `keepBest` counts here, not the fresh number. Badges without an action stay at
  // 0.
  const count = action ? assignments.keepBest(user.id, action, countActions(world, user, action)) : 0;
  // With a goal of 10, a count of 12 is ready and shown as 10, while 4 is challenging. An earned
  // badge shows the full goal whatever the count.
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

/**
 * 3 of 10 gives 0.3. The defaults keep a missing number from turning the result into NaN, which
 * would upset the sort order.
 */
const getProgress = ({ currentCount = 0, goalCount = 1 }: Assignment) => currentCount / goalCount;

/** Badges that aren't earned yet, highest progress first. */
function listOpen(world: World, user: Account): Assignment[] {
  const assignments = world.part(createAssignments);
  return (Object.keys(badges) as BadgeType[])
    .filter((type) => findBadge(type)?.action && !assignments.earnedAt(user.id, type))
    .flatMap((type) => presentAssignment(world, user, type) ?? [])
    .sort((a, b) => getProgress(b) - getProgress(a));
}

const REWARD_DAYS = 30;

export const assignmentRoutes: Area = ({ world, services: { tavio, cash } }) => {
  const assignments = world.part(createAssignments);

  tavio.get("/assignments", ({ user, query }) => {
    const page = Math.max(1, Number(query.page) || 1);
    // A missing, zero or unreadable limit becomes 10, a negative one 1, and 500 becomes 100.
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 10));
    const listed =
      query.status === "success"
        ? assignments.earnedBy(user.id).flatMap((type) => presentAssignment(world, user, type) ?? [])
        : listOpen(world, user);
    return { assignments: listed.slice((page - 1) * limit, page * limit) };
  });

  tavio.get("/assignments/:assignmentId", ({ user, params }) => {
    // The path carries the badge's `id`, while the claim below sends its type.
    const type = (Object.keys(badges) as BadgeType[]).find((each) => badges[each].id === params.assignmentId);
    const assignment = type && presentAssignment(world, user, type);
    if (!assignment) throw notFound("assignment");
    return assignment;
  });

  cash.post("/pebbits", ({ user, body }): AssignmentClaim => {
    const assignment = findBadge(body.type) && presentAssignment(world, user, body.type);
    if (!assignment) throw notFound("assignment");
    if (assignment.status === "success") throw refuse("이미 받은 보상이에요", 409);
    if (assignment.status !== "ready") throw refuse("아직 목표를 채우지 못했어요", 409);
    // Recorded before the grant, so that a repeated claim meets the 409 above instead of being
    // paid twice.
    assignments.earn(user.id, body.type);
    const expiredAt = new Date(Date.now() + REWARD_DAYS * 24 * 60 * 60 * 1000).toISOString();
    world.wallets.grant(
      user.id,
      assignment.pebbitQuantity ?? 0,
      `배지 보상 · ${assignment.title}`,
      expiredAt,
    );
    // The profile keeps its own number of earned badges, recounted after `earn` so that it
    // includes the new one.
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (profile) {
      const successAssignmentsCount = assignments.earnedBy(user.id).length;
      world.profiles.save({ ...profile, successAssignmentsCount });
    }
    return { cash: { expiredAt } };
  });
};
