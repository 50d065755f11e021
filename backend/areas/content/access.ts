import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isBlocked } from "../blocks/blocks";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

// Access rules of works, used by all lists, pages, chats, notifications and payments.

type Viewer = Account | undefined;
type Work = Pick<StoredCharacter, "_id" | "zorliUid" | "tags" | "visibility" | "status"> & {
  isAdult?: boolean;
};

const isAuthor = (viewer: Viewer, { zorliUid }: Work) => viewer?.zorliUid === zorliUid;

/** Whether the viewer is a verified adult. */
export const canSeeAdult = (world: World, viewer: Viewer): boolean =>
  viewer !== undefined && world.verifications.of(viewer.id).adult === "verified";

/** Whether general lists contain adult works for this viewer, who must have enabled it. */
export const hasEnabledAdult = (world: World, viewer: Viewer): boolean =>
  viewer !== undefined &&
  world.profiles.ofAccount(viewer.zorliUid)?.isAllowSensitiveContents === true &&
  canSeeAdult(world, viewer);

/** Whether the work was deleted or made private. Then the viewer only sees its name. */
export const isWithdrawn = (viewer: Viewer, work: Work): boolean =>
  work.status === "deleted" || (work.visibility === "private" && !isAuthor(viewer, work));

/** The work's status, or "blocked" if the operator or the viewer has blocked it. */
export const getStatus = (
  world: World,
  viewer: Viewer,
  work: Pick<Work, "_id" | "status" | "zorliUid" | "tags">,
): string =>
  work.status === "active" &&
  (world.operator.state.blockedWorks.includes(work._id) || isBlocked(world, viewer, work))
    ? "blocked"
    : work.status;

/** Whether the viewer can open, play and comment on a work, at least by its link. */
export const canOpen = (world: World, viewer: Viewer, work: Work): boolean =>
  getStatus(world, viewer, work) === "active" &&
  !isWithdrawn(viewer, work) &&
  (!work.isAdult || canSeeAdult(world, viewer));

/** Whether the home shows the work among recent chats. */
export const canShowRecent = (world: World, viewer: Viewer, work: Work): boolean =>
  canOpen(world, viewer, work) && (!work.isAdult || hasEnabledAdult(world, viewer));

/** Whether lists contain the work. With `asksForAdult`, the viewer's setting for adult works is ignored. */
export const canFind = (world: World, viewer: Viewer, work: Work, asksForAdult = false): boolean =>
  work.visibility === "public" &&
  canOpen(world, viewer, work) &&
  (!work.isAdult || asksForAdult || isAuthor(viewer, work) || hasEnabledAdult(world, viewer));

/** Message if the viewer can't play the work. */
export function getPlayError(
  world: World,
  viewer: Viewer,
  work: StoredStory | StoredCharacter,
): string | undefined {
  const name = "startingSets" in work ? "스토리" : "캐릭터";
  if (canOpen(world, viewer, work)) return undefined;
  const status = getStatus(world, viewer, work);
  if (status === "deleted") return `${name}가 삭제되어 플레이가 어려워요`;
  if (status !== "active") return `플레이가 제한된 ${name}예요`;
  if (work.visibility === "private" && !isAuthor(viewer, work))
    return `${name}가 비공개되어 플레이가 어려워요`;
  return "성인 인증이 필요한 작품이에요";
}
