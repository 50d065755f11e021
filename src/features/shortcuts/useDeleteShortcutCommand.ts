/*
 * Deletes a shortcut through `useShortcutMutation`, which ignores a second call for an id that is
 * still running and afterwards reloads the list of the given chat and the reader's own.
 */
import { deleteShortcutCommand } from "./api";
import { createDeleteReport } from "./createDeleteReport";
import type { ShortcutSource, ShortcutSourceType } from "./records";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = {
  id: string;
  source: ShortcutSource;
  sourceType?: ShortcutSourceType;
  isShared?: boolean;
};

export const useDeleteShortcutCommand = () =>
  useShortcutMutation<Variables>({
    ...createDeleteReport("chat"),
    mutationFn: deleteShortcutCommand,
    getSource: ({ source }) => source,
  });
