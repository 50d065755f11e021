import { useState } from "react";
import { useEpiloguePrivateStore } from "@/features/collectedEndings/epilogues/useEpiloguePrivateStore";
import { useGetShareBaseInfo } from "@/features/collectedEndings/queries";
import type { AttachedEndingCard } from "@/features/comments/records";
import { useGateAction } from "@/features/session/useGateAction";
import type { EndingShareSelection } from "./EndingShareBottomSheet";

/** The ending that goes with the comment being written, and the one that was pressed in another's. */
export function useCommentEndingShare({ storyId }: { storyId: string }) {
  const { isGuest } = useGateAction();
  const { isShareable } = useGetShareBaseInfo({ storyId: isGuest ? "" : storyId });
  const { isPrivate, setIsPrivate } = useEpiloguePrivateStore();
  const [isEndingSheetVisible, setSheetVisible] = useState(false);
  const [selectedEnding, setSelectedEnding] = useState<EndingShareSelection>();
  const [endingModalData, setEndingModalData] = useState<AttachedEndingCard>();

  const forget = () => {
    setSelectedEnding(undefined);
    setIsPrivate(false);
  };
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
    handleDeleteEnding: forget,
    handleRegisterSuccess: forget,
    isPrivate,
    setIsPrivate,
    endingModalData,
    handlePressEndingCard: setEndingModalData,
    closeEndingModal: () => setEndingModalData(undefined),
  };
}
