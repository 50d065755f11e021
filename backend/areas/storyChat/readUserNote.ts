import type { UserNote } from "@/features/chat/records";
import { refuse } from "../../core/HttpError";

const USUAL_LENGTH = 500;
const EXTENDED_LENGTH = 2000;

/** A note as it is stored; only an extended one may be long. */
export function readUserNote(note: Partial<UserNote> | null): UserNote {
  const { content, isExtend = false } = note ?? {};
  if (typeof content !== "string" || typeof isExtend !== "boolean") throw refuse("유저 노트를 확인해 주세요");
  const longest = isExtend ? EXTENDED_LENGTH : USUAL_LENGTH;
  if (content.length > longest) throw refuse(`유저 노트는 ${longest}자까지 쓸 수 있어요`);
  return { content, isExtend };
}
