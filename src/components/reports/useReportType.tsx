import { useState } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";

export const NO_REPORT_TYPE = "선택";

/** The reason of a report, out of those that its subject offers: each has a name for the server and one to read. */
export function useReportType<Type extends string>(reasons: [type: Type, label: string][]) {
  const showActionSheet = useActionSheet();
  const [currentType, setCurrentType] = useState<Type | typeof NO_REPORT_TYPE>(NO_REPORT_TYPE);
  return {
    currentType,
    label: reasons.find(([type]) => type === currentType)?.[1] ?? NO_REPORT_TYPE,
    onPressSelectType: () =>
      showActionSheet({
        actions: reasons.map(([type, label]) => (
          <ActionSheetItem key={type} title={label} onPress={() => setCurrentType(type)} />
        )),
      }),
  };
}
