/*
 * Changes the visibility of characters and stories through one shared mutation. The generic hook
 * does the logging, refetching and toasts, and the two exported hooks give it their request and
 * the way to find the id. Since both use the same scope, a story's change also waits for a
 * character's change that is still running.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { patchStory } from "@/features/content/api";
import { type ContentVisibility, VisibilityTypeName } from "@/features/content/records";
import { patchCharacterVisibility } from "@/features/myContent/api";
import { myContentInfiniteQueries, myContentsQueryKeys } from "@/features/myContent/queries";
import type { FanficConsent } from "@/features/myContent/records";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";

/** `characterName`, `type` and `index` are event properties. */
type VisibilityChange = {
  visibility: ContentVisibility;
  characterName: string;
  type: string;
  index: number;
};

type Options<Change> = {
  /**
   * Receives the whole change, event properties included, so each implementation picks the fields
   * that belong in the request.
   */
  send: (change: Change) => Promise<unknown>;
  /**
   * Needed because the two kinds of change keep their id under different names, while the events
   * expect it as character_id.
   */
  getId: (change: Change) => string;
  /** Queries to refetch besides the list of works. */
  staleKeys?: QueryKey[];
};

function useVisibilityMutation<Change extends VisibilityChange>({
  send,
  getId,
  staleKeys = [],
}: Options<Change>) {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // Used for success and failure alike, so that both events describe the change with the same
  // fields.
  const getProperties = (change: Change) => ({
    btn_type: change.type,
    character_id: getId(change),
    character_name: change.characterName,
    feature_name: "my_character",
    index: change.index,
    service_detail: "my_character",
    visibility: change.visibility,
  });
  return useMutation({
    mutationFn: send,
    // Run one after the other, so that the last change counts.
    scope: { id: "visibility" },
    // The refetches are started but not awaited, so the toast appears and the next queued change
    // can start without waiting for them.
    onSuccess(_answer, change) {
      Analytics.logEvent("done_my_character_edit", getProperties(change));
      // _def is the part of the key shared by every variant of the list, so invalidating it
      // reaches the lists under all filters, not just the visible one.
      for (const queryKey of [myContentInfiniteQueries.getMyContents._def, ...staleKeys])
        void queryClient.invalidateQueries({ queryKey });
      toast({ title: `${VisibilityTypeName[change.visibility]}로 변경되었어요` });
    },
    // Only a NetworkError has the userMessage that the event reports. Other errors skip the event
    // but still reach the toast.
    onError(error, change) {
      if (error instanceof NetworkError) {
        Analytics.logEvent("expose_my_character_edit_error_modal", {
          ...getProperties(change),
          error_msg: error.userMessage,
        });
      }
      handleErrorWithToast(error);
    },
  });
}

export type CharacterVisibilityChange = VisibilityChange & { characterId: string };

export const usePatchCharacterVisibility = () =>
  useVisibilityMutation<CharacterVisibilityChange>({
    // Leaves out name, type and index, which are meant for the events.
    send: ({ characterId, visibility }) => patchCharacterVisibility({ characterId, visibility }),
    getId: ({ characterId }) => characterId,
    staleKeys: [
      myContentsQueryKeys.getMyTempStories.queryKey,
      myContentsQueryKeys.getMyTempCharacters.queryKey,
    ],
  });

export type StoryVisibilityChange = VisibilityChange & {
  storyId: string;
  /** The consent that a fan fiction needs to become public. */
  fanfic?: FanficConsent;
};

export const usePatchStoryVisibility = () =>
  useVisibilityMutation<StoryVisibilityChange>({
    // The fanfic key is added only when there is a consent; otherwise it is absent from the object
    // rather than present as undefined.
    send: ({ storyId, visibility, fanfic }) => patchStory({ storyId, visibility, ...(fanfic && { fanfic }) }),
    getId: ({ storyId }) => storyId,
  });
