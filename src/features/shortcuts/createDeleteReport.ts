import { showToast } from "@/components/common/design/toast/showToast";
import type { ShortcutSourceType } from "./records";
import { mapShortcutSourceTypeToAnalytics, SHORTCUT_EVENT } from "./SHORTCUT_EVENT";

type Deletion = { id: string; sourceType?: ShortcutSourceType; isShared?: boolean };

/** What is told about a shortcut that was deleted, in a chat or in the reader's own list. */
export const createDeleteReport = (serviceDetail: "chat" | "my_page") => ({
  getEvent: ({
    id,
    sourceType,
    isShared = false,
  }: Deletion): [string, Record<string, string | boolean | undefined>] => [
    SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE,
    {
      action_type: "delete",
      is_shared: isShared,
      service_detail: serviceDetail,
      shortcut_id: id,
      source_type: mapShortcutSourceTypeToAnalytics(sourceType),
    },
  ],
  getSuccessText: () => "단축어가 삭제되었어요",
  onError: () => showToast({ title: "삭제에 실패했어요. 잠시 후 다시 시도해 주세요" }),
});
