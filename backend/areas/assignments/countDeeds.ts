/*
 * Counts a user's actions from the stores that hold them, with one counter for each `Deed`. The
 * counts describe the present, so they can fall when a chat or like is removed.
 * `presentAssignment` passes them through `keepBest` to even that out.
 */
import type { Deed } from "../../seed/community/badges";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createAttendance } from "../attendance/createAttendance";
import { createComments } from "../comments/createComments";
import { createEpilogues } from "../endings/createEpilogues";
import { createReferrals } from "../referral/createReferrals";

/**
 * Replies from characters don't count as talking.
 */
const isFromReader = ({ role }: { role: string }) => role === "user";

const COUNTERS: Record<Deed, (world: World, user: Account) => number> = {
  talk: ({ chats, characterChats }, { id }) =>
    [...chats.of(id), ...characterChats.of(id)].reduce(
      (total, { messages }) => total + (messages as { role: string }[]).filter(isFromReader).length,
      0,
    ),
  // Reaching the same ending twice counts once.
  ending: (world, { id }) => new Set(world.part(createEpilogues).reachedBy(id)).size,
  like: ({ marks }, { id }) => marks.of(id, "like").length,
  comment: (world, { zorliUid }) => world.part(createComments).countBy(zorliUid),
  attendance: (world, { id }) => world.part(createAttendance).count(id),
  // Only public stories count, so hiding one lowers the number.
  story: ({ catalogue }, user) =>
    [...catalogue.stories.values()].filter(
      ({ zorliUid, visibility }) => zorliUid === user.zorliUid && visibility === "public",
    ).length,
  friend: (world, { id }) => world.part(createReferrals).by(id).length,
};

/** Counts a user's actions of one kind. */
export const countDeeds = (world: World, user: Account, deed: Deed) => COUNTERS[deed](world, user);
