/*
 * Reads a work's original record and reduces it to one status. The predicates answer one question
 * each and treat a missing record as no, so callers needn't check for null first.
 */
import type { ContentVisibility, OriginalInfo } from "@/features/content/records";
import { TavioOriginalStatus } from "./TavioOriginalStatus";

type Original = OriginalInfo | null | undefined;

/**
 * `canSubmit` alone isn't enough: an original or blocked work is turned down even when it is true.
 */
export const getIsCanSubmitTavioOriginal = (original: Original) =>
  original?.canSubmit === true && !original.isOriginal && !original.isBlocked;
export const getIsReviewingTavioOriginal = (original: Original) => original?.submissionStatus === "reviewing";
export const getIsReviewCompletedTavioOriginal = (original: Original) =>
  original?.submissionStatus === "completed";
export const getIsBlockedTavioOriginal = (original: Original) => original?.isBlocked === true;
export const getTavioOriginalSubmissionId = (original: Original) => original?.submissionId;

export const getIsPrivateContent = (visibility: ContentVisibility) => visibility === "private";
export const getIsEligibleForTavioOriginal = (visibility: ContentVisibility) =>
  visibility === "private" || visibility === "linkonly";

/** The first that holds, from what weighs most to what weighs least. */
export function getContentItemTavioOriginalStatus(
  _visibility: ContentVisibility,
  original: Original,
): TavioOriginalStatus {
  // Blocked comes first, so it wins even over a work that is already an original.
  if (getIsBlockedTavioOriginal(original)) return TavioOriginalStatus.BLOCKED;
  if (original?.isOriginal) return TavioOriginalStatus.TAVIO_ORIGINAL;
  // A submission under way or finished hides `canSubmit`: with "reviewing" and canSubmit true the
  // result is "reviewing".
  if (getIsReviewingTavioOriginal(original)) return TavioOriginalStatus.REVIEWING;
  if (getIsReviewCompletedTavioOriginal(original)) return TavioOriginalStatus.COMPLETED;
  if (getIsCanSubmitTavioOriginal(original)) return TavioOriginalStatus.CAN_SUBMIT;
  return TavioOriginalStatus.NONE;
}
