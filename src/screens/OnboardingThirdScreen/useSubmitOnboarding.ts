/*
 * Toggles the genre selection, sends the onboarding form and then leaves onboarding. The selected
 * tags live in the shared onboarding store, not in the hook. Submitting runs as a mutation: log
 * the press, post, log completion, open the next screen, then clear the form and refresh cached
 * user data. A server reply that onboarding was already done is treated as success without a
 * reward.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { etcQueryKeys } from "@/features/content/etcQueries";
import { refreshHomeData } from "@/features/content/refreshHomeData";
import { OnboardingAnalytics } from "@/features/onboarding/OnboardingAnalytics";
import { leaveOnboarding, postOnboarding } from "@/features/onboarding/onboarding";
import type { OnboardingReward, OnboardingSubmission } from "@/features/onboarding/records";
import { clearStoredOnboardingForm, useOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { usePendingWelcomePebbitStore } from "@/features/onboarding/welcomePebbits";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { useHasOnboarding } from "@/features/userProfile/queries";
import { userQueryKeys } from "@/features/verification/verification";
import { refreshBalances } from "@/features/wallet/balance";
import { NetworkError } from "@/services/http/errors";
import type { RootStackParamList } from "@/services/navigation/routes";
import { useRedirectUrlStore } from "@/services/session/guestStores";

/**
 * Compared with the error's message text, so it must match character for character; other wording
 * ends in the error toast.
 */
const ALREADY_ONBOARDED_MESSAGE = "이미 온보딩이 완료되었습니다";

type FormData = RootStackParamList["OnboardingThirdScreen"];
type Options = { formData: FormData; stepNumber: number };
type Submission = {
  /**
   * Goes to analytics only; the post carries the ids.
   */
  selectedIndex: number[];
  tagIdList: string[];
  target: OnboardingSubmission["target"];
};

/**
 * Opens the recommendations. If the user signed up to open a chat, that chat opens instead and the welcome
 * pebbits are shown there.
 */
function openNextScreen(
  { profileNickname: nickname }: FormData,
  { pebbitQuantity: quantity, cash }: OnboardingReward,
) {
  // dayjs(undefined) gives the current time, so a missing expiry is passed on without being
  // formatted.
  const expiredAt = cash?.expiredAt && dayjs(cash.expiredAt).format("YYYY.MM.DD");
  if (!useRedirectUrlStore.getState().redirectUrl?.intendsChat)
    return leaveOnboarding({
      name: "OnboardingCharacterRecommendationScreen",
      params: { expiredAt, welcomePebbits: quantity },
    });
  // The notice needs all three parts. With an empty reward, as in the already onboarded case,
  // nothing is stored and the app just leaves onboarding.
  if (nickname && quantity && quantity > 0 && expiredAt)
    usePendingWelcomePebbitStore.getState().setPendingWelcomePebbit({ expiredAt, nickname, quantity });
  return leaveOnboarding();
}

export function useSubmitOnboarding({ formData, stepNumber }: Options) {
  const {
    state: { tags },
    setState,
  } = useOnboardingStore();
  const hadOnboarding = useHasOnboarding();
  const queryClient = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();

  // The next screen opens before the form is cleared, so the selection doesn't vanish from this
  // screen while it is still being left.
  async function finish(reward: OnboardingReward) {
    await openNextScreen(formData, reward);
    clearStoredOnboardingForm();
    const { queryKey } = etcQueryKeys.getHasOnboarding;
    // Sets the flag at once, so readers of the cache don't wait for the refetch that the
    // invalidation below asks for.
    queryClient.setQueryData(queryKey, { hasOnboarding: true });
    void queryClient.invalidateQueries({ queryKey });
    void queryClient.invalidateQueries({ queryKey: userQueryKeys.getUserInfo.queryKey });
    void refreshBalances(queryClient);
    // Still the value from the render that submitted; the cache write above doesn't change it
    // within this call.
    if (!hadOnboarding) return;
    void reloadMyProfile();
    void refreshHomeData(queryClient);
  }

  async function submit({ selectedIndex, tagIdList: genreIds, target }: Submission) {
    OnboardingAnalytics.logClickOnboardingSelectKeyword({ STEP_NUMBER: stepNumber, selectedIndex, tags });
    try {
      const reward = await postOnboarding({ ...formData, genreIds, target });
      OnboardingAnalytics.logDoneOnboarding({ genreNames: tags.map(({ name }) => name), target });
      await finish(reward);
    } catch (error) {
      if (!(error instanceof NetworkError) || error.userMessage !== ALREADY_ONBOARDED_MESSAGE) throw error;
      await finish({});
    }
  }
  const { mutateAsync, isPending } = useMutation({ mutationFn: submit, onError: handleErrorWithToast });

  return {
    tagIds: tags.map(({ id }) => id),
    tagIdIndices: tags.map(({ index }) => index),
    onPressTag({ _id: id, name }: { _id: string; name: string }, index: number) {
      // Toggles by comparing lengths. With a and b selected, pressing a leaves one of two tags, so
      // the shorter list is stored; pressing c removes nothing, so c is appended and the order of
      // selection is kept.
      const others = tags.filter((tag) => tag.id !== id);
      setState({ tags: others.length < tags.length ? others : [...tags, { id, index, name }] });
    },
    // The toast comes from onError; this catch only keeps the rejection from going unhandled, so
    // callers may drop the promise.
    submitOnboarding: (submission: Submission) => mutateAsync(submission).catch(() => {}),
    isPending,
  };
}
