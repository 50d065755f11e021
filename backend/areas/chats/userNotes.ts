import type { UserNote } from "@/features/chat/records";
import { DEFAULT_USERNOTE_LENGTH, readUsernotePayload } from "@/lib/userNote";
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";

/** What an operator has set for extended user notes, as the app reads it too. */
export function getUserNoteLimits({ operator }: Pick<World, "operator">) {
  const { isOn = false, hasNoVariant, payload } = operator.state.flags["contents-fe-usernote"] ?? {};
  return readUsernotePayload(isOn && !hasNoVariant ? payload : undefined);
}

/** A note as it is stored; only an extended one may be long. */
export function readUserNote(world: World, note: Partial<UserNote> | null): UserNote {
  const { content, isExtend = false } = note ?? {};
  if (typeof content !== "string" || typeof isExtend !== "boolean") throw refuse("유저 노트를 확인해 주세요");
  const longest = isExtend ? getUserNoteLimits(world).maxLength : DEFAULT_USERNOTE_LENGTH;
  if (content.length > longest) throw refuse(`유저 노트는 ${longest}자까지 쓸 수 있어요`);
  return { content, isExtend };
}
