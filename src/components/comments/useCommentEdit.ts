/*
 * Holds the unsaved changes to one comment and either saves or drops them. The editing context
 * knows which comment is open, while the draft lives here and only exists after the first change;
 * until then the comment's own values are returned. A finished save, an edit without changes and a
 * confirmed discard all end in the same step, which clears the draft and closes the editor.
 */
import { useRef, useState } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import type { AttachedEndingCard, CommentVM } from "@/features/comments/records";
import { getEndingProps } from "@/features/comments/useCommentAnalytics";
import { useCommentEditingContext } from "./CommentEditingContext";
import { useCommentStaticContext } from "./CommentStaticContext";

const hasOtherCard = (before?: AttachedEndingCard, after?: AttachedEndingCard) =>
  before?.endingCardId !== after?.endingCardId || before?.isContentHidden !== after?.isContentHidden;

/** The writer's change of a comment, kept apart from what the comment says until it is saved. */
export function useCommentEdit(item: CommentVM, isReply: boolean) {
  const { analytics, controller } = useCommentStaticContext();
  const { editingCommentId, startEditing, cancelEditing } = useCommentEditingContext();
  const toast = useToast();
  // It outlives the edit of another comment.
  const [draft, setDraft] = useState<{ content: string; endingCard?: AttachedEndingCard }>();
  const [isSaving, setSaving] = useState(false);
  // The ref changes at once, whereas `isSaving` shows only after the next render, so a second
  // press in between is still stopped.
  const isBusy = useRef(false);

  const { content, endingCard } = draft ?? item;
  const isNewCard = hasOtherCard(item.endingCard, endingCard);
  const isChanged = content !== item.content || isNewCard;

  function end() {
    setDraft(undefined);
    cancelEditing();
  }

  function cancel() {
    if (!isChanged) return end();
    void Dialog.show({
      title: "댓글에서 나가시겠어요?",
      description: "변경 내용이 저장되지 않아요",
      primaryActionLabel: "나가기",
      secondaryActionLabel: "계속 작성",
      onPressPrimaryAction: end,
    });
  }

  async function confirm() {
    if (isBusy.current || content === "") return;
    if (!isChanged) return end();
    isBusy.current = true;
    setSaving(true);
    const props = {
      ...getEndingProps(item.endingCard),
      is_reply: isReply,
      write_type: "modify" as const,
    };
    analytics.logWrite(props);
    try {
      // The card has three cases: undefined if it is unchanged, null if it was removed, otherwise
      // the card that is now attached.
      await controller.updateContent(item.id, content, isNewCard ? (endingCard ?? null) : undefined);
      analytics.logWriteDone(props);
      end();
      toast({ title: "댓글이 수정되었어요" });
    } catch {
      // The controller has told; the change stays in its field.
    } finally {
      isBusy.current = false;
      setSaving(false);
    }
  }

  return {
    isEditing: editingCommentId === item.id,
    content,
    // A draft is replaced as a whole, so each setter carries the other value along.
    setContent: (text: string) => setDraft({ content: text, endingCard }),
    endingCard,
    setEndingCard: (card?: AttachedEndingCard) => setDraft({ content, endingCard: card }),
    isSaving,
    start: () => startEditing(item.id),
    cancel,
    confirm,
  };
}
