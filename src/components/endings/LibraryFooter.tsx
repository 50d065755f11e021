/*
 * Shows the one button under the library grid and runs the request behind it. In select mode it
 * makes the chosen card primary; in delete mode it asks for confirmation and then deletes the
 * ticked cards. Both paths report an outcome to the parent first and close the sheet last, and
 * after a failure the sheet stays open with its selection.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { deleteCustomEndingCards } from "@/features/collectedEndings/api";
import {
  type EndingListParams,
  refreshEndingCards,
  useChangePrimaryEndingCard,
} from "@/features/collectedEndings/customCards";
import { type DeleteOutcome, type LibraryMode, MARGIN, type PrimaryOutcome } from "./LibraryCardItem";

type DeleteCardsOptions = EndingListParams & {
  epilogueId: string;
  cardIds: string[];
  onAction?: (outcome: DeleteOutcome) => void;
  /**
   * Runs only after a successful deletion, as the last step.
   */
  onDeleted: () => void;
};

/** Deletes custom cards after a confirmation. */
function useDeleteCards({ epilogueId, cardIds, onAction, onDeleted, ...listParams }: DeleteCardsOptions) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // Both outcomes carry the ids that were asked for, so deleteCount on a failure is the number of
  // cards attempted, not deleted.
  const logAction = (resultStatus: "success" | "fail") =>
    onAction?.({ deleteCount: cardIds.length, resultStatus, selectedImageIds: cardIds });

  const { mutateAsync, isPending: isDeleting } = useMutation({
    mutationFn: () => deleteCustomEndingCards(epilogueId, cardIds),
    onSuccess() {
      logAction("success");
      toast({ title: "엔딩 카드를 삭제했어요" });
      // The result isn't awaited, so onDeleted follows without waiting for new lists. epilogueId
      // was taken out of listParams above and isn't passed on here.
      refreshEndingCards(queryClient, listParams);
      onDeleted();
    },
    onError(error) {
      logAction("fail");
      handleErrorWithToast(error);
    },
  });
  return {
    isDeleting,
    // Nothing is sent until the primary action is pressed. mutateAsync rejects on a failure, so
    // without the catch the handler's promise would reject as well, after onError has already
    // dealt with the error.
    askToDelete: () =>
      void Dialog.show({
        title: "이미지를 삭제할까요?",
        description: "삭제된 이미지는 다시 복구할 수 없어요",
        primaryActionLabel: "삭제",
        secondaryActionLabel: "취소",
        // `onError` shows the failure. The selection stays.
        onPressPrimaryAction: () => mutateAsync().catch(() => {}),
      }),
  };
}

export type FooterContentProps = {
  mode: LibraryMode;
  primaryCardId: string;
  selectedId?: string;
  selectedIds: string[];
  epilogueId: string;
  /**
   * Shows the button for the primary card as loading, on top of its own request. The delete button
   * doesn't use it.
   */
  loading?: boolean;
  snapshotId?: string;
  endingId?: string;
  onClose: () => void;
  onDeleteModalAction?: (outcome: DeleteOutcome) => void;
  onPrimaryChanged?: (cardId: string) => void;
  onSetRepresentativeAction?: (outcome: PrimaryOutcome) => void;
};

export function FooterContent({
  mode,
  primaryCardId,
  selectedId,
  selectedIds,
  loading = false,
  onClose,
  onDeleteModalAction,
  onPrimaryChanged,
  onSetRepresentativeAction,
  ...listParams
}: FooterContentProps) {
  const { bottom } = useSafeAreaInsets();
  const { changePrimary, isPending } = useChangePrimaryEndingCard({
    ...listParams,
    // The outcome goes out first, then the new primary id, and closing comes last, so the parent's
    // handlers have run before the sheet is told to close.
    onSuccess(cardId) {
      onSetRepresentativeAction?.({ resultStatus: "success", selectedImageId: cardId });
      onPrimaryChanged?.(cardId);
      onClose();
    },
    // The hook's error callback is used without an id, so the current selection is reported. The
    // check narrows the type, as selectedId is optional.
    onError: () =>
      selectedId && onSetRepresentativeAction?.({ resultStatus: "fail", selectedImageId: selectedId }),
  });
  const { askToDelete, isDeleting } = useDeleteCards({
    ...listParams,
    cardIds: selectedIds,
    onAction: onDeleteModalAction,
    onDeleted: onClose,
  });
  // The bottom padding is the larger of 16 and the safe area inset, not their sum: an inset of 34
  // gives 34, and none gives 16. The select button stays disabled while the choice is missing or
  // already primary, so no request is sent that would change nothing.
  return (
    <VStack ph={MARGIN} pt={16} style={{ paddingBottom: Math.max(16, bottom) }}>
      {mode === "select" ? (
        <Button
          size="large"
          width="100%"
          label="대표이미지 설정"
          loading={isPending || loading}
          disabled={!selectedId || selectedId === primaryCardId}
          onPress={() => selectedId && changePrimary(selectedId)}
        />
      ) : (
        <Button
          size="large"
          width="100%"
          label={`${selectedIds.length}개 삭제`}
          loading={isDeleting}
          disabled={selectedIds.length === 0}
          onPress={askToDelete}
        />
      )}
    </VStack>
  );
}
