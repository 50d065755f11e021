/*
 * Tells whether the user follows a creator and flips that state before the server answers. The
 * cached following status is the single source: the query fills it, the toggle overwrites it, and
 * a failed request puts the earlier value back.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { offerFollowNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { useGateAction } from "@/features/session/useGateAction";
import { userProfileQueryKeys } from "@/features/userProfile/queries";
import type { FollowingStatus } from "@/features/userProfile/records";
import { type FollowPosition, useFollowMutation } from "./useFollowMutation";

type Options = {
  isWithdrawn: boolean;
  profileId?: string;
  zorliUid: string;
  userId?: string;
  position: FollowPosition;
  enabled: boolean;
  /** The work whose page shows the creator. */
  characterId?: string;
};

/** Whether the user follows a creator, with an optimistic toggle. */
export function useFollowUser({
  isWithdrawn,
  profileId = "",
  zorliUid,
  userId,
  position,
  enabled,
  characterId,
}: Options) {
  const queryClient = useQueryClient();
  const { isGuest, gateAction } = useGateAction();
  const status = userProfileQueryKeys.getFollowingStatus({ profileId });
  const { data, isPending, isError } = useQuery({
    ...status,
    enabled: enabled && !isGuest && !isWithdrawn && profileId !== "",
  });
  // Counts as not following until the status is known.
  const isFollowing = data?.isFollowing ?? false;
  const follow = useFollowMutation({ position, isFollow: true });
  const unfollow = useFollowMutation({ position, isFollow: false });

  function toggleFollow() {
    // Blocks a second toggle during the first, which would otherwise take the optimistic value for
    // the one to restore.
    if (!enabled || follow.isPending || unfollow.isPending) return;
    if (isWithdrawn) {
      void Dialog.show({
        title: "탈퇴한 작가입니다",
        description: "작가님이 탈퇴하여 팔로우를 할 수 없어요",
        primaryActionLabel: "확인",
      });
      return;
    }
    // Must be read before the overwrite below, as it is what onError restores.
    const previous = queryClient.getQueryData<FollowingStatus>(status.queryKey);
    queryClient.setQueryData(status.queryKey, { isFollowing: !isFollowing } as FollowingStatus);
    (isFollowing ? unfollow : follow).mutate(
      { profileId, zorliUid, userId },
      { onError: () => queryClient.setQueryData(status.queryKey, previous) },
    );
    // Starts without waiting for the request. No userProfile is passed to the mutation, so its own
    // offer stays out of the way of this nudge.
    if (!isFollowing) {
      void offerFollowNudge(queryClient, { character_id: characterId, click_position: position });
    }
  }

  // A disabled query without data stays pending, so guests and withdrawn creators are excluded to
  // avoid endless loading.
  return {
    isFollowing,
    isPending: !isGuest && !isWithdrawn && isPending,
    isError: !isGuest && isError,
    toggleFollow: gateAction(toggleFollow),
  };
}
