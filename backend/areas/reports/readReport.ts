/*
 * Turns the untyped fields of a report into checked values or throws a bad request. `readReport`
 * checks the reason first, then hands text and images to `readEvidence`.
 */
import { badRequest } from "../../core/HttpError";
import { isOwnPicture } from "../uploads/isOwnPicture";

const MOST_IMAGES = 5;
const LONGEST_REASON = 500;

type Sent = { reportType?: unknown; reportReason?: unknown; reportImages?: unknown };

/** Validates a report's text and images. */
export function readEvidence(text: unknown = "", images: unknown = []) {
  // A missing text becomes "", but null is refused.
  if (typeof text !== "string" || text.length > LONGEST_REASON) throw badRequest("No such text");
  // The array check must come first, as `every` exists only on arrays.
  if (!Array.isArray(images) || images.length > MOST_IMAGES || !images.every(isOwnPicture))
    throw badRequest("No such pictures");
  return { text, images };
}

/** Validates a report for one of the given reasons. */
export function readReport(
  { reportType: type, reportReason, reportImages }: Sent,
  reasons: readonly string[],
) {
  if (typeof type !== "string" || !reasons.includes(type)) throw badRequest("No such reason");
  return { type, ...readEvidence(reportReason, reportImages) };
}
