/*
 * Clears one person's data from storage, from the stores in memory and from the image caches. The
 * stored part comes first and depends on its order: find the person, open their storage, clear it,
 * sign out, and only then forget who it was. The resets after that make the running app start
 * afresh for the next person.
 */
import { ExternalImageAspectRatioCache } from "@/components/common/images/ExternalImageAspectRatioCache";
import { useCharacterChatStore } from "@/features/characterChat/preferences/useCharacterChatStore";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useLastActiveCharacterIdsStore } from "@/features/chat/useLastActiveCharacterIdsStore";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { useCharacterChatNotificationStore } from "@/features/chatList/useCharacterChatNotificationStore";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { UNSAVED_WORKS } from "@/features/myContent/unsavedWorks";
import { resetOnboardingStore } from "@/features/onboarding/useOnboardingStore";
import { usePendingWelcomePebbitStore } from "@/features/onboarding/usePendingWelcomePebbitStore";
import { usePartyChatStore } from "@/features/partyChat/preferences/usePartyChatStore";
import { useCrmRewardStore } from "@/features/rewards/useCrmRewardStore";
import { usePushRewardStore } from "@/features/rewards/usePushRewardStore";
import { useEpisodeChatAutoPlayGuideModalStore } from "@/features/storyChat/preferences/useEpisodeChatAutoPlayGuideModalStore";
import { useEpisodeChatPullToGenerateGuideModalStore } from "@/features/storyChat/preferences/useEpisodeChatPullToGenerateGuideModalStore";
import { useAdultTransitionAlertStore } from "@/features/storyDetail/useAdultTransitionAlertStore";
import { useWelcomeMissionStore } from "@/features/welcomeMission/useWelcomeMissionStore";
import { clearImageCaches } from "@/platform/imageCache";
import { forgetOrdersInWords, OPEN_ORDERS } from "@/services/http/orders";
import { OPEN_WRITES } from "@/services/http/sendOnce";
import { keptUser } from "@/services/session/keptUser";
import { userStorage } from "@/services/storage/userStorage";

/** Whoever comes next hasn't agreed to any price. */
function forgetConsents() {
  // `setState` merges, so the store's other fields, such as `hasSeenSkipTooltip`, keep their
  // values.
  usePartyChatStore.setState({ hasSeenPebbitDialog: false, hasSeenProceedPebbitCost: false });
  // Here the whole initial state is merged in, so each field that it contains goes back to its
  // first value.
  useCharacterChatStore.setState(useCharacterChatStore.getInitialState());
  useEpisodeChatAutoPlayGuideModalStore.setState({ isConfirmed: false });
  useEpisodeChatPullToGenerateGuideModalStore.setState({ isConfirmed: false });
}

/** Takes from the device what belongs to whom it has last served. */
export function forgetPerson() {
  // Has to be read before `keptUser.forget()` below.
  const person = keptUser.get();
  // The session may have ended already, so the storage is opened again for the person last served.
  // With nobody kept, this step is skipped and the rest still runs.
  if (person) userStorage.signIn(person.zorliUid);
  // Has to run before the sign-out, while the person's storage is still open.
  forgetOrdersInWords();
  // Three entries outlive the person's stay: without the open writes and orders, something already
  // sent could be sent a second time after the next sign-in, and unsaved works would be lost.
  userStorage.clearAllBut(OPEN_WRITES, OPEN_ORDERS, UNSAVED_WORKS);
  userStorage.signOut();
  keptUser.forget();
  resetOnboardingStore();
  useWelcomeMissionStore.getState().setMission4CompleteDate(null);
  usePendingWelcomePebbitStore.getState().clearPendingWelcomePebbit();
  useHomeFilterStore.getState().clearAllFilters();
  useAdultTransitionAlertStore.getState().clearBlockedCharacterIds();
  useLastActiveCharacterIdsStore.getState().clearCharacterIds();
  useChatInputDraftStore.getState().clearAll();
  useCrmRewardStore.getState().resetCrmNotificationId();
  usePushRewardStore.getState().resetPushNotificationId();
  useCharacterChatNotificationStore.getState().setHasUnreadNotification(false);
  useSelectedVersionStore.getState().clearSelectedVersions();
  // Separate from the resets above, because some of these stores also hold fields that should
  // stay.
  forgetConsents();
  // Not awaited, so `forgetPerson` stays synchronous and can return before the image caches are
  // empty.
  void clearImageCaches();
  ExternalImageAspectRatioCache.getInstance().clear();
}
