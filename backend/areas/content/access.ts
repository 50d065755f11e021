import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isBlocked } from "../blocks/blocks";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

// Who may see and play which works. Every list, page, room, notice and payment asks here.

type Viewer = Account | undefined;
type Work = Pick<StoredCharacter, "_id" | "zorliUid" | "tags" | "visibility" | "status"> & {
  isAdult?: boolean;
};

const isAuthor = (viewer: Viewer, { zorliUid }: Work) => viewer?.zorliUid === zorliUid;

/** Adult works reach verified adults and nobody else. */
export const maySeeAdult = (world: World, viewer: Viewer): boolean =>
  viewer !== undefined && world.verifications.of(viewer.id).adult === "verified";

/** Whether adult works lie among the others for somebody: they are of age, and wish it. */
export const isShownAdult = (world: World, viewer: Viewer): boolean =>
  viewer !== undefined &&
  world.profiles.ofAccount(viewer.zorliUid)?.isAllowSensitiveContents === true &&
  maySeeAdult(world, viewer);

/** Whether its author has taken a work back from a viewer, who is then told its name alone. */
export const isTakenBack = (viewer: Viewer, work: Work): boolean =>
  work.status === "deleted" || (work.visibility === "private" && !isAuthor(viewer, work));

/** "active", else why a work is closed to everybody, or to a viewer who has blocked it. */
export const getStatus = (
  world: World,
  viewer: Viewer,
  work: Pick<Work, "_id" | "status" | "zorliUid" | "tags">,
): string =>
  work.status === "active" &&
  (world.operator.state.blockedWorks.includes(work._id) || isBlocked(world, viewer, work))
    ? "blocked"
    : work.status;

/** Whether somebody may open a work, play it and talk about it. Its link is enough for that. */
export const mayOpen = (world: World, viewer: Viewer, work: Work): boolean =>
  getStatus(world, viewer, work) === "active" &&
  !isTakenBack(viewer, work) &&
  (!work.isAdult || maySeeAdult(world, viewer));

/** Whether a home reminds somebody of a work that they play. */
export const isRemembered = (world: World, viewer: Viewer, work: Work): boolean =>
  mayOpen(world, viewer, work) && (!work.isAdult || isShownAdult(world, viewer));

/** Whether lists show a work to somebody. Those of adult works alone (`asksForAdult`) need no wish in the settings. */
export const mayFind = (world: World, viewer: Viewer, work: Work, asksForAdult = false): boolean =>
  work.visibility === "public" &&
  mayOpen(world, viewer, work) &&
  (!work.isAdult || asksForAdult || isAuthor(viewer, work) || isShownAdult(world, viewer));

/** Why somebody can't play a work now. */
export function getObstacle(
  world: World,
  viewer: Viewer,
  work: StoredStory | StoredCharacter,
): string | undefined {
  const name = "startingSets" in work ? "스토리" : "캐릭터";
  if (mayOpen(world, viewer, work)) return undefined;
  const status = getStatus(world, viewer, work);
  if (status === "deleted") return `${name}가 삭제되어 플레이가 어려워요`;
  if (status !== "active") return `플레이가 제한된 ${name}예요`;
  if (work.visibility === "private" && !isAuthor(viewer, work))
    return `${name}가 비공개되어 플레이가 어려워요`;
  return "성인 인증이 필요한 작품이에요";
}
