import { useQueryClient } from "@tanstack/react-query";

const MOST_RETRIES = 8;

type Options = { chatId: string; messageId: string; refetch: (messageId: string) => Promise<unknown> };

/** Reads a message anew, again and again on a bad line: a finished picture must not stay in the making. */
export function useReloadMessage({ chatId, messageId, refetch }: Options) {
  const queryClient = useQueryClient();
  return () =>
    queryClient.fetchQuery({
      queryKey: ["reloadMessage", chatId, messageId],
      queryFn: () => refetch(messageId),
      retry: MOST_RETRIES,
    });
}
