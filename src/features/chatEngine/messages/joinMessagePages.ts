import type { InfiniteData } from "@tanstack/react-query";
import { uniqBy } from "es-toolkit/array/uniqBy";
import type { EngineMessage } from "@/features/chatEngine/records";

/** The messages of all loaded pages, each once: a new one shifts the pages that are read after it. */
export const joinMessagePages = <Message extends EngineMessage>({
  pages,
}: InfiniteData<{ messages: Message[] }, unknown>) =>
  uniqBy(
    pages.flatMap((page) => page?.messages ?? []),
    ({ _id, streamingId }) => _id ?? streamingId,
  );
