/*
 * Reads the terms of extended notes from a feature flag and applies them to notes from requests.
 * The same limits supply the surcharge for paid answers, so length and price come from one source.
 */
import type { UserNote } from "@/features/chat/records";
import { DEFAULT_USERNOTE_LENGTH, readUsernotePayload } from "@/lib/userNote";
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";

/** Price and length of extended notes, from the same feature flag as in the app. */
export function getUserNoteLimits({ operator }: Pick<World, "operator">) {
  // A missing flag counts as off. The payload is used only if the flag is on and has a variant;
  // otherwise the reader gets undefined.
  const { isOn = false, hasNoVariant, payload } = operator.state.flags["contents-fe-usernote"] ?? {};
  return readUsernotePayload(isOn && !hasNoVariant ? payload : undefined);
}

export function readUserNote(world: World, note: Partial<UserNote> | null): UserNote {
  // Null ends up as missing content and is refused, not stored as an empty note.
  const { content, isExtend = false } = note ?? {};
  if (typeof content !== "string" || typeof isExtend !== "boolean") throw refuse("유저 노트를 확인해 주세요");
  const maxLength = isExtend ? getUserNoteLimits(world).maxLength : DEFAULT_USERNOTE_LENGTH;
  if (content.length > maxLength) throw refuse(`유저 노트는 ${maxLength}자까지 쓸 수 있어요`);
  return { content, isExtend };
}
