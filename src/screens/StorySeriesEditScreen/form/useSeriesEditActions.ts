/*
 * Runs the server calls of the editor behind one lock. Each button is wrapped by once, which logs
 * the press, marks the editor busy and swallows a rejection; the wrapped action picks create or
 * patch by whether there is a seriesId. Saving an existing series first waits for the form to
 * settle and sends just the changes it returns. Since any throw ends the action, the later steps,
 * such as publishing, the toast and leaving, run only after the earlier ones succeed.
 */
import { useRef, useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { useToast } from "@/components/common/popups/useToast";
import { resolveCoverUrl } from "@/features/series/editor/resolveCoverUrl";
import { useMutateStorySeriesCreate } from "@/features/series/mutations/useMutateStorySeriesCreate";
import { useMutateStorySeriesPatch } from "@/features/series/mutations/useMutateStorySeriesPatch";
import { useMutateStorySeriesPublish } from "@/features/series/mutations/useMutateStorySeriesPublish";
import type { SeriesText } from "./records";
import type { useSeriesEditLog } from "./useSeriesEditLog";
import type { SeriesEditForm } from "./useStorySeriesEditForm";

type Options = {
  editor: SeriesEditForm;
  seriesId?: string;
  /** Asks what has to be asked before readers see these stories as a series. */
  confirmPublishing: (storyIds: string[]) => Promise<boolean>;
  /** A cover is on its way. */
  isUploading: boolean;
  /** The new series has got its id. */
  onCreate: (seriesId: string) => void;
  logButton: ReturnType<typeof useSeriesEditLog>["logButton"];
};

/**
 * Swaps the cover object for the address it resolves to. If there is none, the key is left out and
 * not sent as null. Fields missing from a partial text stay missing.
 */
function toRequest<Text extends Partial<SeriesText>>({ cover, ...text }: Text) {
  const portraitImageUrl = resolveCoverUrl(cover);
  return { ...text, ...(portraitImageUrl && { portraitImageUrl }) };
}

const askToLeave = async () =>
  (await showDialog({
    title: "저장하지 않고 나가시겠어요?",
    primaryLabel: "나가기",
    secondaryLabel: "취소",
  })) === "primary";

/** Saving, publishing and leaving, one at a time. A failure has been told by its mutation and leaves the form as it is. */
export function useSeriesEditActions(options: Options) {
  const { editor, seriesId, confirmPublishing, isUploading, onCreate, logButton } = options;
  const toast = useToast();
  const creation = useMutateStorySeriesCreate();
  const patch = useMutateStorySeriesPatch();
  const publication = useMutateStorySeriesPublish();
  // A ref and not only isBusy, because state changes with the next render: a second tap before
  // that would still see false.
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const { form, force, hasChanges, settle, forget } = editor;
  // Asks before leaving while there are unsaved changes, an upload or a running request.
  const leave = useLeaveGuard({
    isOn: hasChanges || isUploading || isBusy,
    isSaving: isBusy,
    ask: askToLeave,
  });
  const { storyIds } = form;

  const once = (button: "save" | "publish", action: () => Promise<void>) => async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    logButton(button);
    setBusy(true);
    // Catching here lets the two resets below run after a failure too, so the buttons work again.
    await action().catch(() => undefined);
    isRunning.current = false;
    setBusy(false);
  };
  async function create(isPublishing?: true) {
    const { storyIds: initialStoryIds, ...text } = toRequest(form);
    const series = await creation.mutateAsync({ ...text, initialStoryIds, force, isPublishing });
    return series?._id;
  }
  async function save(id: string, isAgreedOriginal?: true) {
    const settled = await settle();
    // The throw is caught in once. It stops the caller as well, so a publish doesn't go on with
    // text that was not saved.
    if (!settled) throw new Error("The author goes on writing");
    await patch.mutateAsync({ seriesId: id, ...toRequest(settled.changes), force, isAgreedOriginal });
    // Reached only when the patch went through; after a failure the form's record of changes is
    // left alone.
    forget();
  }
  function finish(title: string) {
    toast({ title });
    leave();
  }

  return {
    isBusy,
    saveDraft: once("save", async () => {
      if (seriesId) {
        await save(seriesId);
      } else {
        const id = await create();
        // No id back means no switch to the edit screen and no success toast.
        if (!id) return;
        onCreate(id);
        forget();
      }
      toast({ title: "저장됐어요" });
    }),
    publish: once("publish", async () => {
      if (!(await confirmPublishing(storyIds))) return;
      if (seriesId) {
        // The patch comes first so that what is published holds the latest edits; an unchanged
        // draft skips it.
        if (hasChanges) await save(seriesId);
        await publication.mutateAsync({ seriesId, publish: true });
      } else if (!(await create(true))) return;
      finish("시리즈를 발행했어요");
    }),
    // Takes an argument, so the wrapped function is built and called at once for each press.
    savePublished: (isAgreedOriginal?: true) =>
      once("publish", async () => {
        if (!seriesId) return;
        await save(seriesId, isAgreedOriginal);
        finish("시리즈를 저장했어요");
      })(),
  };
}
