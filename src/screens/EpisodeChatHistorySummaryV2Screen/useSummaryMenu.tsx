/*
 * Connects the memory list to the form screen and to the two delete mutations. The row menu works
 * on the one memory it was opened for, while the bulk deletion reads the selection of edit mode.
 * Both deletions pass through the same confirmation dialog, and nothing is sent until its primary
 * action runs.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import type { ChatSummaryListForm, useChatSummariesActions } from "@/features/storyChat/memory/memoryList";
import {
  useDeleteChatSummariesV2,
  useDeleteMultipleChatSummariesV2,
} from "@/features/storyChat/memory/memoryMutations";
import type { ChatSummaryPosition, ChatSummaryV2 } from "@/features/storyChat/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type List = {
  chatId: string;
  characterId: string;
  form: ChatSummaryListForm;
  isCreatable: boolean;
  selection: ReturnType<typeof useChatSummariesActions>;
};

/**
 * Hands the action to the dialog as a function returning a promise; the result of show itself is
 * dropped.
 */
const confirmDelete = (onPressPrimaryAction: () => Promise<unknown>) =>
  void Dialog.show({
    title: "메모리를 삭제하시겠어요?",
    description: "삭제한 메모리는 복구할 수 없어요",
    primaryActionLabel: "확인",
    secondaryActionLabel: "취소",
    onPressPrimaryAction,
  });

/** Menu, form and deletion for the memories of the list. */
export function useSummaryMenu({ chatId, characterId, form, isCreatable, selection }: List) {
  const navigation = useRootNavigation();
  const showActionSheet = useActionSheet();
  const { filter, orderBy } = form;
  // The filter and order go along with the ids, so the mutations and the form know which list they
  // were called from.
  const list = { chatId, characterId, filter, orderBy };
  const { mutateAsync: deleteOne } = useDeleteChatSummariesV2(list);
  const { mutateAsync: deleteSelected } = useDeleteMultipleChatSummariesV2(list);

  // Three uses: no argument for a new memory, summary to edit one, position to add one next to
  // another.
  const openForm = (subject: { summary?: ChatSummaryV2; position?: ChatSummaryPosition } = {}) =>
    navigation.navigate("EpisodeChatHistorySummaryV2FormScreen", { ...list, ...subject });

  function openMenu(summary: ChatSummaryV2) {
    const { _id, createdBy } = summary;
    // A place above or below a row is offered just in the unfiltered list, and while more memories
    // can be created. Otherwise both entries stay visible but disabled.
    const canAddBeside = filter === "all" && isCreatable;
    // Returns the press handler, so nothing opens while the menu is being built.
    const addBeside = (placement: ChatSummaryPosition["placement"]) => () =>
      openForm({ position: { placement, referenceSummaryId: _id } });
    showActionSheet({
      actions: [
        <ActionSheetItem key="edit" title="수정" onPress={() => openForm({ summary })} />,
        <ActionSheetItem
          key="delete"
          title="삭제"
          onPress={() =>
            confirmDelete(() => deleteOne({ summaryId: _id, isUserCreated: createdBy === "user" }))
          }
        />,
        <ActionSheetItem
          key="above"
          title="이 위에 항목 추가"
          disabled={!canAddBeside}
          onPress={addBeside("above")}
        />,
        <ActionSheetItem
          key="below"
          title="이 아래로 항목 추가"
          disabled={!canAddBeside}
          onPress={addBeside("below")}
        />,
      ],
    });
  }

  function confirmDeleteSelected() {
    // Copied when the dialog opens, as pairs of id and creator, so both values sent below come
    // from the same selection. Two of the user's own and one other give three ids and a count of
    // 2.
    const selected = [...selection.selectedIds];
    confirmDelete(async () => {
      await deleteSelected({
        summaryIds: selected.map(([id]) => id),
        userCreatedDeleteCount: selected.filter(([, createdBy]) => createdBy === "user").length,
      });
      // Reached after the deletion has succeeded; if it rejects, this is skipped and the selection
      // is left as it was.
      selection.handleDelete();
    });
  }

  return { openForm, openMenu, confirmDeleteSelected };
}
