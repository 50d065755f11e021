/*
 * Changes a story's visibility through the shared visibility mutation, with the fan fiction
 * consent where there is one.
 */
import { patchStory } from "@/features/content/api";
import type { FanficConsent } from "@/features/myContent/records";
import { useVisibilityMutation, type VisibilityChange } from "./useVisibilityMutation";

export type StoryVisibilityChange = VisibilityChange & {
  storyId: string;
  /** The author's consent, where a fan fiction becomes public. */
  fanfic?: FanficConsent;
};

export const usePatchStoryVisibility = () =>
  useVisibilityMutation<StoryVisibilityChange>({
    // Without consent the fanfic key is left out entirely, not sent as undefined.
    send: ({ storyId, visibility, fanfic }) => patchStory({ storyId, visibility, ...(fanfic && { fanfic }) }),
    getId: ({ storyId }) => storyId,
  });
