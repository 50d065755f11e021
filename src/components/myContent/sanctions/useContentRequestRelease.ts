/*
 * Looks up whether the author has already answered the sanction and, from that, either opens the
 * request screen or tells them that one answer is all they get. The rendered state and the press
 * handler read the same query, so they share one cache entry.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { myCharacterQueryKeys } from "@/features/myContent/queries";
import type { MyContentItem } from "@/features/myContent/records";
import { getSanctionTexts } from "@/features/myContent/sanctions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** The way to an author's answer to a sanction, which can be given once. */
export function useContentRequestRelease(content: MyContentItem) {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const status = myCharacterQueryKeys.getMyContentReleaseRequesteStatus(content.sourceId, content.type);
  const { data, isPending } = useQuery(status);

  // The message depends on the kind of sanction, so it is read from the work's own moderation
  // status at the time of the press.
  const tellOnlyOnce = () =>
    toast({ title: getSanctionTexts(content.moderationInfo?.moderationStatus).onlyOnce });

  // ensureQueryData resolves at once with a cached answer and otherwise fetches it, so a press
  // before loading ends still decides correctly.
  const handleRequestReleaseCharacter = useDebouncedCallback(async () => {
    try {
      // Time may be running out: an answer that failed to come is asked for again.
      const { alreadyAppeared } = await queryClient.ensureQueryData(status);
      if (alreadyAppeared) tellOnlyOnce();
      else navigation.navigate("RequestReleaseContentScreen", { content });
    } catch (error) {
      handleErrorWithToast(error);
    }
  });
  const handleAlreadyRequestedReleaseCharacter = useDebouncedCallback(() => {
    if (data) tellOnlyOnce();
  });

  return {
    alreadyAppeared: data?.alreadyAppeared,
    isLoading: isPending,
    handleRequestReleaseCharacter,
    handleAlreadyRequestedReleaseCharacter,
  };
}
