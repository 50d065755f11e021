/*
 * Keeps the chosen reason of a report and opens an action sheet to change it. The state starts at
 * `NO_REPORT_TYPE`, which callers can compare with to see whether a choice was made.
 */
import { useState } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

/** Why a work is reported; in older names a story is a "character". */
export const CHARACTER_REPORT_TYPE = {
  harmful: "유해한 내용이 있어요",
  malicious: "악의적인 의도를 포함하고 있어요",
  bad_quality: "대화가 통하지 않아요",
  etc: "기타",
} as const;

export const NO_REPORT_TYPE = "선택";
type ReportType = keyof typeof CHARACTER_REPORT_TYPE;
/**
 * `Object.entries` types its keys as plain strings, hence the cast. The sheet lists the reasons in
 * the order they are written above.
 */
const TYPES = Object.entries(CHARACTER_REPORT_TYPE) as [ReportType, string][];

export function useCharacterReportType() {
  const showActionSheet = useActionSheet();
  const [currentType, setCurrentType] = useState<ReportType | typeof NO_REPORT_TYPE>(NO_REPORT_TYPE);
  return {
    currentType,
    onPressSelectType: () =>
      showActionSheet({
        actions: TYPES.map(([type, label]) => (
          <ActionSheetItem key={type} title={label} onPress={() => setCurrentType(type)} />
        )),
      }),
  };
}
