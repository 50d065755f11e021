import { explainBlock } from "@/lib/explainBlock";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { findBlock } from "../blocks/findBlock";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

// Who may see and play which works. Every list, page, room, notice and payment asks here.

type Viewer = Account | undefined;
type Work = Pick<StoredCharacter, "_id" | "name" | "zorliUid" | "tags" | "visibility" | "status"> & {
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

/** "active", else why a work is closed to everybody. */
export const getStatus = (world: World, { _id, status }: Pick<Work, "_id" | "status">): string =>
  status === "active" && world.operator.state.blockedWorks.includes(_id) ? "blocked" : status;

/** Whether somebody may go on with a work that they play. What they have blocked themselves ends no chat. */
export const mayGoOn = (world: World, viewer: Viewer, work: Work): boolean =>
  getStatus(world, work) === "active" &&
  !isTakenBack(viewer, work) &&
  (!work.isAdult || maySeeAdult(world, viewer));

/** Whether a home reminds somebody of a work that they play. */
export const isRemembered = (world: World, viewer: Viewer, work: Work): boolean =>
  mayGoOn(world, viewer, work) && (!work.isAdult || isShownAdult(world, viewer));

/** Whether somebody may open a work, read its beginnings, play it and talk about it. Its link is enough for that. */
export const mayOpen = (world: World, viewer: Viewer, work: Work): boolean =>
  mayGoOn(world, viewer, work) && !findBlock(world, viewer, work);

/** Whether lists show a work to somebody. Those of adult works alone (`asksForAdult`) need no wish in the settings. */
export const mayFind = (world: World, viewer: Viewer, work: Work, asksForAdult = false): boolean =>
  work.visibility === "public" &&
  mayOpen(world, viewer, work) &&
  (!work.isAdult || asksForAdult || isAuthor(viewer, work) || isShownAdult(world, viewer));

/** Why somebody can't go on with a work now. */
export function getObstacle(
  world: World,
  viewer: Viewer,
  work: StoredStory | StoredCharacter,
): string | undefined {
  const name = "startingSets" in work ? "스토리" : "캐릭터";
  if (mayGoOn(world, viewer, work)) return undefined;
  const status = getStatus(world, work);
  if (status === "deleted") return `${name}가 삭제되어 플레이가 어려워요`;
  if (status !== "active") return `플레이가 제한된 ${name}예요`;
  if (work.visibility === "private" && !isAuthor(viewer, work))
    return `${name}가 비공개되어 플레이가 어려워요`;
  return "성인 인증이 필요한 작품이에요";
}

/** Why somebody can't begin a work now. */
export function getObstacleToBegin(
  world: World,
  viewer: Viewer,
  work: StoredStory | StoredCharacter,
): string | undefined {
  const block = findBlock(world, viewer, work);
  return (
    getObstacle(world, viewer, work) ?? (block && `${explainBlock(block)}. 차단 관리에서 해제할 수 있어요`)
  );
}
