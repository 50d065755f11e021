import { type QueryKey, useMutation, useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import { showToast } from "@/components/common/design/toast/showToast";
import { Analytics } from "@/services/analytics/Analytics";
import type { ShortcutSource } from "./records";
import { getShortcutCommandsQueryKeyBySource, shortcutQueryKeys } from "./shortcutQueryKeys";

type Variables = { id: string };

type Options<V extends Variables> = {
  mutationFn: (variables: V) => Promise<unknown>;
  /** The chat whose list changes with the reader's own, or "everywhere" for what every chat shows. */
  getSource: (variables: V) => ShortcutSource | "everywhere" | undefined;
  getEvent: (variables: V) => [name: string, properties: Record<string, string | boolean | undefined>];
  getSuccessText: (variables: V) => string;
  onError: (error: unknown) => void;
};

function getChangedKeys(source: ShortcutSource | "everywhere" | undefined): QueryKey[] {
  if (source === "everywhere") return [shortcutQueryKeys._def];
  const own = shortcutQueryKeys.getMyShortcutCommands.queryKey;
  return source ? [getShortcutCommandsQueryKeyBySource(source), own] : [own];
}

/** A change of a shortcut: the lists load anew, and the reader hears how it went. */
export function useShortcutMutation<V extends Variables>({
  mutationFn,
  getSource,
  getEvent,
  getSuccessText,
  onError,
}: Options<V>) {
  const queryClient = useQueryClient();
  const running = useRef(new Set<string>());
  const { mutate, ...mutation } = useMutation({
    mutationFn,
    onSuccess(_answer, variables) {
      for (const queryKey of getChangedKeys(getSource(variables))) {
        void queryClient.invalidateQueries({ queryKey });
      }
      Analytics.logEvent(...getEvent(variables));
      showToast({ title: getSuccessText(variables) });
    },
    onError,
    onSettled: (_answer, _error, { id }) => void running.current.delete(id),
  });
  return {
    ...mutation,
    /** A second press on the same shortcut would undo the first. */
    mutate(variables: V, options?: Parameters<typeof mutate>[1]) {
      if (running.current.has(variables.id)) return;
      running.current.add(variables.id);
      mutate(variables, options);
    },
  };
}
