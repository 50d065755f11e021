import { useState } from "react";
import { useCommentStaticContext } from "@/components/comments/CommentStaticContext";
import type { EndingSlots } from "@/components/comments/EndingSlots";
import { PrivateToggle } from "@/components/endingShare/PrivateToggle";
import { EndingShareBottomSheet } from "@/components/endingShare/picker/EndingShareBottomSheet";
import { useEpiloguePrivateStore } from "@/features/collectedEndings/epilogues/useEpiloguePrivateStore";
import { useGetShareBaseInfo } from "@/features/collectedEndings/useGetShareBaseInfo";
import { useGateAction } from "@/features/session/useGateAction";
import { AttachEndingButton } from "./AttachEndingButton";

export const EndingPicker: EndingSlots["Picker"] = ({ endingCard, onChange }) => {
  const { targetId } = useCommentStaticContext();
  const { isGuest } = useGateAction();
  const { isShareable } = useGetShareBaseInfo({ storyId: isGuest ? "" : targetId });
  const { setIsPrivate } = useEpiloguePrivateStore();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {endingCard ? (
        <PrivateToggle
          isPrivate={endingCard.isContentHidden}
          onTogglePrivate={() => onChange({ ...endingCard, isContentHidden: !endingCard.isContentHidden })}
        />
      ) : (
        isShareable && <AttachEndingButton onPress={() => setOpen(true)} />
      )}
      {isOpen && (
        <EndingShareBottomSheet
          storyId={targetId}
          onSelect={({ epilogue, isPrivate }) =>
            onChange({
              ...epilogue.primaryEndingCard,
              endingCardId: epilogue.primaryEndingCard._id,
              epilogueId: epilogue._id,
              isContentHidden: isPrivate,
              title: epilogue.title,
              rarity: epilogue.rarity,
              endingCardCount: epilogue.endingCardCount,
            })
          }
          onDismiss={() => {
            setOpen(false);
            // From here on the card itself says so, and the next one begins anew.
            if (endingCard) setIsPrivate(false);
          }}
        />
      )}
    </>
  );
};
