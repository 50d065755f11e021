import { showToast } from "@/components/common/design/toast/showToast";
import { SHORTCUT_EVENT } from "./SHORTCUT_EVENT";

type Pin = { id: string; prevIsPinned?: boolean; isShared?: boolean };

/** What is told about a pin that was flipped, in a chat or in the reader's own list. */
export const createPinReport = (serviceDetail: "chat" | "my_page") => ({
  getEvent: ({ id, prevIsPinned, isShared = false }: Pin): [string, Record<string, string | boolean>] => [
    SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE,
    {
      action_type: prevIsPinned ? "unpinned" : "pinned",
      is_shared: isShared,
      service_detail: serviceDetail,
      shortcut_id: id,
    },
  ],
  getSuccessText: ({ prevIsPinned }: Pin) =>
    prevIsPinned ? "단축어 고정이 해제되었어요" : "단축어가 고정되었어요",
  onError: () => showToast({ title: "잠시 후 다시 시도해주세요" }),
});
