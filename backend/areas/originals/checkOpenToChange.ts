import type { Character } from "@/features/content/records";
import { HttpError } from "../../core/HttpError";

/** What the editors are reading stays as it was sent to them. */
export function checkOpenToChange({ original }: Pick<Character, "original">) {
  if (original?.isEditBlocked || original?.submissionStatus === "reviewing")
    throw new HttpError(403, "Being read by the editors", {
      userMessage: "심사 중인 작품은 수정할 수 없어요",
    });
}
