/*
 * Lists, adds and clears a user's blocks. Blocked authors and hashtags are kept in `createBlocks`,
 * blocked works in `world.userActions`, and `lists` brings the four kinds into one shape.
 * `readType` checks the requested kind against the keys of `lists`, so reading and clearing accept
 * the same ones. Blocking an author also ends the follow and removes the chats with their works.
 */
import type { BlockCategory, BlockedItem } from "@/features/blocks/records";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { createFollows } from "../follows";
import { describeAuthor } from "../profiles/profiles";
import { createBlocks } from "./blocks";

const PAGE = 10;
const MAX_TAGS = 10;
const TAG_LENGTH = 10;

export const blockRoutes: Area = ({ world, services: { tavio } }) => {
  const blocks = world.part(createBlocks);
  const { stories, characters } = world.catalogue;

  const findWorks = (works: typeof stories | typeof characters, user: Account): BlockedItem[] =>
    world.userActions.of(user.id, "block").flatMap((id) => {
      // Ids of stories and characters share one list, so an id that isn't in the given catalogue
      // is skipped and not an error.
      const work = works.get(id);
      if (!work) return [];
      const { _id: blockId, name, profileImage, original } = work;
      const portraitImage = "portraitImage" in work ? work.portraitImage : undefined;
      return { blockId, name, displayImage: profileImage, portraitImage, original };
    });
  const lists: Record<BlockCategory, (user: Account) => BlockedItem[]> = {
    story: (user) => findWorks(stories, user),
    character: (user) => findWorks(characters, user),
    profile: (user) =>
      blocks.of(user.id, "profile").map((blockId) => ({
        blockId,
        name: describeAuthor(world, blockId).nickname,
        displayImage: world.profiles.ofAccount(blockId)?.profileImage,
      })),
    tag: (user) => blocks.of(user.id, "tag").map((name) => ({ blockId: name, name })),
  };
  const readType = (type: unknown): BlockCategory => {
    // Own keys only: with `in`, an inherited name such as `constructor` would pass.
    if (typeof type !== "string" || !Object.hasOwn(lists, type)) throw badRequest("No such kind of block");
    return type as BlockCategory;
  };

  tavio.get("/block", ({ user, query }) => {
    const limit = Math.max(1, Number(query.limit) || PAGE);
    // Pages become offsets: page 3 with a limit of 10 starts at 20.
    const cursor = String((Math.max(1, Number(query.page) || 1) - 1) * limit);
    return { blocks: paginate(lists[readType(query.type)](user), { limit, cursor }).items };
  });

  tavio.post("/block/clear", ({ user, body }) => {
    const type = readType(body.type);
    if (!Array.isArray(body.blockIds)) throw badRequest("blockIds are missing");
    for (const id of body.blockIds.map(String)) {
      if (type === "profile" || type === "tag") blocks.remove(user.id, type, id);
      else world.userActions.unset(user.id, "block", id);
    }
  });

  tavio.post("/block/tag", ({ user, body }) => {
    const sent: unknown[] = Array.isArray(body.tags) ? body.tags : [];
    // "##winter" becomes "winter", and a lone # becomes empty and is dropped.
    const tags = sent.map((tag) => String(tag).trim().replace(/^#+/, "")).filter(Boolean);
    // The hashtags are all checked before the first is added, so a refused request changes
    // nothing.
    if (!tags.length || tags.length > MAX_TAGS || tags.some((tag) => tag.length > TAG_LENGTH))
      throw badRequest("1 to 10 hashtags are needed");
    for (const tag of tags) blocks.add(user.id, "tag", tag);
  });

  /** Blocks an author, unfollows them and deletes the chats with their works. */
  tavio.post("/profiles/block", ({ user, body }) => {
    const profile = world.profiles.byId(String(body.blockedProfileId));
    if (!profile) throw notFound("profile");
    if (profile.userId === user.id) throw badRequest("Users can't block themselves");
    // Stored by `zorliUid` and not by the profile id from the body, as `isAuthorBlocked` compares
    // the former.
    blocks.add(user.id, "profile", profile.zorliUid);
    world.part(createFollows).remove(user.zorliUid, profile.zorliUid);
    // A chat whose story isn't in the catalogue matches no author and is kept.
    for (const room of world.chats.of(user.id))
      if (stories.get(room.story._id)?.zorliUid === profile.zorliUid) world.chats.remove(room._id);
    for (const { _id, zorliUid } of characters.values())
      if (zorliUid === profile.zorliUid) world.characterChats.removeOf(user.id, _id);
  });
};
