import type { UserPartyChat, UserPartyChatPage } from "@/features/partyChat/records";
import type { Area } from "../../core/Area";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/paginate";
import type { Account } from "../accounts/accounts";
import { putPinnedFirst } from "../chats/putPinnedFirst";
import { createMemberships, type Membership } from "./createMemberships";
import { presentParty } from "./presentParty";

/** The parties that a person has joined. */
export const membershipRoutes: Area = ({ world, services: { gen } }) => {
  const memberships = world.part(createMemberships);
  const find = (user: Account, id: string) => {
    const membership = memberships.of(user.id).find(({ _id }) => _id === id);
    if (!membership) throw notFound("membership");
    return membership;
  };
  const present = (user: Account, { party, ...membership }: Membership): UserPartyChat[] => {
    const story = world.catalogue.stories.get(party.storyId);
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (!story || !profile) return [];
    const isHost = party.host === user.zorliUid;
    return [
      {
        ...membership,
        partyChatId: party.id,
        partyChat: presentParty(world, party, story, user),
        role: isHost ? "manager" : "member",
        status: "entered",
        turnStatus: "none",
        profile: { nickname: profile.nickname, profileImageUrl: profile.profileImage?.w200 ?? "" },
      },
    ];
  };

  gen.get("/user-party-chats", ({ user, query }): UserPartyChatPage => {
    const { items, nextCursor } = paginate(putPinnedFirst(memberships.of(user.id)), query);
    return { userPartyChats: items.flatMap((membership) => present(user, membership)), nextCursor };
  });
  gen.delete("/user-party-chats/:id", ({ user, params }) => memberships.end(find(user, params.id)));
  gen.post("/user-party-chats/:id/pin", ({ user, params }) => {
    find(user, params.id).pinnedAt = new Date().toISOString();
  });
  gen.post("/user-party-chats/:id/unpin", ({ user, params }) => {
    find(user, params.id).pinnedAt = null;
  });
};
