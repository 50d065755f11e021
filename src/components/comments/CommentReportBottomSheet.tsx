/*
 * Fits the shared report sheet to comments: the reason list becomes its options, and the chosen
 * value and typed text go to the caller as one report, whose promise is handed back to the sheet.
 */
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import type { CommentReportType } from "@/features/comments/records";
import { COMMENT_REPORT_REASONS } from "@/features/comments/reportReasons";

type Report = { reportType: CommentReportType; reportReason?: string };
type Props = { onPressReport: (report: Report) => Promise<void> };

/**
 * Of the reasons, "etc" alone allows typed text.
 */
const TYPES = COMMENT_REPORT_REASONS.map(({ value, label }) => ({
  value,
  desc: label,
  allowInput: value === "etc",
}));

/** Stays open, with what was typed, until the report has arrived. */
export const CommentReportBottomSheet = ({ onPressReport }: Props) => (
  <SimpleReportBottomSheet
    title="댓글 신고"
    types={TYPES}
    waitsForReport
    hasCounter
    onPressReport={({ value }, reportReason) => onPressReport({ reportType: value, reportReason })}
  />
);
