import { useQuery } from "@tanstack/react-query";
import { shortcutQueryKeys } from "@/features/shortcuts/shortcutQueryKeys";

/** One of the reader's own shortcuts. */
export const useShortcutCommand = (id = "") =>
  useQuery({
    ...shortcutQueryKeys.getShortcutCommand(id),
    enabled: id !== "",
    refetchOnMount: "always",
  });
