/*
 * Joins the my_page report options with the delete call into one mutation hook. The spread comes
 * first, so mutationFn and getSource written here win over equal keys in it.
 */
import { deleteShortcutCommand } from "@/features/shortcuts/api";
import { createDeleteReport } from "@/features/shortcuts/createDeleteReport";
import type { ShortcutSourceType } from "@/features/shortcuts/records";
import { useShortcutMutation } from "@/features/shortcuts/useShortcutMutation";

type Variables = { id: string; isShared?: boolean; sourceType?: ShortcutSourceType };

export const useDeleteMyShortcutCommand = () =>
  useShortcutMutation<Variables>({
    ...createDeleteReport("my_page"),
    mutationFn: deleteShortcutCommand,
    getSource: () => "everywhere",
  });
