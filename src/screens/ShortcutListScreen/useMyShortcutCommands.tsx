/*
 * Gathers the list query, the pin and delete mutations, the press handlers and the delete dialog
 * of the shortcut list. Deleting takes two steps: a press only stores the item as deleteTarget,
 * and confirming in the dialog sends the mutation. Pinning has no such step and is sent at once.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Dialog } from "@/components/common/design/dialog/Dialog";
import { deleteShortcutCommand, patchShortcutCommandPinned } from "@/features/shortcuts/api";
import { createDeleteOptions, createPinOptions, useShortcutMutation } from "@/features/shortcuts/mutations";
import { shortcutQueryKeys } from "@/features/shortcuts/queries";
import type { ShortcutCommand, ShortcutSourceType } from "@/features/shortcuts/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export const useMyShortcutCommands = () =>
  useQuery({ ...shortcutQueryKeys.getMyShortcutCommands, refetchOnMount: "always" });

type DeleteMyShortcutCommandVariables = { id: string; isShared?: boolean; sourceType?: ShortcutSourceType };

/**
 * Keys set after the spread override equal keys from the shared options, so the order matters.
 */
const useDeleteMyShortcutCommand = () =>
  useShortcutMutation<DeleteMyShortcutCommandVariables>({
    ...createDeleteOptions("my_page"),
    mutationFn: deleteShortcutCommand,
    getSource: () => "everywhere",
  });

/**
 * prevIsPinned is the state before the press, not the wanted one.
 */
type ToggleMyShortcutPinnedVariables = { id: string; isShared?: boolean; prevIsPinned?: boolean };

const useToggleMyShortcutPinned = () =>
  useShortcutMutation<ToggleMyShortcutPinnedVariables>({
    ...createPinOptions("my_page"),
    mutationFn: patchShortcutCommandPinned,
    getSource: () => "everywhere",
  });

const source = "my_page";

export function useShortcutListController() {
  const navigation = useRootNavigation();
  const { mutate: togglePin } = useToggleMyShortcutPinned();
  const { mutate: deleteShortcut } = useDeleteMyShortcutCommand();
  // Null means that no delete awaits confirmation. The whole item is kept because the dialog needs
  // its name and the mutation its isPublic and sourceType.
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
      if (!deleteTarget) return;
      const { _id, isPublic, sourceType } = deleteTarget;
      deleteShortcut({ id: _id, isShared: isPublic, sourceType });
      // Clears the target right after the mutation is started, without waiting for its result.
      setDeleteTarget(null);
    },
  };
}

type Props = { target: ShortcutCommand | null; onClose: () => void; onConfirm: () => void };

/**
 * A missing or empty name gives the general warning; a name such as "hi" is shown as "/hi".
 */
export const ShortcutDeleteConfirmDialog = ({ target, onClose, onConfirm }: Props) => (
  <Dialog
    visible={target !== null}
    title="단축어를 삭제할까요?"
    description={
      target?.name
        ? `/${target.name} 단축어를 삭제하면 다시 되돌릴 수 없어요.`
        : "삭제한 단축어는 다시 되돌릴 수 없어요."
    }
    primaryButton={{ label: "삭제", onPress: onConfirm }}
    secondaryButton={{ label: "취소", onPress: onClose }}
    onClose={onClose}
  />
);
