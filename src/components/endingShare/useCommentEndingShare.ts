/*
 * Keeps the state of a comment's ending: whether the picker is open, what was picked, and which
 * ending of another comment is being viewed. A selection flows in through `handleSelectEnding` and
 * out as `endingCard`, in the form that a comment carries. Deleting it or posting the comment
 * clears it.
 */
import { useState } from "react";
import { useGetShareBaseInfo } from "@/features/collectedEndings/queries";
import type { AttachedEndingCard } from "@/features/comments/records";
import { useGateAction } from "@/features/session/useGateAction";
import type { EndingShareSelection } from "./EndingShareBottomSheet";
import { useEpiloguePrivateStore } from "./PrivateToggle";

/** The ending attached to a new comment, and the one opened from another comment. */
export function useCommentEndingShare({ storyId }: { storyId: string }) {
  const { isGuest } = useGateAction();
  // A guest's request carries an empty id in place of the story's.
  const { isShareable } = useGetShareBaseInfo({ storyId: isGuest ? "" : storyId });
  const { isPrivate, setIsPrivate } = useEpiloguePrivateStore();
  const [isEndingSheetVisible, setSheetVisible] = useState(false);
  const [selectedEnding, setSelectedEnding] = useState<EndingShareSelection>();
  const [endingModalData, setEndingModalData] = useState<AttachedEndingCard>();

  // Also turns the shared privacy flag off, so that the next comment doesn't start out hidden.
  const reset = () => {
    setSelectedEnding(undefined);
    setIsPrivate(false);
  };
  // `endingCard` is undefined without a selection. It reads `isPrivate` from the store and not
  // from the selection, so a toggle made after picking still counts.
  const epilogue = selectedEnding?.epilogue;
  return {
    isShareable,
    isEndingSheetVisible,
    openEndingSheet: () => setSheetVisible(true),
    closeEndingSheet: () => setSheetVisible(false),
    selectedEnding,
    handleSelectEnding(selection: EndingShareSelection) {
      setSelectedEnding(selection);
      setIsPrivate(selection.isPrivate);
    },
    endingCard: epilogue && {
      endingCardId: epilogue.primaryEndingCard._id,
      epilogueId: epilogue._id,
      isContentHidden: isPrivate,
      title: epilogue.title,
      rarity: epilogue.rarity,
    },
    handleDeleteEnding: reset,
    handleRegisterSuccess: reset,
    isPrivate,
    setIsPrivate,
    endingModalData,
    handlePressEndingCard: setEndingModalData,
    closeEndingModal: () => setEndingModalData(undefined),
  };
}
