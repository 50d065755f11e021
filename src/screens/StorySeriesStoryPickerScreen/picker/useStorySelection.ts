/*
 * Tracks which stories are chosen, one or several, and asks before taking a story that is in
 * another series. The ids stay in the order of choice.
 */
import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import type { SelectableStory } from "@/features/series/records";

type Options = {
  stories: SelectableStory[];
  isSingleSelect: boolean;
  initialSelectedIds?: string[];
  lockedStoryIds: string[];
  logMove: (answer: "confirm" | "cancel") => void;
};

/** The chosen stories, in the order of the choice. One that is in another series leaves it only when asked to. */
export function useStorySelection(options: Options) {
  const { stories, isSingleSelect, initialSelectedIds, lockedStoryIds, logMove } = options;
  // undefined means not decided yet and is different from an empty choice.
  const [chosen, setChosen] = useState<string[] | undefined>(isSingleSelect ? [] : initialSelectedIds);
  // Setting state during render is allowed here because the condition ends it: even an empty array
  // is truthy, so the next render skips this.
  if (!chosen && stories.length > 0) {
    setChosen(stories.filter(({ isSelected }) => isSelected).map(({ _id }) => _id));
  }
  const selectedIds = chosen ?? [];
  const change = (edit: (ids: string[]) => string[]) => setChosen((ids = []) => edit(ids));

  async function mayMove() {
    const answer = await showDialog({
      title: "작품을 이동할까요?",
      description:
        "이미 다른 시리즈에 포함된 작품이에요.\n확인을 누르면 기존 시리즈에서 제거되고\n현재 시리즈로 이관돼요.",
      primaryLabel: "확인",
      secondaryLabel: "취소",
    });
    // Dismissing the dialog counts as a no but isn't logged as an answer.
    if (answer !== "dismissed") logMove(answer === "primary" ? "confirm" : "cancel");
    return answer === "primary";
  }

  return {
    selectedIds,
    async toggleSelection(id: string) {
      const isChosen = selectedIds.includes(id);
      if (isSingleSelect) return setChosen(isChosen ? [] : [id]);
      if (isChosen) {
        if (!lockedStoryIds.includes(id)) change((ids) => ids.filter((each) => each !== id));
        return;
      }
      const isElsewhere = stories.some(({ _id, isInOtherSeries }) => _id === id && isInOtherSeries);
      if (isElsewhere && !(await mayMove())) return;
      // Edits the latest ids, since the choice may have changed while the dialog was open; the
      // check prevents duplicates.
      change((ids) => (ids.includes(id) ? ids : [...ids, id]));
    },
  };
}
