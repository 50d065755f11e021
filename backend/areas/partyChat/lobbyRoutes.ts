import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import { fileReport, readReport } from "../reports";
import { listParties } from "./listParties";
import { lobbyBanners } from "./lobbyBanners";
import { presentParty } from "./presentParty";

const ROOM_REASONS = ["invalid_title", "spam", "illegal", "etc"];
const MEMBER_REASONS = ["profanity", "hate_speech", "spam", "illegal", "etc"];

/** What the lobby and invitations show, to guests as well. */
export const lobbyRoutes: Area = ({ world, services: { gen, tavio } }) => {
  tavio.open.get("/banners", ({ query }) => ({ banners: query.home === "partyChat" ? lobbyBanners : [] }));

  gen.open.get("/party-chats", ({ user, query }) => {
    const found = listParties(world, user, query);
    // A story's few parties come at once.
    if (query.storyId !== undefined) return { partyChats: found };
    const { items, nextCursor } = paginate(found, query, 10);
    return { partyChats: items, nextCursor };
  });

  gen.open.get("/party-chats/:id", ({ user, params }) => {
    const party = world.parties.get(params.id);
    if (!party) throw notFound("party");
    return presentParty(world, party, user);
  });

  tavio.post("/party-chat-reports", ({ user, body }) => {
    const party = world.parties.get(body.partyChatId);
    if (!party) throw notFound("party");
    const isAboutRoom = body.type === "partyChat";
    const target = party.members.find(({ userId }) => userId === body.targetUserId);
    if (!isAboutRoom && !target) throw notFound("member");
    fileReport(world, {
      by: user.id,
      about: `party-chats/${party._id}${isAboutRoom ? "" : `/members/${target?.userId}`}`,
      ...readReport(body, isAboutRoom ? ROOM_REASONS : MEMBER_REASONS),
    });
  });
};
