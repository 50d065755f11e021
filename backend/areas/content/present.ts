/*
 * Turns stored works into the records that clients receive. Both presenters remove internal
 * fields, then add what depends on the viewer, such as likes and status, and a summary of the
 * work's comment thread. They don't check access: callers must filter or trim works themselves.
 */
import { pick } from "es-toolkit";
import type { Character, Story } from "@/features/content/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { summariseThread } from "../comments/presentComment";
import { canSubmitOriginal } from "../originals/canSubmitOriginal";
import { describeAuthor } from "../profiles/profiles";
import { getStatus } from "./access";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

type Viewer = Account | undefined;

/** Fields that depend on the viewer. */
const describe = (
  world: World,
  viewer: Viewer,
  work: Pick<StoredCharacter, "_id" | "name" | "zorliUid" | "tags" | "status" | "visibility" | "original"> &
    Partial<Pick<StoredStory, "fanfic">>,
) => ({
  creator: describeAuthor(world, work.zorliUid),
  isLiked: world.userActions.has(viewer?.id, "like", work._id),
  isDisliked: world.userActions.has(viewer?.id, "dislike", work._id),
  status: getStatus(world, viewer, work),
  // Only the author sees the review status.
  ...(work.original && {
    original:
      viewer?.zorliUid === work.zorliUid
        ? { ...work.original, canSubmit: canSubmitOriginal(world, work) }
        : pick(work.original, ["isOriginal", "isFanficEnabled"]),
  }),
});

/**
 * `createdAt` is taken out here so that it doesn't reach the client.
 */
export function presentStory(world: World, { createdAt, ...story }: StoredStory, viewer: Viewer): Story {
  // Spread after the story, these values replace stored ones: an active story that the viewer has
  // blocked gets the status "blocked", and `original` is cut down for everybody but the author.
  const described = describe(world, viewer, story);
  return {
    ...story,
    userId: described.creator.userId ?? "",
    ...described,
    ...summariseThread(world, `stories/${story._id}`, story, viewer),
  };
}

/** For lists; pages use `presentCharacterPage`. */
export function presentCharacter(
  world: World,
  { createdAt, initialMessages, playGuide, updateInfo, zorliUid, ...stored }: StoredCharacter,
  viewer: Viewer,
): Character {
  // The author's `zorliUid` isn't part of the answer, which has `isMyContent` instead. The helpers
  // still need it, so it is put back for them only.
  const character = { ...stored, zorliUid };
  return {
    ...stored,
    ...describe(world, viewer, character),
    ...summariseThread(world, `characters/${stored._id}`, character, viewer),
    isMyContent: viewer?.zorliUid === zorliUid,
  };
}
