/*
 * Serves the lobby: banners, lists of parties, single parties and reports. The reading routes are
 * open, so their user may be undefined, and parties pass through presentParty with that viewer
 * before they are returned. Lists are filtered first and cut into pages afterwards. A report needs
 * an existing party, and an existing member if it is about one, before it is filed.
 */
import type { HeroBanner } from "@/features/home/records";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canOpen } from "../content/access";
import { fileReport, readReport } from "../reports";
import type { Party } from "./parties";
import { presentParty } from "./presentParty";

/**
 * In each banner, contentSourceId and the end of appLink name the same story, so they have to
 * change together.
 */
const lobbyBanners: HeroBanner[] = [
  {
    _id: "banner-party-together",
    type: "Tavio",
    title: "한 이야기에 다섯 명까지",
    description: "각자 한마디씩 보태면\n이야기가 모두에게 대답해요",
    imageUrl: "/cdn/tavio/graphics/partychat/banner-together.webp",
    tags: ["#파티챗", "#초대링크"],
    appLink: "zorlicharacter://info/zombie-stew",
    contentSourceId: "zombie-stew",
  },
  {
    _id: "banner-party-helpline",
    type: "CharacterRecommend",
    title: "무림맹 고객센터입니다",
    description: "복수 접수는 한 명, 부채질은 네 명\n혼자 받기엔 전화가 너무 많아요",
    imageUrl: "/cdn/stories/murim-helpline/square.webp",
    portraitImageUrl: "/cdn/stories/murim-helpline/art.webp",
    tags: ["#무협", "#여럿이"],
    appLink: "zorlicharacter://info/murim-helpline",
    contentSourceId: "murim-helpline",
  },
  {
    _id: "banner-party-uncle",
    type: "CharacterRecommend",
    title: "가족 단톡방에 모르는 삼촌이 있다",
    description: "같이 읽는 사람이 다섯인데\n방금 여섯 명이 대답했다",
    imageUrl: "/cdn/stories/unknown-uncle/square.webp",
    portraitImageUrl: "/cdn/stories/unknown-uncle/art.webp",
    tags: ["#미스터리", "#단톡방"],
    appLink: "zorlicharacter://info/unknown-uncle",
    contentSourceId: "unknown-uncle",
  },
];

type Filter = { storyId?: string; genreIds?: string };

/** Public parties that the viewer can open. The list of a story includes started ones. */
function listParties(world: World, viewer: Account | undefined, { storyId, genreIds }: Filter) {
  // Anything but a string means no genre filter; "a,b" becomes ["a", "b"].
  const genres = typeof genreIds === "string" ? genreIds.split(",") : undefined;
  // Deleted parties pass neither branch: without a story id the status must be "waiting", and with
  // one they are excluded explicitly. canOpen comes last, so it runs only for parties that meet
  // the other conditions.
  const isShown = ({ status, visibility, story }: Party) =>
    visibility === "public" &&
    (storyId === undefined ? status === "waiting" : status !== "deleted" && storyId === story._id) &&
    (!genres || genres.includes(story.genre._id)) &&
    canOpen(world, viewer, story);
  // The order of all(), newest first, is kept, and the pages follow it.
  return world.parties
    .all()
    .filter(isShown)
    .map((party) => presentParty(world, party, viewer));
}

/**
 * The lists overlap, but a title can only be wrong for a room, and profanity or hate speech is
 * only reported of a person.
 */
const ROOM_REASONS = ["invalid_title", "spam", "illegal", "etc"];
const MEMBER_REASONS = ["profanity", "hate_speech", "spam", "illegal", "etc"];

/** Available to guests. */
export const lobbyRoutes: Area = ({ world, services: { gen, tavio } }) => {
  // Other places get an empty list instead of an error.
  tavio.open.get("/banners", ({ query }) => ({ banners: query.home === "partyChat" ? lobbyBanners : [] }));

  gen.open.get("/party-chats", ({ user, query }) => {
    const found = listParties(world, user, query);
    // The list of a story has one page.
    if (query.storyId !== undefined) return { partyChats: found };
    const { items, nextCursor } = paginate(found, query, 10);
    return { partyChats: items, nextCursor };
  });

  gen.open.get("/party-chats/:id", ({ user, params }) => {
    // Private and ended parties are found as well, because invitations lead here. What the viewer
    // gets to see of them is up to presentParty.
    const party = world.parties.get(params.id);
    if (!party) throw notFound("party");
    return presentParty(world, party, user);
  });

  tavio.post("/party-chat-reports", ({ user, body }) => {
    const party = world.parties.get(body.partyChatId);
    if (!party) throw notFound("party");
    // Any other type counts as a report about a member and therefore needs a target.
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
