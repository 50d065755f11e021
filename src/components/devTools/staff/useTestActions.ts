/*
 * Provides press handlers for two resets that ask for confirmation first. Once the server has
 * succeeded, the matching local data is refreshed; if the request fails, the handler returns early
 * and leaves that data alone. A failed series reset is shown to the user, a failed onboarding
 * reset is only logged.
 */
import { useQueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { etcQueryKeys } from "@/features/content/etcQueryKeys";
import { refreshHomeData } from "@/features/content/refreshHomeData";
import { resetOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { storySeriesQueryKeys } from "@/features/series/storySeriesQueryKeys";
import { systemAlert } from "@/platform/systemAlert";
import { unionLogger } from "@/services/logging/unionLogger";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { postStorySeriesReset } from "./postStorySeriesReset";
import { resetOnboarding } from "./resetOnboarding";

/** Actions that reset data on the server. */
export function useTestActions() {
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();

  async function handleSeriesReset() {
    try {
      await postStorySeriesReset();
    } catch (error) {
      handleErrorWithToast(error);
      return;
    }
    // Queries are matched by the start of their key, so this covers each one whose key begins with
    // `_def`. Neither refresh is awaited.
    void queryClient.invalidateQueries({ queryKey: storySeriesQueryKeys._def });
    void refreshHomeData(queryClient);
  }

  async function handleOnboardingReset() {
    try {
      await resetOnboarding();
    } catch (error) {
      unionLogger.warn("[staff] onboarding not reset", { error });
      return;
    }
    // The store is reset before the query is invalidated, so components that render with the
    // refetched answer don't meet the old onboarding state.
    resetOnboardingStore();
    await queryClient.invalidateQueries(etcQueryKeys.getHasOnboarding);
  }

  return {
    onPressSeriesReset: () =>
      void Dialog.show({
        title: "시리즈 초기화",
        description: "초기화 하면 모든 시리즈가 삭제되고, 오리지널 스토리들 기준으로 새로 생성됩니다",
        primaryActionLabel: "초기화",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: handleSeriesReset,
      }),
    onPressOnboardingReset() {
      // The user is read at the press, not at the render. Without one, no alert opens and no
      // request is sent.
      if (!useCurrentUserStore.getState().currentUser) return;
      systemAlert("온보딩 초기화", "온보딩을 초기화하시겠습니까?", () => void handleOnboardingReset());
    },
  };
}
