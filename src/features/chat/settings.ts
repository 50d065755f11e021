/*
 * Reads and saves the user's chat settings through TanStack Query, with one cached entry for the
 * defaults of new story chats and one for the settings of all rooms. A successful save invalidates
 * its own entry, so the server's state is fetched again. The two saves differ before that: the
 * defaults stay unchanged in the cache until the refetch, while the global setting is written to
 * the cache before the request is sent. The toast for new rooms reads the same cached defaults,
 * and the user note payload comes from a feature flag instead.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { type QueryClient, useMutation, useQuery, useQueryClient } from "@tanstack/react-query";
import { hideToast, showToast } from "@/components/common/design/toast/showToast";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/costs";
import { readUsernotePayload, type UsernotePayload } from "@/lib/userNote";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import {
  getChatDefaultSetting,
  getChatGlobalSetting,
  postChatDefaultSetting,
  postChatGlobalSetting,
} from "./api";
import type { ChatDefaultSetting, ChatGlobalSetting, ChatModel, MaxOutputSetting } from "./records";

const chatSettingQueryKeys = createQueryKeys("@chatSetting", {
  getChatDefaultSetting: { queryKey: null, queryFn: getChatDefaultSetting },
  getChatGlobalSetting: { queryKey: null, queryFn: getChatGlobalSetting },
});

/** Adds the default setting for models without one. */
export const completeMaxOutput = (
  models: ChatModel[],
  settings: MaxOutputSetting[] = [],
): MaxOutputSetting[] => [
  ...settings,
  ...models
    .filter(({ _id }) => !settings.some(({ chatModelId }) => chatModelId === _id))
    .map(({ _id }): MaxOutputSetting => ({ chatModelId: _id, maxOutputMultiplier: "default" })),
];

/**
 * Marks the entry as stale and refetches it at once if a mounted query is using it.
 */
const invalidateChatDefaultSetting = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: chatSettingQueryKeys.getChatDefaultSetting.queryKey });

const invalidateChatGlobalSetting = (queryClient: QueryClient) =>
  queryClient.invalidateQueries({ queryKey: chatSettingQueryKeys.getChatGlobalSetting.queryKey });

/**
 * With `enabled` false the hook starts no fetch of its own, but still returns defaults that are
 * already cached.
 */
export const useGetChatDefaultSetting = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useQuery({ ...chatSettingQueryKeys.getChatDefaultSetting, enabled });

export const useGetChatGlobalSetting = () => useQuery(chatSettingQueryKeys.getChatGlobalSetting);

/** The toast after a new room has opened. Mentions the creator's recommended output length. */
export function useNewChatToast() {
  const queryClient = useQueryClient();
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  const isDismissed = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.creatorRecommendedMaxOutput ?? false,
  );

  // A dismissed guide returns before any request. Otherwise `ensureQueryData` answers from the
  // cache and fetches only when nothing is cached.
  const getIsRecommended = async () => {
    if (isDismissed) return false;
    const setting = await queryClient.ensureQueryData(chatSettingQueryKeys.getChatDefaultSetting);
    return setting.maxOutputPreference === "CREATOR_RECOMMENDED";
  };

  return async function showNewChatToast(hasCustomMaxOutput: boolean) {
    // Without a custom output length the setting isn't looked up at all. A failed lookup counts as
    // false, so the user still gets the plain toast.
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

/**
 * The callback travels together with the changed fields, so each `mutationFn` has to remove it
 * before the rest is sent.
 */
type SettingChange<Setting> = Partial<Setting> & { onSuccessCallback?: () => void };

/** Changes the defaults of new rooms. Callers handle errors. */
export function usePostChatDefaultSetting() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ onSuccessCallback: _callback, ...setting }: SettingChange<ChatDefaultSetting>) =>
      postChatDefaultSetting(setting),
    // The refetch isn't awaited: the callback may run while the cache still contains the old
    // defaults.
    onSuccess(_answer, { onSuccessCallback }) {
      void invalidateChatDefaultSetting(queryClient);
      onSuccessCallback?.();
    },
  });
}

/** Optimistic, because the switched off gesture can start a paid request. */
function usePostChatGlobalSetting() {
  const queryClient = useQueryClient();
  const { queryKey } = chatSettingQueryKeys.getChatGlobalSetting;
  return useMutation({
    mutationFn: ({ onSuccessCallback: _callback, ...setting }: SettingChange<ChatGlobalSetting>) =>
      postChatGlobalSetting(setting),
    async onMutate({ onSuccessCallback: _callback, ...setting }) {
      // A fetch that is already under way could otherwise finish later and overwrite the
      // optimistic value with the old one.
      await queryClient.cancelQueries({ queryKey });
      const before = queryClient.getQueryData<ChatGlobalSetting>(queryKey);
      queryClient.setQueryData<ChatGlobalSetting>(queryKey, { ...before, ...setting });
      // TanStack Query passes this snapshot to `onError` as its third argument.
      return before;
    },
    onSuccess(_answer, { onSuccessCallback }) {
      void invalidateChatGlobalSetting(queryClient);
      onSuccessCallback?.();
    },
    // If `isPullToGenerateEnabled` was cached as true, a change to false shows false at once, and
    // true again when the save fails.
    onError(_error, _setting, before) {
      queryClient.setQueryData(queryKey, before);
    },
  });
}

/** Whether pulling up the message list continues the chat, in all rooms. */
export function usePullToGenerateSetting() {
  // `setting` is undefined while loading. Only an explicit false disables the gesture, so a
  // loading query and a missing field both count as enabled.
  const { data: setting } = useGetChatGlobalSetting();
  const { mutateAsync: save, isPending } = usePostChatGlobalSetting();
  const { handleErrorWithToast } = useApiErrorHandler();
  return {
    isEnabled: setting?.isPullToGenerateEnabled !== false,
    // A change made while `isPending` is true is dropped, not queued.
    change(isPullToGenerateEnabled: boolean) {
      // Unlike `onError` of `mutate`, this runs after the screen has unmounted, too.
      if (!isPending) void save({ isPullToGenerateEnabled }).catch(handleErrorWithToast);
    },
  };
}

export function useGetUsernotePayload(): UsernotePayload {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.USERNOTE);
  return readUsernotePayload(enabled ? payload?.value : undefined);
}
