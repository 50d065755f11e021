/*
 * Maps an originals status to the look of the row shown for it, and decides whether that row
 * appears. The map is partial: a status without an entry has no row. Having an entry isn't enough,
 * though, because an accepted original has a style but keeps its counters.
 */
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { TavioOriginalStatus } from "./TavioOriginalStatus";

export type TavioOriginalStatsStyle = {
  label: string;
  labelColor: ColorToken;
  hasTavioIcon: boolean;
  tavioIconColor: ColorToken;
  hasRightIcon: boolean;
  rightIconColor?: ColorToken;
};

/**
 * Common to the blocked, submittable and completed states, which differ at most in their label.
 */
const OPEN = {
  labelColor: "lineGray1",
  hasTavioIcon: true,
  tavioIconColor: "brandStroke",
  hasRightIcon: true,
  rightIconColor: "lineGray1",
} as const;

/** The row that stands under a work in place of its counters. */
export const TAVIO_ORIGINAL_STATS_STYLES: Partial<Record<TavioOriginalStatus, TavioOriginalStatsStyle>> = {
  [TavioOriginalStatus.BLOCKED]: { ...OPEN, label: "오리지널 신청" },
  [TavioOriginalStatus.CAN_SUBMIT]: { ...OPEN, label: "오리지널 신청" },
  [TavioOriginalStatus.COMPLETED]: { ...OPEN, label: "심사 결과 안내" },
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
 * NONE has no entry and gives undefined, which getShouldShowTavioOriginalStats turns into false.
 */
export const getTavioOriginalStatsStyle = (status: TavioOriginalStatus) =>
  TAVIO_ORIGINAL_STATS_STYLES[status];

/** Originals keep their counters. */
export const getShouldShowTavioOriginalStats = (status: TavioOriginalStatus) =>
  status !== TavioOriginalStatus.TAVIO_ORIGINAL && getTavioOriginalStatsStyle(status) !== undefined;
