/*
 * Shows one button under the card library, which sets the primary card or deletes the ticked ones,
 * depending on the mode. Both hooks run in either mode, and the mode only picks which button is
 * drawn. A success on either side ends in `onClose`, while a failure leaves the library open. The
 * fields that aren't named in the parameters go to both hooks as `place`.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useChangePrimaryEndingCard } from "@/features/collectedEndings/customCards";
import { MARGIN } from "./layout";
import type { DeleteOutcome, LibraryMode, PrimaryOutcome } from "./records";
import { useDeleteCards } from "./useDeleteCards";

export type FooterContentProps = {
  mode: LibraryMode;
  primaryCardId: string;
  /**
   * `select` mode works with this single id and `delete` mode with the list below.
   */
  selectedId?: string;
  selectedIds: string[];
  epilogueId: string;
  loading?: boolean;
  snapshotId?: string;
  endingId?: string;
  onClose: () => void;
  onDeleteModalAction?: (outcome: DeleteOutcome) => void;
  /** The chosen card. */
  onPrimaryChanged?: (cardId: string) => void;
  onSetRepresentativeAction?: (outcome: PrimaryOutcome) => void;
};

/** The one button of the library. */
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
  ...place
}: FooterContentProps) {
  const { bottom } = useSafeAreaInsets();
  const { changePrimary, isPending } = useChangePrimaryEndingCard({
    ...place,
    // The outcome is reported and the new primary card handed over before the library closes.
    onSuccess(cardId) {
      onSetRepresentativeAction?.({ resultStatus: "success", selectedImageId: cardId });
      onPrimaryChanged?.(cardId);
      onClose();
    },
    // The error handler gets no card id, so it takes the current selection and reports nothing if
    // there is none.
    onError: () =>
      selectedId && onSetRepresentativeAction?.({ resultStatus: "fail", selectedImageId: selectedId }),
  });
  const { askToDelete, isDeleting } = useDeleteCards({
    ...place,
    cardIds: selectedIds,
    onAction: onDeleteModalAction,
    onDeleted: onClose,
  });
  // The bottom padding is the larger of 16 and the safe area inset: an inset of 34 gives 34, and 0
  // gives 16. The primary button is disabled for the card that is already primary.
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
