/*
 * Lets an author replace a series' header picture or return it to the default, logging each
 * choice. Both ways end in the same patch mutation and a toast, but a new picture goes through the
 * cropper first. The cropper's modal is handed back as a view, so the caller has to render it for
 * picking to work.
 */
import { useImageCropper } from "@/components/common/images/useImageCropper";
import { useToast } from "@/components/common/popups/useToast";
import { useMutateStorySeriesPatch } from "@/features/series/mutations";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { UploadServiceType } from "@/services/imageUpload";

type Options = { seriesId: string; commonEventProps: EventProperties };

/** The author's picture at the top of a series. The caller draws `cropView`. */
export function useHeaderImage({ seriesId, commonEventProps }: Options) {
  const toast = useToast();
  const { mutateAsync } = useMutateStorySeriesPatch();
  const { run, modal } = useImageCropper({
    serviceType: UploadServiceType.STORY_SERIES_HEADER_IMAGE,
    aspect: { w: 16, h: 9 },
    title: "헤더 이미지",
  });
  const logItem = (action: string) =>
    Analytics.logEvent("click_series_character_action_item", {
      ...commonEventProps,
      action_type: action,
      btn_type: "image",
    });
  // The union allows either a new address or the default type in one patch, not a call with
  // neither. The toast follows the awaited mutation, so it appears on success only, and the catch
  // keeps the handlers from rejecting.
  async function change(image: { headerImageUrl: string } | { headerImageType: "default" }, done: string) {
    try {
      await mutateAsync({ seriesId, ...image });
      toast({ title: done });
    } catch {
      // The mutation has told of it.
    }
  }

  return {
    cropView: modal,
    async handlePickHeaderImage() {
      // Logged before the cropper runs, so the choice counts even when no picture comes of it.
      logItem("header_image_edit");
      const headerImageUrl = await run();
      // Without an address from the cropper nothing is patched and no toast is shown.
      if (headerImageUrl) await change({ headerImageUrl }, "헤더 이미지 변경을 했어요");
    },
    async handleApplyDefaultHeaderImage() {
      logItem("basic_image_apply");
      await change({ headerImageType: "default" }, "기본 이미지 적용을 했어요");
    },
    noteOpened: () =>
      Analytics.logEvent("click_series_character_action_btn", { ...commonEventProps, btn_type: "image" }),
  };
}
