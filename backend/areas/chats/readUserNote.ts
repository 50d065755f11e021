/*
 * Validates a user note from a request and returns just its two stored fields, with a length limit
 * that depends on whether it is extended.
 */
import type { UserNote } from "@/features/chat/records";
import { DEFAULT_USERNOTE_LENGTH } from "@/lib/userNote";
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";
import { getNoteTerms } from "./getNoteTerms";

/** A note as it is stored; only an extended one may be long. */
export function readUserNote(world: World, note: Partial<UserNote> | null): UserNote {
  // A null note becomes an empty object and is refused for its missing content. The default covers
  // only a missing `isExtend`; null is refused too.
  const { content, isExtend = false } = note ?? {};
  if (typeof content !== "string" || typeof isExtend !== "boolean") throw refuse("유저 노트를 확인해 주세요");
  const longest = isExtend ? getNoteTerms(world).maxLength : DEFAULT_USERNOTE_LENGTH;
  if (content.length > longest) throw refuse(`유저 노트는 ${longest}자까지 쓸 수 있어요`);
  return { content, isExtend };
}
