import { HttpError } from "../../core/HttpError";
import type { StoredCharacter } from "../content/createCharacters";

/** Why a work can't be changed any more. What the editors are reading stays as it was sent to them. */
export function findObstacle({ status, original }: Pick<StoredCharacter, "status" | "original">) {
  if (status === "deleted")
    return new HttpError(404, "Deleted", { userMessage: "삭제된 작품이라 저장하거나 발행할 수 없어요" });
  if (original?.isEditBlocked || original?.submissionStatus === "reviewing")
    return new HttpError(403, "Being read by the editors", {
      userMessage: "심사 중인 작품은 수정할 수 없어요",
    });
  return undefined;
}
