/*
 * Checks folder names that users type and derives valid ones from story names, under one shared
 * limit and character set.
 */
import { HttpError } from "../../core/HttpError";

const MAX_LENGTH = 32;
const INVALID_CHARACTERS = /[^\p{L}\p{N} .,!?'"‘’“”()[\]_:;&/·~…-]/gu;

/** Validates a folder's name. */
export function readFolderName(value: unknown): string {
  // NFC joins decomposed Hangul into syllables before counting. A value that isn't a string
  // becomes empty and is refused.
  const name = typeof value === "string" ? value.normalize("NFC").trim() : "";
  const isValid = name && [...name].length <= MAX_LENGTH && name.search(INVALID_CHARACTERS) < 0;
  if (isValid) return name;
  const userMessage = "보관함 이름은 글자와 숫자로 32자까지 지을 수 있어요";
  throw new HttpError(400, "A folder can't have this name", { userMessage });
}

/** Creates a valid folder name from a story's name. */
export function toFolderName(storyName: string): string {
  const name = storyName.normalize("NFC").replace(INVALID_CHARACTERS, "").trim();
  return [...name].slice(0, MAX_LENGTH).join("").trim() || "보관함";
}
