import { pick } from "es-toolkit";
import type { Character, Story } from "@/features/content/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { type BlockableWork, isBlocked } from "../blocks/isBlocked";
import { summariseThread } from "../comments/presentComment";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

type Viewer = Account | undefined;

const getMarks = (world: World, viewer: Viewer, work: BlockableWork) => ({
  isLiked: world.marks.has(viewer?.id, "like", work._id),
  isDisliked: world.marks.has(viewer?.id, "dislike", work._id),
  // Whoever blocked a work finds it closed.
  ...((isBlocked(world, viewer, work) || world.operator.state.blockedWorks.includes(work._id)) && {
    status: "blocked",
  }),
});

const countLike = (stored: number, isLiked: boolean) => stored + (isLiked ? 1 : 0);

/** Where a work stands with the editors is its author's matter. */
const hideEditing = (viewer: Viewer, { creator, original }: Pick<Character, "creator" | "original">) =>
  original &&
  viewer?.zorliUid !== creator.zorliUid && { original: pick(original, ["isOriginal", "isFanficEnabled"]) };

/** A story as this viewer sees it. */
export function presentStory(world: World, { createdAt, ...story }: StoredStory, viewer: Viewer): Story {
  const marks = getMarks(world, viewer, story);
  return {
    ...story,
    ...marks,
    ...hideEditing(viewer, story),
    ...summariseThread(world, `stories/${story._id}`, story, viewer),
    likeCount: countLike(story.likeCount, marks.isLiked),
  };
}

/** A character for lists. */
export function presentCharacter(
  world: World,
  { createdAt, initialMessages, playGuide, updateInfo, ...stored }: StoredCharacter,
  viewer: Viewer,
): Character {
  const marks = getMarks(world, viewer, stored);
  return {
    ...stored,
    ...marks,
    ...hideEditing(viewer, stored),
    ...summariseThread(world, `characters/${stored._id}`, stored, viewer),
    likeCount: countLike(stored.likeCount, marks.isLiked),
    isMyContent: viewer?.zorliUid === stored.creator.zorliUid,
  };
}

/** Works that this viewer may find in a list: public, active and not blocked by them. */
export function isListed(
  world: World,
  viewer: Viewer,
  work: BlockableWork & Pick<StoredStory, "visibility" | "status">,
): boolean {
  return work.visibility === "public" && work.status === "active" && !isBlocked(world, viewer, work);
}

/** Adult works reach verified adults and nobody else. */
export const maySeeAdult = (world: World, viewer: Viewer): boolean =>
  viewer !== undefined && world.verifications.of(viewer.id).adult === "verified";
