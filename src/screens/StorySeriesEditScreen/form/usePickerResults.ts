/*
 * Applies what a picker screen left behind once the editor has focus again. The result is consumed
 * from the form hook and its mode decides the path: a cover goes through a dialog, story ids go
 * straight into the form.
 */
import { useEffect, useEffectEvent } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { NAME_MAX_LENGTH } from "@/features/series/editor";
import type { PendingPickerResult } from "@/features/series/records";
import { cutBetweenCharacters } from "@/lib/text";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import type { useSeriesEditLog } from "./useSeriesEditLog";
import type { SeriesEditForm } from "./useStorySeriesEditForm";

type Cover = Extract<PendingPickerResult, { mode: "single-cover" }>;
type Options = {
  editor: SeriesEditForm;
  logDialog: ReturnType<typeof useSeriesEditLog>["logDialog"];
};

/** Takes over what was chosen on the pages that the editor opens, when it comes back to the front. */
export function usePickerResults({ editor, logDialog }: Options) {
  const { setters } = editor;
  const isFocused = useIsScreenFocused();

  async function takeCover({ name, simpleDescription, portraitImage, profileImage }: Cover) {
    if (!portraitImage && !profileImage) return;
    // The cover is set before the question, so it stays whatever the answer; only the name and
    // description depend on it.
    setters.setCover({ portraitImage, profileImage });
    const answer = await showDialog({
      title: "커버 이미지를 변경했어요",
      description: "이 작품의 제목과 한 줄 소개도 가져올까요?",
      primaryLabel: "확인",
      secondaryLabel: "취소",
    });
    // Closing the dialog without an answer is not logged as a cancel.
    if (answer === "dismissed") return;
    logDialog("cover_image_meta_import", answer === "primary" ? "confirm" : "cancel");
    if (answer !== "primary") return;
    if (name) setters.setName(cutBetweenCharacters(name, NAME_MAX_LENGTH));
    if (simpleDescription) setters.setDescription(simpleDescription);
  }
  // As an effect event this reads the latest editor, while the effect below runs on a change of
  // focus and not on every edit.
  const take = useEffectEvent(() => {
    const result = editor.consumePendingPickerResult();
    if (!result) return;
    if (result.mode === "single-cover") return void takeCover(result);
    setters.setStoryIds(result.storyIds);
    // A pure reordering brings in no story, so it never sets the flag.
    if (result.mode !== "order" && result.force) setters.markForceMove();
  });
  useEffect(() => {
    if (isFocused) take();
  }, [isFocused]);
}
