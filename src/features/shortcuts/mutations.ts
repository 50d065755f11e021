/*
 * Provides the hooks that install, delete and pin shortcuts, all built on useShortcutMutation.
 * Each hook supplies the request, the chat it touches, the event and the texts; the shared hook
 * runs the request, marks the changed lists as stale, logs and shows a toast. It also keeps the
 * ids in flight, so one shortcut cannot be changed twice at once through the same hook instance.
 * The option factories hold what deleting and pinning have in common, whether from a chat or from
 * the user's own page.
 */
import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { showToast } from "@/components/common/design/toast/showToast";
import { Analytics } from "@/services/analytics/Analytics";
import { getErrorUserMessage } from "@/services/http/errors";
import { mapShortcutSourceTypeToAnalytics, SHORTCUT_EVENT } from "./analytics";
import {
  deleteShortcutCommand,
  installShortcutCommand,
  toggleChatShortcutPinned,
  togglePartyChatShortcutPinned,
} from "./api";
import { getShortcutCommandsQueryKeyBySource, getShortcutSourceId, shortcutQueryKeys } from "./queries";
import type { ShortcutSource, ShortcutSourceType } from "./records";

type Deletion = { id: string; sourceType?: ShortcutSourceType; isShared?: boolean };

/** Event and toasts of deleting a shortcut, in a chat or in the user's list. */
export const createDeleteOptions = (serviceDetail: "chat" | "my_page") => ({
  getEvent: ({
    id,
    sourceType,
    isShared = false,
  }: Deletion): [string, Record<string, string | boolean | undefined>] => [
    SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE,
    {
      action_type: "delete",
      is_shared: isShared,
      service_detail: serviceDetail,
      shortcut_id: id,
      source_type: mapShortcutSourceTypeToAnalytics(sourceType),
    },
  ],
  getSuccessText: () => "단축어가 삭제되었어요",
  onError: () => showToast({ title: "삭제에 실패했어요. 잠시 후 다시 시도해 주세요" }),
});

type Pin = { id: string; prevIsPinned?: boolean; isShared?: boolean };

/** Event and toasts of pinning a shortcut, in a chat or in the user's list. */
export const createPinOptions = (serviceDetail: "chat" | "my_page") => ({
  // prevIsPinned is the state before the press, so true is logged as "unpinned". An undefined
  // state counts as not pinned.
  getEvent: ({ id, prevIsPinned, isShared = false }: Pin): [string, Record<string, string | boolean>] => [
    SHORTCUT_EVENT.PROCESS_SHORTCUT_MANAGE_DONE,
    {
      action_type: prevIsPinned ? "unpinned" : "pinned",
      is_shared: isShared,
      service_detail: serviceDetail,
      shortcut_id: id,
    },
  ],
  getSuccessText: ({ prevIsPinned }: Pin) =>
    prevIsPinned ? "단축어 고정이 해제되었어요" : "단축어가 고정되었어요",
  onError: () => showToast({ title: "잠시 후 다시 시도해주세요" }),
});

type ShortcutMutationVariables = { id: string };

/**
 * V carries what one press needs; the hook itself asks only for an id, by which it tells presses
 * apart.
 */
type Options<V extends ShortcutMutationVariables> = {
  mutationFn: (variables: V) => Promise<unknown>;
  /** The chat whose list changes, or "everywhere" for all chats. */
  getSource: (variables: V) => ShortcutSource | "everywhere" | undefined;
  /**
   * The pair is spread into Analytics.logEvent, so the name must come first.
   */
  getEvent: (variables: V) => [name: string, properties: Record<string, string | boolean | undefined>];
  getSuccessText: (variables: V) => string;
  onError: (error: unknown) => void;
};

/**
 * Picks the cached lists to refetch. With a chat these are that chat's list and the user's own;
 * without one, only the user's own.
 */
function getChangedKeys(source: ShortcutSource | "everywhere" | undefined): QueryKey[] {
  // Invalidation matches by prefix, so the root key covers every shortcut query.
  if (source === "everywhere") return [shortcutQueryKeys._def];
  const own = shortcutQueryKeys.getMyShortcutCommands.queryKey;
  return source ? [getShortcutCommandsQueryKeyBySource(source), own] : [own];
}

/** Changes a shortcut, refetches the lists, and shows a toast. */
export function useShortcutMutation<V extends ShortcutMutationVariables>({
  mutationFn,
  getSource,
  getEvent,
  getSuccessText,
  onError,
}: Options<V>) {
  const queryClient = useQueryClient();
  // A ref and not state: it changes at once, before any render, so even two presses within one
  // frame are told apart.
  const running = useRef(new Set<string>());
  const { mutate, ...mutation } = useMutation({
    mutationFn,
    onSuccess(_answer, variables) {
      for (const queryKey of getChangedKeys(getSource(variables))) {
        // Not awaited, so the toast does not wait for the lists to load.
        void queryClient.invalidateQueries({ queryKey });
      }
      Analytics.logEvent(...getEvent(variables));
      showToast({ title: getSuccessText(variables) });
    },
    onError,
    // Runs after failure as well as success; otherwise a failed shortcut would stay locked.
    onSettled: (_answer, _error, { id }) => void running.current.delete(id),
  });
  return {
    ...mutation,
    /** Ignores a second press on the same shortcut, which would undo the first. */
    mutate(variables: V, options?: Parameters<typeof mutate>[1]) {
      // An ignored press also drops its options, so their callbacks do not run. Other shortcuts
      // are not held up.
      if (running.current.has(variables.id)) return;
      running.current.add(variables.id);
      mutate(variables, options);
    },
  };
}

type InstallShortcutCommandVariables = { id: string; source?: ShortcutSource; serviceDetail?: string };

/** Adds a hub shortcut to the user's list. */
export const useInstallShortcutCommand = () =>
  useShortcutMutation<InstallShortcutCommandVariables>({
    mutationFn: installShortcutCommand,
    // Without a source, as when installing outside a chat, only the user's own list is refetched.
    getSource: ({ source }) => source,
    getEvent: ({ id, serviceDetail = "shortcut_hub" }) => [
      SHORTCUT_EVENT.PROCESS_SHORTCUT_INSTALL_DONE,
      { service_detail: serviceDetail, shortcut_id: id, source_type: "hub" },
    ],
    getSuccessText: () => "내 단축어에 담았어요",
    // Shows the message meant for the user if the error has one, such as the one for a shortcut
    // already installed, and a general text otherwise.
    onError: (error) =>
      showToast({
        title: getErrorUserMessage(error) || "잠시 후 다시 시도해 주세요",
        variant: "error",
      }),
  });

type DeleteShortcutCommandVariables = {
  id: string;
  source: ShortcutSource;
  sourceType?: ShortcutSourceType;
  isShared?: boolean;
};

/**
 * The request uses only the id; source decides which chat's list is refetched, and the rest goes
 * into the event.
 */
export const useDeleteShortcutCommand = () =>
  useShortcutMutation<DeleteShortcutCommandVariables>({
    ...createDeleteOptions("chat"),
    mutationFn: deleteShortcutCommand,
    getSource: ({ source }) => source,
  });

type ToggleChatShortcutPinnedVariables = {
  id: string;
  source: ShortcutSource;
  prevIsPinned?: boolean;
  isShared?: boolean;
};

export const useToggleChatShortcutPinned = () =>
  useShortcutMutation<ToggleChatShortcutPinnedVariables>({
    ...createPinOptions("chat"),
    // Takes the chat's id out of the source, since the endpoint wants a plain chatId.
    mutationFn: ({ id, source }) => toggleChatShortcutPinned({ id, chatId: getShortcutSourceId(source) }),
    getSource: ({ source }) => source,
  });

type TogglePartyChatShortcutPinnedVariables = {
  id: string;
  partyChatId: string;
  prevIsPinned?: boolean;
  isShared?: boolean;
};

export const useTogglePartyChatShortcutPinned = () =>
  useShortcutMutation<TogglePartyChatShortcutPinnedVariables>({
    ...createPinOptions("chat"),
    mutationFn: togglePartyChatShortcutPinned,
    // Callers pass only the party chat's id, so the source that leads to its list is built here.
    getSource: ({ partyChatId }) => ({ type: "partyChat", partyChatId }),
  });
