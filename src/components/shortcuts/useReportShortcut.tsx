import { showToast } from "@/components/common/design/toast/showToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { reportShortcutCommand } from "@/features/shortcuts/api";
import { getErrorUserMessage } from "@/services/http/errors";
import { ShortcutReportBottomSheet } from "./ShortcutReportBottomSheet";

/** Asks for the reason, sends it, and tells how that went once the sheet is out of the way. */
export function useReportShortcut() {
  const { show, hide } = useCustomScreenTrueSheet();
  return (id: string) =>
    show({
      Component: (
        <ShortcutReportBottomSheet
          onSubmit={async (reportType) => {
            const outcome = reportShortcutCommand({ id, reportType }).then(
              () => "신고가 제출되었어요",
              (error) => getErrorUserMessage(error) || "신고를 제출하지 못했어요",
            );
            await hide();
            showToast({ title: await outcome });
          }}
        />
      ),
    });
}
