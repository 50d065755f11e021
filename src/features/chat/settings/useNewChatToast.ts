/*
 * Chooses between two toasts for a new room: a plain one, and one with a button that stops the
 * hint about the recommended output length. The second needs a custom length, no earlier dismissal
 * and the matching default setting.
 */
import { useQueryClient } from "@tanstack/react-query";
import { hideToast, showToast } from "@/components/common/design/toast/showToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/costs";
import { chatSettingQueryKeys } from "./chatSettingQueryKeys";

/** Tells that a new room has opened, and whether its answers have the author's length. */
export function useNewChatToast() {
  const queryClient = useQueryClient();
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  const isDismissed = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.creatorRecommendedMaxOutput ?? false,
  );

  // Checks the dismissal first because it needs no request; the setting is fetched only when it
  // isn't cached.
  const getIsRecommended = async () => {
    if (isDismissed) return false;
    const setting = await queryClient.ensureQueryData(chatSettingQueryKeys.getChatDefaultSetting);
    return setting.maxOutputPreference === "CREATOR_RECOMMENDED";
  };

  return async function showNewChatToast(hasCustomMaxOutput: boolean) {
    // An error while loading the setting falls back to the plain toast.
    const isRecommended = hasCustomMaxOutput && (await getIsRecommended().catch(() => false));
    if (!isRecommended) return showToast({ title: "새 채팅방으로 이동했어요" });
    showToast({
      title: "제작자 권장 출력량으로 설정되어 있어요",
      description: "MY > 채팅방 설정에서 수정할 수 있어요",
      type: "button",
      timeout: 3500,
      actionLabel: "다시 보지 않기",
      onActionPress: () => {
        hideToast();
        updateDontShowAgainForPebbitFeature({ creatorRecommendedMaxOutput: true });
      },
    });
  };
}
