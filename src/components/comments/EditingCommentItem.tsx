/*
 * Holds the field in which a comment is edited and the hook that keeps the edit until it is saved.
 * The field has no state of its own: text, saving flag and button handlers come in as props. The
 * hook keeps a draft beside the saved comment, and the editing context decides which comment is
 * open. Confirming sends the draft through the controller; success drops it and closes the field,
 * while failure leaves both as they are.
 */
import { type ReactNode, type Ref, useRef, useState } from "react";
import { StyleSheet, type TextInput } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import type { AttachedEndingCard, CommentVM } from "@/features/comments/records";
import { getEndingProps } from "@/features/comments/useCommentAnalytics";
import { useCommentEditingContext, useCommentStaticContext } from "./CommentProvider";

type Props = {
  inputRef?: Ref<TextInput>;
  editingContent: string;
  header?: ReactNode;
  bottomAbove?: ReactNode;
  bottomLeft?: ReactNode;
  isSaving?: boolean;
  onChangeText: (text: string) => void;
  onPressConfirm: () => void;
  onPressCancel: () => void;
};

const MAX_LENGTH = 2000;

const styles = StyleSheet.create({
  box: { borderRadius: 12 },
  header: { flexDirection: "column", alignItems: "stretch" },
  input: { maxHeight: 156 },
});

/** Replaces the text of a comment while it is edited. */
export function EditingCommentItem({
  inputRef,
  editingContent,
  header,
  bottomAbove,
  bottomLeft,
  isSaving = false,
  onChangeText,
  onPressConfirm,
  onPressCancel,
}: Props) {
  return (
    <TextArea.Container
      value={editingContent}
      onChangeText={onChangeText}
      maxLength={MAX_LENGTH}
      style={styles.box}
    >
      {header && <TextArea.Header style={styles.header}>{header}</TextArea.Header>}
      <TextArea.Input
        ref={inputRef}
        autoFocus
        scrollEnabled
        readOnly={isSaving}
        fontColor="primary"
        accessibilityLabel="댓글 수정"
        style={styles.input}
      />
      {bottomAbove}
      <TextArea.Footer justify="between" align="center">
        {bottomLeft ?? <HStack />}
        <HStack gap={8}>
          <Button variant="outline" size="default" label="취소" disabled={isSaving} onPress={onPressCancel} />
          <Button
            size="default"
            label="수정"
            loading={isSaving}
            disabled={editingContent === ""}
            onPress={onPressConfirm}
          />
        </HStack>
      </TextArea.Footer>
    </TextArea.Container>
  );
}

/**
 * Compares by id and hidden flag, not by object, so a fresh copy of the same card counts as
 * unchanged. No card before and none after is also unchanged; adding or removing one is a change.
 */
const isCardChanged = (before?: AttachedEndingCard, after?: AttachedEndingCard) =>
  before?.endingCardId !== after?.endingCardId || before?.isContentHidden !== after?.isContentHidden;

/** The edited text and ending of a comment until they are saved. */
export function useCommentEdit(item: CommentVM, isReply: boolean) {
  const { analytics, controller } = useCommentStaticContext();
  const { editingCommentId, startEditing, cancelEditing } = useCommentEditingContext();
  const toast = useToast();
  // Kept when the user starts to edit another comment.
  const [draft, setDraft] = useState<{ content: string; endingCard?: AttachedEndingCard }>();
  const [isSaving, setSaving] = useState(false);
  // A ref, because isSaving changes only with the next render, and a second tap before that would
  // send the edit twice.
  const isBusy = useRef(false);

  // Until the first change there is no draft, and both values follow the saved comment.
  const { content, endingCard } = draft ?? item;
  const isNewCard = isCardChanged(item.endingCard, endingCard);
  const isChanged = content !== item.content || isNewCard;

  // Without a draft the values fall back to the saved comment, so the next edit starts from there.
  function finish() {
    setDraft(undefined);
    cancelEditing();
  }

  function cancel() {
    // With nothing changed there is nothing to lose, so no question is asked.
    if (!isChanged) return finish();
    void Dialog.show({
      title: "댓글에서 나가시겠어요?",
      description: "변경 내용이 저장되지 않아요",
      primaryActionLabel: "나가기",
      secondaryActionLabel: "계속 작성",
      onPressPrimaryAction: finish,
    });
  }

  async function confirm() {
    if (isBusy.current || content === "") return;
    // An unchanged comment closes without a request, a log entry or a toast.
    if (!isChanged) return finish();
    isBusy.current = true;
    setSaving(true);
    // Describes the ending the comment had before the edit, and serves both log calls, so start
    // and completion carry the same values.
    const props = {
      ...getEndingProps(item.endingCard),
      is_reply: isReply,
      write_type: "modify" as const,
    };
    analytics.logWrite(props);
    try {
      // The third argument is undefined if the card is unchanged, null if it was taken off, and
      // otherwise the new card.
      await controller.updateContent(item.id, content, isNewCard ? (endingCard ?? null) : undefined);
      analytics.logWriteDone(props);
      finish();
      toast({ title: "댓글이 수정되었어요" });
    } catch {
      // The controller shows the error. The text stays in the field.
    } finally {
      isBusy.current = false;
      setSaving(false);
    }
  }

  return {
    isEditing: editingCommentId === item.id,
    content,
    // The draft replaces the saved comment as a whole, so each setter must carry the other value
    // along. Storing the text alone would lose the card.
    setContent: (text: string) => setDraft({ content: text, endingCard }),
    endingCard,
    setEndingCard: (card?: AttachedEndingCard) => setDraft({ content, endingCard: card }),
    isSaving,
    start: () => startEditing(item.id),
    cancel,
    confirm,
  };
}
