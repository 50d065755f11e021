/*
 * Supplies the shortcut list with its navigation, pin and delete handlers. A delete press only
 * fills deleteTarget; onConfirmDelete then sends the mutation for that item and empties it again,
 * while closing the dialog empties it without sending.
 */
import { useState } from "react";
import type { ShortcutCommand } from "@/features/shortcuts/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useDeleteMyShortcutCommand } from "./useDeleteMyShortcutCommand";
import { useToggleMyShortcutPinned } from "./useToggleMyShortcutPinned";

const source = "my_page";

export function useShortcutListController() {
  const navigation = useRootNavigation();
  const { mutate: togglePin } = useToggleMyShortcutPinned();
  const { mutate: deleteShortcut } = useDeleteMyShortcutCommand();
  const [deleteTarget, setDeleteTarget] = useState<ShortcutCommand | null>(null);

  return {
    deleteTarget,
    onPressAdd: () => navigation.navigate("ShortcutEditScreen", { source }),
    onPressEdit: ({ _id: id }: ShortcutCommand) => navigation.navigate("ShortcutEditScreen", { id, source }),
    onPressTogglePin: ({ _id, isPublic, isPinned }: ShortcutCommand) =>
      togglePin({ id: _id, isShared: isPublic, prevIsPinned: isPinned }),
    onPressDelete: (item: ShortcutCommand) => setDeleteTarget(item),
    onCloseDeleteDialog: () => setDeleteTarget(null),
    onConfirmDelete() {
      // Confirming with no target does nothing, so a second confirm after the target is cleared
      // sends no second delete.
      if (!deleteTarget) return;
      const { _id, isPublic, sourceType } = deleteTarget;
      deleteShortcut({ id: _id, isShared: isPublic, sourceType });
      setDeleteTarget(null);
    },
  };
}
