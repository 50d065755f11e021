/*
 * Installs a hub shortcut and reports the result by toast. The shared mutation handles repeated
 * presses, reloading and the order of the success steps; the options here only supply what
 * differs.
 */
import { showToast } from "@/components/common/design/toast/showToast";
import { getErrorUserMessage } from "@/services/http/errors";
import { installShortcutCommand } from "./api";
import type { ShortcutSource } from "./records";
import { SHORTCUT_EVENT } from "./SHORTCUT_EVENT";
import { useShortcutMutation } from "./useShortcutMutation";

type Variables = { id: string; source?: ShortcutSource; serviceDetail?: string };

/** Takes a hub shortcut into the reader's own list. */
export const useInstallShortcutCommand = () =>
  useShortcutMutation<Variables>({
    mutationFn: installShortcutCommand,
    // Without a source only the reader's own list is reloaded.
    getSource: ({ source }) => source,
    // The default applies only when `serviceDetail` is undefined; an empty string would be logged
    // as it is.
    getEvent: ({ id, serviceDetail = "shortcut_hub" }) => [
      SHORTCUT_EVENT.PROCESS_SHORTCUT_INSTALL_DONE,
      { service_detail: serviceDetail, shortcut_id: id, source_type: "hub" },
    ],
    getSuccessText: () => "내 단축어에 담았어요",
    onError: (error) =>
      showToast({
        title: getErrorUserMessage(error) || "잠시 후 다시 시도해 주세요",
        variant: "error",
      }),
  });
