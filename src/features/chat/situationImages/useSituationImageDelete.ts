/*
 * Deletes one picture in two steps: the returned function opens a dialog, and only its primary
 * button starts the mutation. Success shows a toast and then tells the caller, who has to update
 * its own view; a failure is only passed to `onError`.
 */
import { useMutation } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { deleteSituationImage } from "@/features/chat/api/deleteSituationImage";
import type { SituationImageTarget } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { navigationRef } from "@/services/navigation/navigationRef";

type Options = SituationImageTarget & {
  imageId: string;
  /** The caller takes the picture out of what it shows. */
  onSuccess?: (imageId: string) => void;
  onError?: (error: Error) => void;
  /**
   * Called when the dialog is about to open, so it also counts presses that are cancelled
   * afterwards.
   */
  onPressDelete?: () => void;
};

/** Asks before it deletes a picture: what it has cost is not given back. */
export function useSituationImageDelete({
  onSuccess,
  onError,
  onPressDelete,
  chatId,
  imageId,
  messageId,
  type,
}: Options) {
  const toast = useToast();
  const { mutate } = useMutation({
    mutationFn: deleteSituationImage,
    onSuccess(_answer, deleted) {
      toast({ title: "이미지가 삭제되었어요" });
      // The id comes from the request and not from the props, which may belong to another picture
      // by the time the answer arrives.
      onSuccess?.(deleted.imageId);
    },
    onError,
  });

  return function requestDelete() {
    // Without one of these ids the press does nothing: no callback, no dialog.
    if (!chatId || !imageId || !messageId) return;
    onPressDelete?.();
    void Dialog.show({
      title: "이미지를 삭제하시겠어요?",
      description: "이미지를 삭제하면\n차감된 페빗는 환불되지 않아요",
      primaryActionLabel: "삭제",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        Analytics.logEvent("click_delete_confirm_btn", {
          feature_name: "real_time_image",
          screen_name: navigationRef.getCurrentRoute()?.name,
          service_detail: "situation_img_gen",
        });
        mutate({ chatId, imageId, messageId, type });
      },
    });
  };
}
