/*
 * Saves the adult-works setting on the profile, then brings the cached data that depends on it up
 * to date. The steps after a successful save run in order: profile, home, series, then the chat
 * list and the toast. The mutation counts as pending until the awaited ones are done, which also
 * keeps the toggle from taking another press.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { patchProfile } from "@/features/userProfile/api";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { useHasOnboarding, userProfileQueryKeys } from "@/features/userProfile/queries";
import { useInfiniteQueryClientMutation } from "@/services/query/useInfiniteQueryClientMutation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { useRefetchStorySeriesData } from "./useRefetchStorySeriesData";

type Change = { isAllowSensitiveContents: boolean; profileId: string };

/** Adult works come into many lists or leave them: all of them load again. */
export function usePatchAllowSensitiveContentsStatus() {
  const queryClient = useQueryClient();
  const { resetToFirstPage } = useInfiniteQueryClientMutation();
  const { refreshHomeData } = useRefetchHomeData();
  const { refreshStorySeriesData } = useRefetchStorySeriesData();
  const { handleErrorWithToast } = useApiErrorHandler();
  const hasOnboarding = useHasOnboarding();
  const toast = useToast();
  return useMutation({
    mutationFn: ({ isAllowSensitiveContents, profileId }: Change) =>
      patchProfile({ profileId, params: { isAllowSensitiveContents } }),
    onError: handleErrorWithToast,
    async onSuccess(_answer, { isAllowSensitiveContents }) {
      // The profile comes first because the toggle reads its value from it. A rejection in this
      // handler would send the mutation to onError although the patch itself went through.
      await reloadMyProfile();
      await refreshHomeData();
      await refreshStorySeriesData();
      // Not awaited, and its failure is ignored, so the chat list can't hold back or prevent the
      // toast.
      resetToFirstPage(chatInfiniteQuery.getChatRoomListV2({})).catch(() => {});
      toast({ title: `성인작 보기 설정이 ${isAllowSensitiveContents ? "켜졌어요" : "꺼졌어요"}` });
      // Anything but a plain true ends here, an undefined answer included.
      if (hasOnboarding !== true) return;
      // Read from the store at this moment and not at render time, so the key fits whoever is
      // signed in when the save has finished.
      const zorliUid = useCurrentUserStore.getState().currentUser?.zorliUid ?? "";
      void queryClient.invalidateQueries({
        queryKey: userProfileQueryKeys.getProfile({ zorliUid }).queryKey,
      });
    },
  });
}
