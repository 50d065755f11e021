/*
 * Checks a character's state as the viewer sees it and returns the first reason that applies, or
 * undefined if none does. Deletion is tested before the general status check, which would
 * otherwise hide its more exact message.
 */
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredCharacter } from "../content/createCharacters";
import { presentCharacter } from "../content/present";

/** Why somebody can't talk to a character now. */
export function getObstacle(
  world: World,
  viewer: Account | undefined,
  character: StoredCharacter,
): string | undefined {
  const { status, visibility, isMyContent } = presentCharacter(world, character, viewer);
  if (status === "deleted") return "캐릭터가 삭제되어 플레이가 어려워요";
  if (status !== "active") return "플레이가 제한된 캐릭터예요";
  if (visibility === "private" && !isMyContent) return "캐릭터가 비공개되어 플레이가 어려워요";
  return undefined;
}
