/*
 * Runs one tab of the image generation screen: the form, its saved draft, the order and the job
 * being shown. The form lives in `options`, and edits go through `updateOptions`, which also
 * decides whether the draft is saved. `generate` turns the form into a request; once a job is
 * accepted its id goes into `generationId`, which switches on the query for the result. The hook
 * doesn't poll, so it notices a job's end when the cached result is read again.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { Analytics } from "@/services/analytics/Analytics";
import { userStorage } from "@/services/storage/storages";
import { usePostImageGeneration, usePostPromptAutoComplete } from "./mutations";
import {
  imageGenerationQueryKeys,
  useGetImageGenerationResult,
  useGetImageGenerationStyles,
} from "./queries";
import type { ImageGenerationOptions, ImageGenerationResult, ImageGenerationType } from "./records";

/**
 * Having `imageStyleId` or not is what later separates the two types when the active style is
 * worked out.
 */
const OPTIONS_BY_TYPE = { generate: { imageStyleId: "" }, variation: { originImageUrl: "" } };

const getInitialOptions = (type: ImageGenerationType): ImageGenerationOptions => ({
  type,
  imageCount: 2,
  prompt: "",
  ratio: "2:3",
  ...OPTIONS_BY_TYPE[type],
});

type Draft = Partial<ImageGenerationOptions>;

const getKey = (type: ImageGenerationType) => `image-draft-${type}`;

/** The form's last state, restored on the next visit. Deleted when its images are complete. */
const imageDraft = {
  get: (type: ImageGenerationType) => jsonParseSafely<Draft>(userStorage.getString(getKey(type))),
  // A prompt of nothing but spaces counts as no draft, and the other choices are dropped with it.
  // `set(type, {})` clears the draft in the same way.
  set: (type: ImageGenerationType, draft: Draft) =>
    userStorage.set(getKey(type), draft.prompt?.trim() ? JSON.stringify(draft) : ""),
};

type Options = {
  type: ImageGenerationType;
  screenName: string;
  /** Called when the server has accepted a job. */
  onGenerateImage?: () => void;
};

export type ImageGenerationController = ReturnType<typeof useImageGeneration>;

/** State and actions of one tab of the image generation screen. */
export function useImageGeneration({ type, screenName, onGenerateImage }: Options) {
  const queryClient = useQueryClient();
  const isNew = type === "generate";
  // The initializer runs on the first render only, so storage is read once and the form belongs to
  // the `type` given then. Draft fields win over the initial ones; those missing from the draft
  // keep their defaults.
  const [options, setOptions] = useState(() => ({ ...getInitialOptions(type), ...imageDraft.get(type) }));
  const [generationId, setGenerationId] = useState<string>();
  const [feMsgId, setFeMsgId] = useState<string>();
  const { imageStyles, hasFailed: haveStylesFailed, retry: retryStyles } = useGetImageGenerationStyles();
  const {
    data: result,
    isLoading: isResultLoading,
    hasFailed: hasResultFailed,
    refetch: retryResult,
  } = useGetImageGenerationResult({ generationId, enabled: generationId !== undefined });
  const autoComplete = usePostPromptAutoComplete();

  // The order of steps matters. The old job is hidden first, then any cached result for the new id
  // is marked stale, and only then is the id set. As the mutation waits for this promise,
  // `isPending` stays true throughout and a second order can't start in between.
  const { cost, isPending, generateImages } = usePostImageGeneration(async (newId) => {
    setGenerationId(undefined);
    onGenerateImage?.();
    await queryClient.invalidateQueries({
      queryKey: imageGenerationQueryKeys.getImageGenerationResult({ generationId: newId }).queryKey,
    });
    setGenerationId(newId);
  });

  const isRunning = generationId !== undefined && result?.status === "running";
  const canGenerate = !isPending && !isRunning;
  // A variation has no style and gets an empty id. Otherwise the chosen style wins, and an unset
  // one falls back to the first in the list: with styles "a" and "b" and nothing chosen, "a" is
  // active. Until the styles have loaded, that fallback is empty.
  const activeStyleId =
    options.imageStyleId === undefined ? "" : options.imageStyleId || imageStyles?.[0]?.styleId || "";
  const common = { feature_name: "image_create", is_new: isNew, screen_name: screenName, service_detail: "" };

  // Keep the draft until then, as the job may fail.
  useEffect(() => {
    // The prompts are compared so that newer words survive. If "a cat" completes while the draft
    // already says "a dog", the draft stays.
    if (result?.status === "completed" && imageDraft.get(type).prompt?.trim() === result.prompt)
      imageDraft.set(type, {});
  }, [result, type]);

  function updateOptions(change: Partial<ImageGenerationOptions>) {
    // While a library job is shown, keep the user's own draft until they edit the form.
    const isUserInput = "prompt" in change || "originImageUrl" in change;
    // With the draft "a cat" and a library job "a dog" on show, a new ratio changes the form but
    // not the draft. Typing a prompt makes the form the new draft.
    if (isUserInput || imageDraft.get(type).prompt === options.prompt)
      imageDraft.set(type, { ...options, ...change });
    setOptions((current) => ({ ...current, ...change }));
  }

  // Turns the form into what is sent: a new image gets its actual style id, and a variation gets a
  // source image.
  function getRequest(): ImageGenerationOptions {
    if (isNew) return { ...options, imageStyleId: activeStyleId };
    if (options.originImageUrl) return options;
    // The selected job was still running, so it had no image to use as the source.
    const completed = result?.images.find(({ status, deletedAt }) => status === "completed" && !deletedAt);
    const originImageUrl = completed?.imageUrl ?? "";
    updateOptions({ originImageUrl });
    // The state set above arrives with the next render, so the request has to carry the URL
    // itself.
    return { ...options, originImageUrl };
  }

  function logGenerate(messageId: string) {
    // Undefined until the styles have loaded, in which case both style fields are left out of the
    // event.
    const index = imageStyles?.findIndex(({ styleId }) => styleId === activeStyleId);
    Analytics.logEvent("click_generate_btn", {
      fe_msg_id: messageId,
      feature_name: "image_create",
      image_count: options.imageCount,
      image_ratio: options.ratio,
      ...(isNew && index !== undefined && { image_index: index, image_style: imageStyles?.[index]?.name }),
      is_new: isNew,
      screen_name: screenName,
      service_detail: "",
    });
  }

  return {
    activeStyleId,
    canGenerate,
    feMsgId,
    generationId,
    hasResult: generationId !== undefined && result !== undefined,
    imageStyles,
    haveStylesFailed,
    retryStyles,
    hasResultFailed,
    retryResult: () => void retryResult(),
    isLoading: isResultLoading || isPending,
    /** Leaving the screen now needs a confirmation. */
    isWaiting: isResultLoading || isPending || isRunning,
    isPromptAutoCompletePending: autoComplete.isPending,
    options,
    pebbitCost: options.imageCount * cost,
    result: generationId === undefined ? undefined : result,
    generate() {
      Keyboard.dismiss();
      if (!canGenerate) return;
      // One id marks this press: it goes into the click event and is returned as `feMsgId`, so
      // that the event for the job's end can carry it too.
      const messageId = uuid();
      setFeMsgId(messageId);
      logGenerate(messageId);
      generateImages(getRequest());
    },
    onPromptAutoComplete() {
      if (autoComplete.isPending) return;
      Analytics.logEvent("click_image_create_prompt_helper", common);
      autoComplete.mutate({
        prompt: options.prompt.trim() ? options.prompt : undefined,
        // Passed with the variables, so the completed prompt also reaches the draft if the screen
        // was left meanwhile.
        onSuccess(prompt) {
          updateOptions({ prompt });
          Analytics.logEvent("done_image_create_prompt_helper", common);
        },
      });
    },
    resetGenerationId: () => setGenerationId(undefined),
    // The initial options include a prompt, so this counts as user input: without a prompt in
    // `start`, the saved draft is cleared as well.
    resetOptions: (start: Partial<ImageGenerationOptions> = {}) =>
      updateOptions({ ...getInitialOptions(type), ...start }),
    setGenerationId,
    /** Shows a job from the library and fills the form with its options. The draft is kept. */
    showJob(job: ImageGenerationResult) {
      const { imageCount, prompt, ratio, imageStyleId = "", originImageUrl = "" } = job;
      setGenerationId(job.generationId);
      // Sets the state directly because `updateOptions` would take the job's prompt for user input
      // and overwrite the draft.
      setOptions({
        type,
        imageCount,
        prompt,
        ratio,
        ...(isNew ? { imageStyleId } : { originImageUrl }),
      });
    },
    updateOptions,
  };
}
