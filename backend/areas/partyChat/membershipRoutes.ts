/*
 * Handles a user's own places in parties: listing, joining, profile changes, pins and leaving,
 * along with the ban that blocks joining. The helpers find and findParty turn ids into records or
 * throw a 404, so the handlers work with existing ones. Joining passes a chain of refusals before
 * join adds the member. Pins and profiles are written directly to the member's record, without a
 * message to the party.
 */
import type { UserPartyChatPage } from "@/features/partyChat/records";
import type { Area } from "../../core/createService";
import { HttpError, notFound, refuse } from "../../core/HttpError";
import { paginate, toIds } from "../../core/input";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { getPlayError } from "../content/access";
import { join, leave } from "./membership";
import { getActiveMembers } from "./parties";
import { presentMembership } from "./presentParty";
import { readNickname, readProfile } from "./readInput";

const DAY_MS = 24 * 60 * 60 * 1000;
const BAN_DAYS = 3;

/** Whether the operator has banned users from parties, and for how long. */
export function getSanction({ operator }: World) {
  if (!operator.state.hasPartyBan) return { isSanctioned: false };
  const startAt = new Date();
  // Counted from the present call, as only a flag is read from the operator's state: asked at noon
  // on Monday, it gives noon on Thursday.
  const endAt = new Date(startAt.getTime() + BAN_DAYS * DAY_MS);
  return {
    isSanctioned: true,
    sanctionDetails: { startAt: startAt.toISOString(), endAt: endAt.toISOString() },
  };
}

export function checkSanction(world: World) {
  if (getSanction(world).isSanctioned)
    throw new HttpError(403, "Barred from parties", { userMessage: "파티챗 이용이 정지되었어요" });
}

export const membershipRoutes: Area = ({ world, services: { gen } }) => {
  const find = (user: Account, id: string) => {
    // The owner is compared along with the id, so somebody else's membership gives the same 404 as
    // an unknown one.
    const membership = world.parties.findMembershipById(user.id, id);
    if (!membership) throw notFound("membership");
    return membership;
  };
  const findParty = (id: string) => {
    const party = world.parties.get(id);
    if (!party || party.status === "deleted") throw notFound("party");
    return party;
  };

  gen.get("/user-party-chats", ({ user, query }): UserPartyChatPage => {
    // Pinned parties come first, the latest pin on top, since ISO times sort as text. Unpinned
    // ones compare as equal, and because sorting is stable they keep the order of their latest
    // messages.
    const memberships = world.parties
      .of(user.id)
      .sort((a, b) => (b.member.pinnedAt ?? "").localeCompare(a.member.pinnedAt ?? ""));
    const { items, nextCursor } = paginate(memberships, query);
    return {
      userPartyChats: items.map((membership) => presentMembership(world, membership, user)),
      nextCursor,
    };
  });
  gen.get("/user-party-chats/:id", ({ user, params }) =>
    presentMembership(world, find(user, params.id), user),
  );

  gen.get("/party-chats/:id/user-party-chats/validation", ({ user, params, query }) => {
    // Nothing is returned: a name is accepted if reading it doesn't throw.
    readNickname(query.nickname, findParty(params.id), user.id);
  });

  gen.post("/user-party-chats", ({ user, body }) => {
    checkSanction(world);
    const party = findParty(body.partyChatId);
    const present = world.parties.findMembership(user.id, party._id);
    // Joining twice returns the existing place. This has to come before the checks for started and
    // full parties, which would otherwise refuse people who are already in.
    if (present?.member.status === "entered") return presentMembership(world, present, user);
    // Places that were left aren't found by the lookup, so one that exists without being "entered"
    // belongs to somebody who was kicked.
    if (present) throw refuse("내보내기를 당한 채팅방에는 입장이 불가능해요", 403);
    const playError = getPlayError(world, user, party.story);
    // Adult stories are refused even if the user could play them alone.
    if (playError || party.story.isAdult) throw refuse(playError ?? "파티챗을 할 수 없는 스토리예요", 403);
    if (party.status === "playing") throw refuse("이미 시작된 파티챗은 입장이 불가능해요", 409);
    // With a maximum of 3, the fourth person is refused as 3 >= 3. Members who left or were kicked
    // don't take up a place.
    if (getActiveMembers(party).length >= party.maxMemberCount)
      throw refuse("최대 인원을 초과한 파티챗은 입장이 불가능해요", 409);
    const profile = readProfile(body.profile, party, user.id);
    const member = join(world, party, { userId: user.id, profile });
    return presentMembership(world, { party, member }, user);
  });
  gen.patch("/user-party-chats/:id", ({ user, params, body }) => {
    const { party, member } = find(user, params.id);
    member.profile = readProfile(body.profile, party, user.id);
  });

  gen.delete("/user-party-chats/:id", ({ user, params }) => leave(world, find(user, params.id)));
  gen.post("/user-party-chats/delete", ({ user, body }) => {
    // Ids that aren't the user's own are dropped silently; the request fails only if none remain.
    const memberships = toIds(body.userPartyChatIds).flatMap(
      (id) => world.parties.findMembershipById(user.id, id) ?? [],
    );
    if (!memberships.length) throw notFound("membership");
    for (const membership of memberships) leave(world, membership);
  });
  gen.post("/user-party-chats/:id/pin", ({ user, params }) => {
    find(user, params.id).member.pinnedAt = new Date().toISOString();
  });
  gen.post("/user-party-chats/:id/unpin", ({ user, params }) => {
    find(user, params.id).member.pinnedAt = null;
  });
};
