/*
 * Sends changed follow settings, then refreshes what may show them. On success the cached profile
 * of the given `zorliUid` is invalidated and the user's own profile reloaded; on failure the error
 * becomes a toast and nothing is refreshed.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { patchFollowData } from "@/features/userProfile/api";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { userProfileQueryKeys } from "@/features/userProfile/queries";

type Variables = Parameters<typeof patchFollowData>[0] & { zorliUid: string };

/** Switches the notices of a creator's new works on or off. */
export function usePatchFollowData() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // `zorliUid` is split off because only `onSuccess` needs it; the request gets the remaining
    // fields.
    mutationFn: ({ zorliUid: _zorliUid, ...variables }: Variables) => patchFollowData(variables),
    onError: handleErrorWithToast,
    onSuccess(_answer, { zorliUid }) {
      if (zorliUid) {
        const { queryKey } = userProfileQueryKeys.getProfile({ zorliUid });
        void queryClient.invalidateQueries({ queryKey });
      }
      void reloadMyProfile();
    },
  });
}
