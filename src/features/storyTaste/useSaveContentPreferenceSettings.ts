/*
 * Saves the chosen keywords and tells the outcome as a boolean. The returned function awaits a
 * mutation that marks the taste and home queries stale on success and hands an error to the shared
 * handler. The success toast and the offer of notifications come after a successful save, and each
 * can be switched off. Permission and user profile are read from their stores at the moment of the
 * offer, so changes to them cause no render here.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useAlarmSettings } from "@/features/notifications/alarmSettings";
import { useOpenAlarmNudge } from "@/features/notifications/nudges/openAlarmNudge";
import { AlarmNudgeType } from "@/features/notifications/nudges/records";
import { useNotificationStore } from "@/features/notifications/permission";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { ApiInstance } from "@/services/http/ApiInstance";
import { unionLogger } from "@/services/unionLogger";
import { ContentPreferenceAnalytics } from "./ContentPreferenceAnalytics";
import { storyTasteQueryKeys } from "./queries";

const saveStoryTaste = (body: { tagCodes: string[] }) => ApiInstance.Tavio.post<void>("/story-taste", body);

function useSaveStoryTaste() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    mutationFn: saveStoryTaste,
    onSuccess() {
      // `_def` is the prefix of all keys in a scope, so this reaches every cached preview as well
      // as the tags. The refetches aren't awaited, so they don't hold up the save.
      for (const { _def } of [storyTasteQueryKeys, homeQueryKeys])
        void queryClient.invalidateQueries({ queryKey: _def });
    },
    onError: handleErrorWithToast,
  });
}

type Selection = { hasChanges: boolean; selectedTagCodes: string[] };
type Options = {
  selectedTagCodes?: string[];
  shouldShowAlarmNudge?: boolean;
  shouldShowSuccessToast?: boolean;
};

/** Saves the selected keywords and offers notifications for matching stories. */
export function useSaveContentPreferenceSettings({ hasChanges, selectedTagCodes: current }: Selection) {
  const { mutateAsync, isPending } = useSaveStoryTaste();
  const { handleOpenAlarmNudge } = useOpenAlarmNudge();
  const { alarmSettings, isKnown } = useAlarmSettings();
  const toast = useToast();

  function offerNotifications(tagCount: number) {
    const { basic, detail } = alarmSettings;
    // All three must hold: permission, a `marketingPush` that isn't null, and the taste switch. If
    // one is missing, the offer is made.
    const isSubscribed =
      useNotificationStore.getState().hasPermission &&
      basic.marketingPush !== null &&
      detail.socialSettings.tasteRecommendation;
    // Don't ask if the user may have agreed already.
    if (!isKnown || isSubscribed) return;
    const { createImpressionId, getTasteNotificationEventParams } = ContentPreferenceAnalytics;
    handleOpenAlarmNudge({
      type: AlarmNudgeType.TASTE_RECOMMENDATION,
      params: {
        canReceiveMarketingPushReward:
          useUserProfileStore.getState().userProfile?.canReceiveMarketingPushReward ?? false,
      },
      impressionEventName: "imp_taste_noti_modal",
      ctaClickEventName: "click_taste_noti_modal_btn",
      eventParams: getTasteNotificationEventParams(createImpressionId(), tagCount),
    });
  }

  return {
    isSaving: isPending,
    // The codes default to those of the render that made this function, so a caller with newer
    // ones must pass them.
    async saveContentPreferenceSettings({
      selectedTagCodes: tagCodes = current,
      shouldShowAlarmNudge = true,
      shouldShowSuccessToast = true,
    }: Options = {}): Promise<boolean> {
      // `mutateAsync` rejects on failure, after `onError` has dealt with the message for the user.
      // The catch therefore just logs, and the caller gets false instead of a rejection.
      try {
        await mutateAsync({ tagCodes });
      } catch (error) {
        unionLogger.warn("Failed to save story taste", { error, type: "content-preference-setting" });
        return false;
      }
      if (shouldShowSuccessToast) toast({ title: "내 취향 설정을 저장했어요" });
      // `hasChanges` belongs to the render that made this function, so it still tells of the edits
      // after the await, even if the selection has been committed since. Saving an empty selection
      // brings no offer.
      if (shouldShowAlarmNudge && hasChanges && tagCodes.length) offerNotifications(tagCodes.length);
      return true;
    },
  };
}
