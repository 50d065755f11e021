/*
 * Registers the HTTP routes for party chats: creating a party, reading its members and messages,
 * sharing it, and a user's talk settings. Lobby, membership and host routes come from their own
 * modules and are registered on the same backend. Requests about an existing party go through
 * small lookup helpers that differ in strictness: `find` needs the party, `findMembership` a
 * membership in any status, and `findJoinedParty` one that is still entered.
 */
import type { PartyChatSettings, PartyMessagePage } from "@/features/partyChat/records";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { paginateMessages } from "../chats/rooms";
import { canOpen } from "../content/access";
import { emojis } from "./actions";
import { hostRoutes } from "./hostRoutes";
import { lobbyRoutes } from "./lobbyRoutes";
import { checkSanction, getSanction, membershipRoutes } from "./membershipRoutes";
import { createMember, getActiveMembers } from "./parties";
import { presentMessages } from "./presentParty";
import { readPartyModel, readProfile, readTitle } from "./readInput";

const createSettings = () => new Map<string, PartyChatSettings["userTalk"]>();

const settingRoutes: Area = ({ world, services: { tavio } }) => {
  const settings = world.part(createSettings);
  const getId = (userId: string) => `party-settings-${userId}`;
  // Nothing is stored until the first change; users without an entry get these defaults.
  const read = (userId: string) => settings.get(userId) ?? { sendEnabled: false, viewEnabled: true };

  tavio.get(
    "/party-chat-settings",
    ({ user }): PartyChatSettings => ({
      _id: getId(user.id),
      userTalk: read(user.id),
    }),
  );
  tavio.patch("/party-chat-settings/:id", ({ user, params, body }) => {
    if (params.id !== getId(user.id)) throw notFound("settings");
    const old = read(user.id);
    // Fields left out keep their old value: sending just `sendEnabled: true` as a first change
    // stores true for both, since viewing is on by default. Sent values other than true are stored
    // as false.
    const { sendEnabled = old.sendEnabled, viewEnabled = old.viewEnabled } = body.userTalk ?? {};
    settings.set(user.id, { sendEnabled: sendEnabled === true, viewEnabled: viewEnabled === true });
  });
};

const PARTY_SIZES = [2, 3, 4, 5];

export const partyChatRoutes: Area = (backend) => {
  const {
    world,
    services: { tavio, gen },
  } = backend;
  lobbyRoutes(backend);
  membershipRoutes(backend);
  hostRoutes(backend);
  settingRoutes(backend);

  const find = (id: string) => {
    const party = world.parties.get(id);
    if (!party) throw notFound("party");
    return party;
  };
  const findMembership = (user: Account, id: string) => {
    const membership = world.parties.findMembership(user.id, id);
    // Answers the same for an unknown party as for one the user has no membership in.
    if (!membership) throw notFound("party");
    return membership;
  };
  gen.post("/party-chats", ({ user, body }) => {
    checkSanction(world);
    const story = world.catalogue.stories.get(body.storyId);
    // A story that the user can't open gets the same answer as one that doesn't exist. The 403
    // below is for stories the user can open but that parties don't allow, including the user's
    // own private ones.
    if (!story || !canOpen(world, user, story)) throw notFound("story");
    if (story.isAdult || story.visibility === "private")
      throw new HttpError(403, "Not for parties", { userMessage: "파티챗을 할 수 없는 스토리예요" });
    if (!PARTY_SIZES.includes(body.maxMemberCount)) throw badRequest("A party has two to five members");
    const host = { userId: user.id, role: "manager", profile: readProfile(body.profile) } as const;
    // The arguments are read before `add` runs, so a refused title or model leaves no party
    // behind.
    const party = world.parties.add({
      story,
      baseSetId: story.startingSets.find(({ baseSetId }) => baseSetId === body.baseSetId)?.baseSetId,
      title: readTitle(body.title),
      maxMemberCount: body.maxMemberCount,
      chatModelId: readPartyModel(body.chatModelId),
      visibility: body.visibility === "linkonly" ? "linkonly" : "public",
      members: [createMember(host)],
    });
    return { partyChatId: party._id };
  });

  gen.get("/party-chats/:id/entered", ({ user, params }) => {
    // Called for its 404 alone. A user without a membership in an existing party is no error and
    // gets false for both flags.
    find(params.id);
    const member = world.parties.findMembership(user.id, params.id)?.member;
    return {
      hasEntered: member?.status === "entered",
      hasBeenKicked: member?.status === "kicked",
      userPartyChatId: member?._id,
    };
  });
  const findJoinedParty = (user: Account, id: string) => {
    const membership = findMembership(user, id);
    // Kicked members keep their membership record, so finding one isn't enough to see the members
    // or the share link.
    if (membership.member.status !== "entered") throw notFound("party");
    return membership.party;
  };
  gen.get("/party-chats/:id/members", ({ user, params }) => ({
    // `information` is for the story only, so other members don't get it.
    members: getActiveMembers(findJoinedParty(user, params.id)).map(
      ({ _id, userId, role, profile: { information, ...profile } }) => ({
        _id,
        userId,
        role,
        profile: userId === user.id ? { ...profile, information } : profile,
      }),
    ),
  }));
  gen.get("/party-chats/:id/messages", ({ user, params, query }): PartyMessagePage => {
    // Uses the looser lookup, so a kicked member can still read the conversation up to their
    // `lastSeenId`. Filtering comes before paging, so pages are cut from messages the member may
    // read.
    const messages = presentMessages(findMembership(user, params.id), query.phase);
    return paginateMessages(messages, query);
  });
  gen.get("/party-chats/:id/share-url", ({ user, params, request }) => ({
    shareUrl: `${request.protocol}://${request.host}/party-chat/${findJoinedParty(user, params.id)._id}`,
  }));
  gen.open.get("/party-chat-emojis", () => ({ emojis }));

  tavio.get("/profile-sanctions/check", ({ query }) =>
    query.sanctionType === "PARTY_CHAT_BLOCK" ? getSanction(world) : { isSanctioned: false },
  );
};
