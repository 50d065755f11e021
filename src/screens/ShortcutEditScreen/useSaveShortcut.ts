/*
 * Saves a shortcut, either new or edited, and handles what follows. Both exported hooks supply a
 * save function that resolves to the shortcut's id, and the shared hook wraps it in a mutation.
 * Success refreshes the shortcut queries, logs the event and shows a toast. A failure goes either
 * to the form, as errors of single fields, or to a general toast.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { showToast } from "@/components/common/design/toast/showToast";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import { createShortcutCommand, updateShortcutCommand } from "@/features/shortcuts/api";
import { shortcutQueryKeys } from "@/features/shortcuts/queries";
import type { ShortcutCommandFields } from "@/features/shortcuts/records";
import { isObject } from "@/lib/value";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";

const FIELDS = ["name", "description", "prompt"] as const;

export type ShortcutField = (typeof FIELDS)[number];
export type ShortcutFieldError = { field: ShortcutField; message: string };

function readFieldError(entry: unknown): ShortcutFieldError[] {
  // An entry that is null or no object is read as an empty record, so it is skipped instead of
  // throwing.
  const { property, message } = isObject(entry) ? ((entry ?? {}) as Record<string, unknown>) : {};
  const field = FIELDS.find((name) => name === property);
  // Zero or one result per entry, which flatMap joins into one flat list. Unknown properties and
  // messages that aren't strings are left out.
  return field && typeof message === "string" ? [{ field, message }] : [];
}

/** Error messages for single fields in the server's response. */
export function extractShortcutFieldErrors(error: unknown): ShortcutFieldError[] {
  if (!(error instanceof NetworkError)) return [];
  const data: unknown = error.metadata.response?.data;
  return Array.isArray(data) ? data.flatMap(readFieldError) : [];
}

type SaveOptions = {
  /** Called with the new errors of all fields. */
  onServerFieldErrors: (errors: ShortcutFieldError[]) => void;
  source?: string;
};

type Options<Fields extends ShortcutCommandFields> = SaveOptions & {
  /** Resolves to the shortcut's id. */
  save: (fields: Fields) => Promise<string>;
  actionType: "create" | "edit";
  successText: string;
};

/** Shared by creating and updating. */
function useSaveShortcut<Fields extends ShortcutCommandFields>({
  save,
  actionType,
  successText,
  onServerFieldErrors,
  source,
}: Options<Fields>) {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: save,
    // The second argument holds the submitted fields, so the log describes what was sent; a
    // missing isPublic counts as false.
    onSuccess(id, { isPublic = false, prompt }) {
      // The key is the common prefix of the shortcut queries, so lists and single shortcuts go
      // stale together. The promise isn't returned, so the mutation doesn't stay pending while
      // they refetch.
      void queryClient.invalidateQueries({ queryKey: shortcutQueryKeys._def });
      Analytics.logEvent(SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE, {
        action_type: actionType,
        is_shared: isPublic,
        prompt_length: prompt.length,
        service_detail: source,
        shortcut_id: id,
        source_type: "user",
      });
      showToast({ title: successText });
    },
    onError(error) {
      const errors = extractShortcutFieldErrors(error);
      // One recognised field error is enough to skip the toast, since the message then appears
      // beside its field.
      if (errors.length) onServerFieldErrors(errors);
      else handleErrorWithToast(error);
    },
  });
}

export const useCreateShortcutCommand = (options: SaveOptions) =>
  useSaveShortcut({
    ...options,
    save: async (fields: ShortcutCommandFields) => (await createShortcutCommand(fields))._id,
    actionType: "create",
    successText: "단축어가 추가되었어요",
  });

export const useUpdateShortcutCommand = (options: SaveOptions) =>
  useSaveShortcut({
    ...options,
    // The id travels with the fields and is returned from them, so the update's response isn't
    // needed for the log.
    async save(fields: ShortcutCommandFields & { id: string }) {
      await updateShortcutCommand(fields);
      return fields.id;
    },
    actionType: "edit",
    successText: "수정한 내용이 정상적으로 반영되었어요",
  });
