import { isEmptyMessage } from "@/lib/markdownText";
import { refuse } from "../../core/HttpError";
import { MESSAGE_LENGTH } from "./checkRequest";

/** Several scenes in one, and what their reader adds. */
const ANSWER_LENGTH = 20_000;

/** What a stored message is to say from now on. */
export function readEdit(text: unknown, isAnswer: boolean): string {
  if (typeof text !== "string" || isEmptyMessage(text)) throw refuse("내용을 입력해 주세요");
  const longest = isAnswer ? ANSWER_LENGTH : MESSAGE_LENGTH;
  if (text.length > longest) throw refuse(`${longest}자 이하로 입력해 주세요`);
  return text;
}
