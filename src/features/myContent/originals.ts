/*
 * Works out where a work stands with the originals programme and which row its list entry shows
 * for that. A work's original record is reduced by small predicates to a single status, and that
 * status picks a style or none. The predicates accept null and undefined, so a work without a
 * record ends up as NONE. Separately, a persisted store remembers which accounts have seen the
 * programme's information sheet.
 */
import { create } from "zustand";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { ContentVisibility, OriginalInfo } from "@/features/content/records";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

/** A work's state in the originals programme. */
export const TavioOriginalStatus = {
  TAVIO_ORIGINAL: "tavio_original",
  CAN_SUBMIT: "can_submit",
  REVIEWING: "reviewing",
  COMPLETED: "completed",
  BLOCKED: "blocked",
  NONE: "none",
} as const;
/**
 * The union of the values above, so a new entry in the object widens this type by itself.
 */
export type TavioOriginalStatus = (typeof TavioOriginalStatus)[keyof typeof TavioOriginalStatus];

export type TavioOriginalStatsStyle = {
  label: string;
  labelColor: ColorToken;
  hasTavioIcon: boolean;
  tavioIconColor: ColorToken;
  hasRightIcon: boolean;
  rightIconColor?: ColorToken;
};

/**
 * Shared by the three states whose row has a right icon; `as const` keeps the colour names as
 * literals instead of plain strings.
 */
const PRESSABLE = {
  labelColor: "lineGray1",
  hasTavioIcon: true,
  tavioIconColor: "brandStroke",
  hasRightIcon: true,
  rightIconColor: "lineGray1",
} as const;

/** The row that replaces a work's counters. */
export const TAVIO_ORIGINAL_STATS_STYLES: Partial<Record<TavioOriginalStatus, TavioOriginalStatsStyle>> = {
  [TavioOriginalStatus.BLOCKED]: { ...PRESSABLE, label: "오리지널 신청" },
  [TavioOriginalStatus.CAN_SUBMIT]: { ...PRESSABLE, label: "오리지널 신청" },
  [TavioOriginalStatus.COMPLETED]: { ...PRESSABLE, label: "심사 결과 안내" },
  [TavioOriginalStatus.TAVIO_ORIGINAL]: {
    label: "타비오 오리지널",
    labelColor: "brandStroke",
    hasTavioIcon: true,
    tavioIconColor: "brandStroke",
    hasRightIcon: false,
  },
  [TavioOriginalStatus.REVIEWING]: {
    label: "심사중...",
    labelColor: "lineGray3",
    hasTavioIcon: false,
    tavioIconColor: "lineGray3",
    hasRightIcon: false,
  },
};

/**
 * Gives undefined for NONE, the one status without a style.
 */
export const getTavioOriginalStatsStyle = (status: TavioOriginalStatus) =>
  TAVIO_ORIGINAL_STATS_STYLES[status];

/** Originals keep their counters. */
export const getShouldShowTavioOriginalStats = (status: TavioOriginalStatus) =>
  status !== TavioOriginalStatus.TAVIO_ORIGINAL && getTavioOriginalStatsStyle(status) !== undefined;

type Original = OriginalInfo | null | undefined;

/**
 * A missing record fails the first test, so the later reads never touch null.
 */
export const getIsCanSubmitTavioOriginal = (original: Original) =>
  original?.canSubmit === true && !original.isOriginal && !original.isBlocked;
export const getIsReviewingTavioOriginal = (original: Original) => original?.submissionStatus === "reviewing";
export const getIsReviewCompletedTavioOriginal = (original: Original) =>
  original?.submissionStatus === "completed";
export const getIsBlockedTavioOriginal = (original: Original) => original?.isBlocked === true;
export const getTavioOriginalSubmissionId = (original: Original) => original?.submissionId;

export const getIsPrivateContent = (visibility: ContentVisibility) => visibility === "private";
/**
 * Accepts private and link-only works; a public one gives false.
 */
export const getIsEligibleForTavioOriginal = (visibility: ContentVisibility) =>
  visibility === "private" || visibility === "linkonly";

/** Several states can apply. The first one counts. */
export function getContentItemTavioOriginalStatus(
  _visibility: ContentVisibility,
  original: Original,
): TavioOriginalStatus {
  // Being blocked outweighs everything else: a record with both isBlocked and isOriginal gives
  // "blocked".
  if (getIsBlockedTavioOriginal(original)) return TavioOriginalStatus.BLOCKED;
  if (original?.isOriginal) return TavioOriginalStatus.TAVIO_ORIGINAL;
  // The submission is looked at before `canSubmit`, so { canSubmit: true, submissionStatus:
  // "completed" } gives "completed", not "can_submit".
  if (getIsReviewingTavioOriginal(original)) return TavioOriginalStatus.REVIEWING;
  if (getIsReviewCompletedTavioOriginal(original)) return TavioOriginalStatus.COMPLETED;
  // Blocked and original works have already returned, so `canSubmit` alone decides here; the
  // predicate's other checks serve callers that use it directly.
  if (getIsCanSubmitTavioOriginal(original)) return TavioOriginalStatus.CAN_SUBMIT;
  // Also reached with a record whose submission status is neither "reviewing" nor "completed" and
  // that can't be submitted.
  return TavioOriginalStatus.NONE;
}

type TavioOriginalState = {
  shownIds: string[];
  isShown: (zorliUid: string) => boolean;
  setIsShown: (zorliUid: string) => void;
};

/** Accounts that have seen the sheet about the originals programme. */
export const useTavioOriginalStore = create<TavioOriginalState>()(
  typedPersist(
    (set, get) => ({
      shownIds: [],
      isShown: (zorliUid) => get().shownIds.includes(zorliUid),
      setIsShown(zorliUid) {
        // The check keeps each id in the list once, and the new array gives subscribers a changed
        // reference to notice.
        if (!get().isShown(zorliUid)) set({ shownIds: [...get().shownIds, zorliUid] });
      },
    }),
    { name: STORAGE_KEY.TAVIO_ORIGINAL_INFO_SHOWN },
  ),
);
