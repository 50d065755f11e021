/*
 * Tests a party's possible obstacles in a fixed order and returns the message of the first that
 * applies, or undefined if there is none.
 */
import type { World } from "../../world";
import { getStatus } from "../content/access";
import { getPresent, type Place } from "./createParties";

/** Why nothing can be said or played in a party at the moment. */
export function getObstacle(world: World, { party }: Pick<Place, "party">): string | undefined {
  const { story, status, mustUpdate } = party;
  if (status === "deleted") return "파티챗이 삭제되었어요";
  if (world.operator.state.barsFromParties) return "파티챗 이용이 정지되었어요";
  if (story.isAdult) return "스토리가 언세이프티로 변경되었어요";
  if (getStatus(world, undefined, story) !== "active" || mustUpdate) return "플레이가 제한된 스토리예요";
  if (story.visibility === "private") return "스토리가 비공개되었어요";
  // Being alone matters only once play has begun: 1 < 2 gives the message, 2 doesn't.
  return status === "playing" && getPresent(party).length < 2 ? "혼자서는 플레이할 수 없어요" : undefined;
}
