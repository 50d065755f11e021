/*
 * Finds the block that applies to a work for a viewer, checking the work itself first, then its
 * author, then its hashtags, and stopping at the first match.
 */
import type { OwnBlock } from "@/features/content/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { describeAuthor } from "../profiles/describeAuthor";
import { createBlocks } from "./createBlocks";
import { isAuthorBlocked } from "./isAuthorBlocked";

type BlockableWork = {
  _id: string;
  name: string;
  zorliUid: string;
  tags?: string[];
};

/** What somebody has blocked of a work: itself, its author or one of its hashtags. */
export function findBlock(
  world: World,
  viewer: Account | undefined,
  { _id, name, zorliUid, tags = [] }: BlockableWork,
): OwnBlock | undefined {
  // Without a viewer there are no blocks to look up, and blocks don't apply to one's own works.
  if (!viewer || zorliUid === viewer.zorliUid) return undefined;
  if (world.marks.has(viewer.id, "block", _id))
    return { type: world.catalogue.characters.has(_id) ? "character" : "story", blockId: _id, name };
  if (isAuthorBlocked(world, viewer, zorliUid))
    return { type: "profile", blockId: zorliUid, name: describeAuthor(world, zorliUid).nickname };
  // The first blocked hashtag in the work's own order is the one returned.
  const tag = tags.find((each) => world.part(createBlocks).has(viewer.id, "tag", each));
  return tag === undefined ? undefined : { type: "tag", blockId: tag, name: tag };
}
