/*
 * Fills the general report sheet with the reasons for reporting a shortcut and hands the chosen
 * reason to the caller, which does the sending.
 */
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import type { ShortcutReportType } from "@/features/shortcuts/records";

const REASONS: { value: ShortcutReportType; desc: string }[] = [
  { value: "malicious", desc: "악의적인 의도를 포함하고 있어요" },
  { value: "sexual", desc: "성적인 내용이 있어요" },
  { value: "violence", desc: "폭력, 범죄 등 유해한 내용이 있어요" },
  { value: "wrong_information", desc: "잘못된 정보가 있어요" },
];

type Props = { onSubmit: (reportType: ShortcutReportType) => void };

/**
 * The sheet reports the whole chosen entry, and `onSubmit` gets just its `value`.
 */
export const ShortcutReportBottomSheet = ({ onSubmit }: Props) => (
  <SimpleReportBottomSheet
    title="단축어 신고"
    types={REASONS}
    bgColor="background"
    onPressReport={({ value }) => onSubmit(value)}
  />
);
