/*
 * Lets a comment in the editor carry one ending. With an ending it shows a preview that can be
 * removed; without one it offers a button that opens the share sheet, provided the story is
 * shareable. The parent holds the ending, and onChange receives either the picked one or undefined
 * after a removal.
 */
import { useState } from "react";
import { type EndingSlots, useCommentStaticContext } from "@/components/comments/CommentProvider";
import { EpiloguePreview } from "@/components/endingShare/EpiloguePreview";
import { EndingShareBottomSheet } from "@/components/endingShare/picker/EndingShareBottomSheet";
import { useGetShareBaseInfo } from "@/features/collectedEndings/queries";
import { AttachEndingButton } from "./AttachEndingButton";

/** In a comment that is being edited: its ending, and the way to another. */
export const EndingPicker: NonNullable<EndingSlots["Picker"]> = ({ endingCard, onChange }) => {
  const { targetId } = useCommentStaticContext();
  const { isShareable } = useGetShareBaseInfo({ storyId: targetId });
  const [isOpen, setOpen] = useState(false);
  // The picked epilogue is flattened into one record: the primary card's fields are spread first,
  // so the epilogue's title, rarity and count win over fields of the same name. Picking doesn't
  // close the sheet here; onDismiss does that.
  return (
    <>
      {endingCard ? (
        <EpiloguePreview {...endingCard} isDeletable onDelete={() => onChange(undefined)} />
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
          onDismiss={() => setOpen(false)}
        />
      )}
    </>
  );
};
