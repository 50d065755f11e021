/*
 * Checks the fields of comment requests, whose types can't be relied on, and returns them in typed
 * form or throws an HTTP error. Nothing here reads or changes stored data, so the routes can run
 * these checks before they pay or save.
 */
import type {
  CommentEndingCardAttachment,
  CommentReport,
  CommentReportType,
} from "@/features/comments/records";
import { badRequest, HttpError } from "../../core/HttpError";
import { hasRefusedWord } from "../../core/input";

const REASONS: CommentReportType[] = ["sexual", "malicious", "violence", "wrong_information", "etc"];
const MIN_GIFT = 100;
const MAX_REASON_LENGTH = 500;

export function readContent(content: unknown, longest: number): string {
  // The limit itself is allowed: with 1000, a text of 1000 passes and one of 1001 is refused.
  // Length is counted in UTF-16 units, so many emoji count as two or more.
  if (typeof content !== "string" || content === "" || content.length > longest)
    throw new HttpError(422, "No such text", { userMessage: `댓글은 ${longest}자까지 쓸 수 있어요` });
  if (hasRefusedWord(content))
    throw new HttpError(400, "Sensitive content", {
      userMessage: "입력하신 내용에 부적절한 요소가 포함되어 있습니다.",
    });
  return content;
}

export function readGift(quantity: unknown = 0): number {
  const gift = Number(quantity);
  // 0 means no gift and is also the result for a missing field. Number accepts text such as "300",
  // while 99, 100.5 and NaN are refused.
  if (gift !== 0 && !(Number.isSafeInteger(gift) && gift >= MIN_GIFT)) throw badRequest("No such gift");
  return gift;
}

export function readAttachment(card: Partial<CommentEndingCardAttachment>): CommentEndingCardAttachment {
  const { endingCardId, epilogueId, isContentHidden } = card;
  // Only the form is checked here. Whether the ending exists and belongs to the user is for the
  // caller to find out.
  if (typeof endingCardId !== "string" || typeof epilogueId !== "string") throw badRequest("No such ending");
  return { endingCardId, epilogueId, isContentHidden: isContentHidden === true };
}

/**
 * A missing body counts as an empty one and is refused for its missing type, instead of failing
 * while it is taken apart.
 */
export function readReport({ type, content }: Partial<CommentReport> = {}): CommentReport {
  if (!type || !REASONS.includes(type)) throw badRequest("No such reason");
  if (content !== undefined && (typeof content !== "string" || content.length > MAX_REASON_LENGTH))
    throw badRequest("No such text");
  return { type, ...(content !== undefined && { content }) };
}
