import { useMutation, useQueryClient } from "@tanstack/react-query";
import { showToast } from "@/components/common/design/toast/showToast";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { SHORTCUT_EVENT } from "@/features/shortcuts/SHORTCUT_EVENT";
import { shortcutQueryKeys } from "@/features/shortcuts/shortcutQueryKeys";
import { Analytics } from "@/services/analytics/Analytics";
import { extractShortcutFieldErrors, type ShortcutFieldError } from "./extractShortcutFieldErrors";

export type SaveOptions = {
  /** Replaces what was said about the fields before. */
  onServerFieldErrors: (errors: ShortcutFieldError[]) => void;
  source?: string;
};

type Options<Fields extends ShortcutCommandFields> = SaveOptions & {
  /** Answers with the shortcut's id. */
  save: (fields: Fields) => Promise<string>;
  actionType: "create" | "edit";
  doneText: string;
};

/** What creating and changing a shortcut have in common. */
export function useSaveShortcut<Fields extends ShortcutCommandFields>({
  save,
  actionType,
  doneText,
  onServerFieldErrors,
  source,
}: Options<Fields>) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: save,
    onSuccess(id, { isPublic = false, prompt }) {
      void queryClient.invalidateQueries({ queryKey: shortcutQueryKeys._def });
      Analytics.logEvent(SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE, {
        action_type: actionType,
        is_shared: isPublic,
        prompt_length: prompt.length,
        service_detail: source,
        shortcut_id: id,
        source_type: "user",
      });
      showToast({ title: doneText });
    },
    onError(error) {
      const errors = extractShortcutFieldErrors(error);
      if (errors.length) onServerFieldErrors(errors);
      else handleErrorWithToast(error);
    },
  });
}
