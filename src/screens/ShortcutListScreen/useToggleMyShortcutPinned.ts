/*
 * Joins the my_page pin report options with the pin call into one mutation hook. Callers pass the
 * pin state before the press as prevIsPinned.
 */
import { patchShortcutCommandPinned } from "@/features/shortcuts/api";
import { createPinReport } from "@/features/shortcuts/createPinReport";
import { useShortcutMutation } from "@/features/shortcuts/useShortcutMutation";

type Variables = { id: string; isShared?: boolean; prevIsPinned?: boolean };

export const useToggleMyShortcutPinned = () =>
  useShortcutMutation<Variables>({
    ...createPinReport("my_page"),
    mutationFn: patchShortcutCommandPinned,
    getSource: () => "everywhere",
  });
