/*
 * Draws the switch for adult works and carries out a change of it. A press passes through the
 * account and verification checks before the profile is patched. On success the profile is
 * reloaded first, then the lists that depend on it, and only then does a toast confirm the change.
 * The switch takes its value from the profile store, so it does not flip at the moment of the
 * press.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { Toggle } from "@/components/common/design/Toggle";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { storySeriesInfiniteQueries, storySeriesQueryKeys } from "@/features/series/queries";
import { chatInfiniteQuery } from "@/features/storyChat/queries";
import { patchProfile } from "@/features/userProfile/api";
import { reloadMyProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import { useHasOnboarding, userProfileQueryKeys } from "@/features/userProfile/queries";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { Analytics } from "@/services/analytics/Analytics";
import { useInfiniteQueryClientMutation } from "@/services/query/pageEdits";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

const { getStorySeriesStories, getMySubscribedStorySeries, getUserStorySeries, getMySelectableStories } =
  storySeriesInfiniteQueries;

/** Queries that show series or their stories. */
const SERIES = [
  storySeriesQueryKeys,
  getStorySeriesStories,
  getMySubscribedStorySeries,
  getUserStorySeries,
  getMySelectableStories,
];

/**
 * Each _def is a key prefix, so the cached variants of a query are invalidated together. With
 * allSettled a failing entry neither stops the others nor rejects the promise, so the steps that
 * come after it still run.
 */
function useRefetchStorySeriesData() {
  const queryClient = useQueryClient();
  return {
    refreshStorySeriesData: () =>
      Promise.allSettled(SERIES.map(({ _def }) => queryClient.invalidateQueries({ queryKey: _def }))),
  };
}

type Change = { isAllowSensitiveContents: boolean; profileId: string };

/** Changes the setting, then refetches all lists that may contain adult works. */
function usePatchAllowSensitiveContentsStatus() {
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
    // The mutation stays pending until this handler ends, so further presses are ignored while the
    // profile and lists reload. The profile goes first so that it is current when the lists are
    // fetched again.
    async onSuccess(_answer, { isAllowSensitiveContents }) {
      await reloadMyProfile();
      await refreshHomeData();
      await refreshStorySeriesData();
      // Not awaited, and its failure is swallowed, so the chat list can neither delay nor prevent
      // the toast.
      resetToFirstPage(chatInfiniteQuery.getChatRoomListV2({})).catch(() => {});
      toast({ title: `성인작 보기 설정이 ${isAllowSensitiveContents ? "켜졌어요" : "꺼졌어요"}` });
      // An undefined value, as when the answer is not known yet, stops here just like false.
      if (hasOnboarding !== true) return;
      // Read from the store at this moment and not during render, so the user is the one signed in
      // when the change succeeded.
      const zorliUid = useCurrentUserStore.getState().currentUser?.zorliUid ?? "";
      void queryClient.invalidateQueries({
        queryKey: userProfileQueryKeys.getProfile({ zorliUid }).queryKey,
      });
    },
  });
}

/** Whether adult works are shown. Changing it requires an adult verification. */
function useIsAllowSensitiveContentStatus() {
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  const verification = useAdultVerificationStatus();
  const { mutate, isPending } = usePatchAllowSensitiveContentsStatus();
  const toast = useToast();
  // A missing profile or an unset field counts as off.
  const isAllowSensitiveContents = profile?.isAllowSensitiveContents === true;

  return {
    isAllowSensitiveContents,
    isKnown: profile !== null,
    onPressAllowSensitiveContentsToggle() {
      // Ignores presses before there is a profile id to patch, and presses during a running
      // change.
      if (!profile?._id || isPending) return;
      if (profile.isAdultVerificationBlocked) return toast({ title: "성인 인증이 제한된 계정입니다" });
      // The target is the opposite of the stored value: with false stored, true is both logged and
      // sent.
      const next = !isAllowSensitiveContents;
      // Logged ahead of the verification checks, so the event counts presses that end in a dialog
      // as well. Presses on a blocked account have already returned and are not counted.
      Analytics.logEvent("click_character_safety_filter_toggle", {
        feature_name: "character",
        is_on: next,
        service_detail: "my_page",
      });
      // Both checks apply in either direction, so turning the setting off needs a valid
      // verification too.
      if (verification.isAdultExpired) return verification.showAdultVerificationExpiredDialog();
      if (verification.isAdultUnverified) return verification.showAdultVerificationUnverifiedDialog();
      mutate({ isAllowSensitiveContents: next, profileId: profile._id });
    },
  };
}

export function AllowSensitiveContentsToggle() {
  const { isAllowSensitiveContents, isKnown, onPressAllowSensitiveContentsToggle } =
    useIsAllowSensitiveContentStatus();
  return (
    <Toggle
      value={isAllowSensitiveContents}
      disabled={!isKnown}
      accessibilityLabel="장르별 성인작 보기"
      onColor="brandStroke"
      offColor="lineGray3"
      thumbColor="whiteAllMode"
      onPress={onPressAllowSensitiveContentsToggle}
    />
  );
}
