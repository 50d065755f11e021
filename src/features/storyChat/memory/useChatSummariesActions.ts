/*
 * Keeps the state of choosing memories from a list: an edit flag, and a Map from memory id to its
 * creator. Each change sets another Map instead of altering the one in state, so React redraws.
 * Leaving edit mode empties the choice as well; handleDelete does just that and sends no request
 * itself.
 */
import { useState } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import type { ChatSummaryV2 } from "@/features/storyRooms/records";

type Selection = ReadonlyMap<string, ChatSummaryV2["createdBy"]>;

const NONE: Selection = new Map();

/** Choosing several memories, in the order in which they were chosen. */
export function useChatSummariesActions() {
  const [isEditing, setIsEditing] = useState(false);
  const [selectedIds, setSelectedIds] = useState(NONE);

  const handleDelete = () => {
    setSelectedIds(NONE);
    setIsEditing(false);
  };

  return {
    isEditing,
    selectedIds,
    onPressEdit: () => setIsEditing(true),
    onPressCancelEdit() {
      if (!selectedIds.size) return handleDelete();
      void Dialog.show({
        title: "편집을 취소하시겠어요?",
        description: "저장하지 않은 변경사항이 모두 사라져요",
        primaryActionLabel: "확인",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: handleDelete,
      });
    },
    onPressSelectAll: (summaries: ChatSummaryV2[]) =>
      setSelectedIds(new Map(summaries.map(({ _id, createdBy }) => [_id, createdBy]))),
    onPressDeselectAll: () => setSelectedIds(NONE),
    onSelectItem(id: string, createdBy: ChatSummaryV2["createdBy"]) {
      const next = new Map(selectedIds);
      // Map.delete answers false for an id that wasn't chosen, so one call both tests and removes.
      // With a and b chosen, pressing a leaves b; pressing a again gives b, a.
      if (!next.delete(id)) next.set(id, createdBy);
      setSelectedIds(next);
    },
    handleDelete,
  };
}
