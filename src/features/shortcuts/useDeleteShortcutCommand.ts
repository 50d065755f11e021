import { showToast } from "@/components/common/design/toast/showToast";
import { deleteShortcutCommand } from "./api";
import type { ShortcutSource, ShortcutSourceType } from "./records";
import { mapShortcutSourceTypeToAnalytics, SHORTCUT_EVENT } from "./SHORTCUT_EVENT";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = {
  id: string;
  source: ShortcutSource;
  sourceType?: ShortcutSourceType;
  isShared?: boolean;
};

export const useDeleteShortcutCommand = () =>
  useShortcutMutation<Variables>({
    mutationFn: deleteShortcutCommand,
    getSource: ({ source }) => source,
    getEvent: ({ id, sourceType, isShared = false }) => [
      SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE,
      {
        action_type: "delete",
        is_shared: isShared,
        service_detail: "chat",
        shortcut_id: id,
        source_type: mapShortcutSourceTypeToAnalytics(sourceType),
      },
    ],
    getSuccessText: () => "단축어가 삭제되었어요",
    onError: () => showToast({ title: "삭제에 실패했어요. 잠시 후 다시 시도해 주세요" }),
  });
