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
const BAR_DAYS = 3;

/** Whether people may use parties, and from when to when they may not. */
export function getSanction({ operator }: World) {
  if (!operator.state.barsFromParties) return { isSanctioned: false };
  const startAt = new Date();
  const endAt = new Date(startAt.getTime() + BAR_DAYS * DAY_MS);
  return {
    isSanctioned: true,
    sanctionDetails: { startAt: startAt.toISOString(), endAt: endAt.toISOString() },
  };
}

export function checkSanction(world: World) {
  if (getSanction(world).isSanctioned)
    throw new HttpError(403, "Barred from parties", { userMessage: "파티챗 이용이 정지되었어요" });
}

/** The parties that a person has joined, and how they look there. */
export const membershipRoutes: Area = ({ world, services: { gen } }) => {
  const find = (user: Account, id: string) => {
    const place = world.parties.findMembership(user.id, id);
    if (!place) throw notFound("membership");
    return place;
  };
  const findParty = (id: string) => {
    const party = world.parties.get(id);
    if (!party || party.status === "deleted") throw notFound("party");
    return party;
  };

  gen.get("/user-party-chats", ({ user, query }): UserPartyChatPage => {
    const places = world.parties
      .of(user.id)
      .sort((a, b) => (b.member.pinnedAt ?? "").localeCompare(a.member.pinnedAt ?? ""));
    const { items, nextCursor } = paginate(places, query);
    return { userPartyChats: items.map((place) => presentMembership(world, place, user)), nextCursor };
  });
  gen.get("/user-party-chats/:id", ({ user, params }) =>
    presentMembership(world, find(user, params.id), user),
  );

  gen.get("/party-chats/:id/user-party-chats/validation", ({ user, params, query }) => {
    readNickname(query.nickname, findParty(params.id), user.id);
  });

  gen.post("/user-party-chats", ({ user, body }) => {
    checkSanction(world);
    const party = findParty(body.partyChatId);
    const present = world.parties.findPlace(user.id, party._id);
    if (present?.member.status === "entered") return presentMembership(world, present, user);
    if (present) throw refuse("내보내기를 당한 채팅방에는 입장이 불가능해요", 403);
    const obstacle = getPlayError(world, user, party.story);
    if (obstacle || party.story.isAdult) throw refuse(obstacle ?? "파티챗을 할 수 없는 스토리예요", 403);
    if (party.status === "playing") throw refuse("이미 시작된 파티챗은 입장이 불가능해요", 409);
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
    const places = toIds(body.userPartyChatIds).flatMap(
      (id) => world.parties.findMembership(user.id, id) ?? [],
    );
    // One that is gone already keeps nobody in the others.
    if (!places.length) throw notFound("membership");
    for (const place of places) leave(world, place);
  });
  gen.post("/user-party-chats/:id/pin", ({ user, params }) => {
    find(user, params.id).member.pinnedAt = new Date().toISOString();
  });
  gen.post("/user-party-chats/:id/unpin", ({ user, params }) => {
    find(user, params.id).member.pinnedAt = null;
  });
};
