import { useQuery } from "@tanstack/react-query";
import { shortcutQueryKeys } from "./shortcutQueryKeys";

/** One shortcut of the public hub, with its prompt. */
export const useHubShortcutCommand = (id: string) =>
  useQuery({
    ...shortcutQueryKeys.getHubShortcutCommand(id),
    enabled: id !== "",
    refetchOnMount: "always",
  });
