/*
 * Sends the form to the server and tracks whether a request is running. Each button action goes
 * through run, which logs, sets isBusy and swallows a rejection. Within an action, a seriesId
 * leads to a patch and its absence to a create. As a rejected mutation ends the action, neither
 * the success toast nor the leaving that follows it happens after a failure. The log helpers that
 * the actions take as an option are defined here too.
 */
import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { useToast } from "@/components/common/popups/useToast";
import { useSeriesBuilderLog } from "@/components/series/builderParts";
import {
  useMutateStorySeriesCreate,
  useMutateStorySeriesPatch,
  useMutateStorySeriesPublish,
} from "@/features/series/mutations";
import type { StorySeries } from "@/features/series/records";
import type { SeriesEditForm } from "./useStorySeriesEditForm";

type Button = "save" | "publish" | "image_upload" | "image_select_character";

export function useSeriesEditLog(series?: StorySeries) {
  const log = useSeriesBuilderLog(series);
  return {
    logButton: (button: Button) => log(button, { page_type: "edit" }),
    // The answer is the logged event and the dialog's name its property, the other way round from
    // what the argument order suggests.
    logDialog: (dialog: string, answer: "confirm" | "cancel") => log(answer, { modal_type: dialog }),
  };
}

type Options = {
  editor: SeriesEditForm;
  seriesId?: string;
  /** Whether the series contains an original. */
  isOriginal: boolean;
  isUploading: boolean;
  onCreate: (seriesId: string) => void;
  logButton: ReturnType<typeof useSeriesEditLog>["logButton"];
};

/**
 * Closing the dialog counts as a no, because only the primary button gives true.
 */
const confirmOriginalPublication = async () =>
  (await showDialog({
    title: "타비오 오리지널 수정 유의사항",
    description: "타비오 오리지널 시리즈는 발행 후 취소·삭제가 제한됩니다. 계속하시겠어요?",
    primaryLabel: "발행",
    secondaryLabel: "취소",
  })) === "primary";

const confirmLeave = async () =>
  (await showDialog({
    title: "저장하지 않고 나가시겠어요?",
    primaryLabel: "나가기",
    secondaryLabel: "취소",
  })) === "primary";

/** Saves or publishes the series. Mutations show errors and keep the form. */
export function useSeriesEditActions(options: Options) {
  const { editor, seriesId, isOriginal, isUploading, onCreate, logButton } = options;
  const toast = useToast();
  const creation = useMutateStorySeriesCreate();
  const patch = useMutateStorySeriesPatch();
  const publication = useMutateStorySeriesPublish();
  const [isBusy, setBusy] = useState(false);
  const { form, hasChanges, portraitImageUrl } = editor;
  // The guard is on during uploads and requests as well, not just while the form differs from the
  // saved series.
  const leave = useLeaveGuard({
    isOn: hasChanges || isUploading || isBusy,
    isSaving: isBusy,
    ask: confirmLeave,
  });
  const { name, description, storyIds, force } = form;
  // The part that create and patch have in common. Without a cover address the key is left out, so
  // no null is sent; the story ids are added by each call, since create names them
  // initialStoryIds.
  const text = { name, description, ...(portraitImageUrl && { portraitImageUrl }), force };

  const run = (button: "save" | "publish", action: () => Promise<void>) => async () => {
    logButton(button);
    setBusy(true);
    // The rejection stops here, so isBusy is always set back and the buttons come alive again.
    await action().catch(() => undefined);
    setBusy(false);
  };
  // With isPublishing the series is created and published by one request, so publish makes no
  // second call on this path.
  async function create(isPublishing?: true) {
    const series = await creation.mutateAsync({ ...text, initialStoryIds: storyIds, isPublishing });
    return series?._id;
  }
  const save = (id: string, isAgreedOriginal?: true) =>
    patch.mutateAsync({ seriesId: id, ...text, storyIds, isAgreedOriginal });
  function finish(title: string) {
    toast({ title });
    leave();
  }

  return {
    isBusy,
    saveDraft: run("save", async () => {
      if (seriesId) {
        await save(seriesId);
      } else {
        const id = await create();
        // Without an id there is nothing to switch the screen to, and no toast claims a save.
        if (!id) return;
        // Hands over the id, which has to come back as seriesId for the next save to patch this
        // series.
        onCreate(id);
      }
      toast({ title: "저장됐어요" });
    }),
    publish: run("publish", async () => {
      if (seriesId) {
        // Edits are saved before publishing; if the patch fails, the throw skips the publication.
        // With no changes the patch is left out.
        if (hasChanges) await save(seriesId);
        await publication.mutateAsync({ seriesId, publish: true });
      } else {
        if (isOriginal && !(await confirmOriginalPublication())) return;
        if (!(await create(true))) return;
      }
      finish("시리즈를 발행했어요");
    }),
    // The agreement is known only when the button is pressed, so run's result is built with it and
    // called immediately.
    savePublished: (isAgreedOriginal?: true) =>
      run("publish", async () => {
        // Only a series that exists can be updated, so without an id this ends before any request
        // or toast.
        if (!seriesId) return;
        await save(seriesId, isAgreedOriginal);
        finish("시리즈를 저장했어요");
      })(),
  };
}
