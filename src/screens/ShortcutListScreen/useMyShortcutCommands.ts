/*
 * Queries the user's own shortcuts, refetching on every mount even when cached data is fresh.
 */
import { useQuery } from "@tanstack/react-query";
import { shortcutQueryKeys } from "@/features/shortcuts/shortcutQueryKeys";

export const useMyShortcutCommands = () =>
  useQuery({ ...shortcutQueryKeys.getMyShortcutCommands, refetchOnMount: "always" });
