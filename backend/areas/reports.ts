/*
 * Checks the untyped fields of a report and records it under the moderation service. `readReport`
 * checks the reason and leaves the rest to `readEvidence`, which can also be used alone.
 * `fileReport` validates nothing itself, so input should pass through a reader first.
 */
import { isEqual } from "es-toolkit";
import { badRequest } from "../core/HttpError";
import type { World } from "../world";
import { isHostedPicture } from "./uploads/pictureUrls";

type Report = { by: string; about: string; type?: string; text?: string; images?: string[] };

const SERVICE = "moderation";

/** Records a report. Repeated requests add no second one. */
export function fileReport(world: World, report: Report) {
  // Compares by content, including the order of images: the same pictures in another order make a
  // new report.
  if (world.receivedRecords.some(({ service, record }) => service === SERVICE && isEqual(record, report)))
    return;
  world.receivedRecords.push({ service: SERVICE, record: report });
}

const MAX_IMAGES = 5;
const MAX_REASON_LENGTH = 500;

type Sent = { reportType?: unknown; reportReason?: unknown; reportImages?: unknown };

/** Validates a report's text and images. */
export function readEvidence(text: unknown = "", images: unknown = []) {
  // Only undefined falls back to an empty text; null is refused. Exactly 500 characters still
  // pass.
  if (typeof text !== "string" || text.length > MAX_REASON_LENGTH) throw badRequest("No such text");
  // An empty list passes, since `every` holds for it.
  if (!Array.isArray(images) || images.length > MAX_IMAGES || !images.every(isHostedPicture))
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
