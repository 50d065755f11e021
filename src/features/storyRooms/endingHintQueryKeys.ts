import { createQueryKeys } from "@lukemorales/query-key-factory";
import { getLatestHint } from "./api/getLatestHint";

export const endingHintQueryKeys = createQueryKeys("@endingHint", {
  getLatestHint: (chatId: string) => ({
    queryKey: [chatId],
    // A query's answer can't be absent; null stands for no hint.
    queryFn: async () => (await getLatestHint(chatId)) ?? null,
  }),
});
