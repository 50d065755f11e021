import { HttpError } from "../../core/HttpError";

const MOST_CHARACTERS = 32;
const REFUSED = /[^\p{L}\p{N} .,!?'"‘’“”()[\]_:;&/·~…-]/gu;

/** As a person typed it, or an error that says what is wrong with it. */
export function readFolderName(value: unknown): string {
  const name = typeof value === "string" ? value.normalize("NFC").trim() : "";
  const isValid = name && [...name].length <= MOST_CHARACTERS && name.search(REFUSED) < 0;
  if (isValid) return name;
  const userMessage = "보관함 이름은 글자와 숫자로 32자까지 지을 수 있어요";
  throw new HttpError(400, "A folder can't have this name", { userMessage });
}

/** A story's name, as far as a folder may bear it. */
export function toFolderName(storyName: string): string {
  const name = storyName.normalize("NFC").replace(REFUSED, "").trim();
  return [...name].slice(0, MOST_CHARACTERS).join("").trim() || "보관함";
}
