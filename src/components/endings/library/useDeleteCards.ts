/*
 * Asks for confirmation and then deletes the ticked cards of one epilogue. Both results are
 * reported through `onAction`, but only a success refreshes the cards and calls `onDeleted`.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { deleteCustomEndingCards } from "@/features/collectedEndings/api";
import { type EndingPlace, refreshEndingCards } from "@/features/collectedEndings/customCards";
import type { DeleteOutcome } from "./records";

type Options = EndingPlace & {
  epilogueId: string;
  cardIds: string[];
  onAction?: (outcome: DeleteOutcome) => void;
  onDeleted: () => void;
};

/** Deletes the reader's own cards, once they have said yes. */
export function useDeleteCards({ epilogueId, cardIds, onAction, onDeleted, ...place }: Options) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // Both outcomes carry the requested ids, so on a failure `deleteCount` is the number asked for,
  // not the number deleted.
  const tell = (resultStatus: "success" | "fail") =>
    onAction?.({ deleteCount: cardIds.length, resultStatus, selectedImageIds: cardIds });

  const { mutateAsync, isPending: isDeleting } = useMutation({
    mutationFn: () => deleteCustomEndingCards(epilogueId, cardIds),
    // `onDeleted` comes last, after the report, the toast and the refresh have been started.
    onSuccess() {
      tell("success");
      toast({ title: "엔딩 카드를 삭제했어요" });
      refreshEndingCards(queryClient, place);
      onDeleted();
    },
    // The error is dealt with here, which is why the dialog's action can swallow the rejection of
    // `mutateAsync`.
    onError(error) {
      tell("fail");
      handleErrorWithToast(error);
    },
  });
  return {
    isDeleting,
    askToDelete: () =>
      void Dialog.show({
        title: "이미지를 삭제할까요?",
        description: "삭제된 이미지는 다시 복구할 수 없어요",
        primaryActionLabel: "삭제",
        secondaryActionLabel: "취소",
        // The sheet tells of a failure, and keeps what was ticked.
        onPressPrimaryAction: () => mutateAsync().catch(() => {}),
      }),
  };
}
