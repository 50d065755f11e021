import type { InfiniteData } from "@tanstack/react-query";
import type { EngineMessage } from "@/features/chatEngine/records";

type Page<Message> = { messages: Message[] };

/** A placeholder may have no id of its own yet. */
export const getMessageId = ({ _id, streamingId }: EngineMessage) => _id ?? streamingId;

/**
 * Puts a newly fetched first page on top of a cached list. Older pages stay, so the list keeps its scroll position.
 * Messages that weren't there `before` the request have arrived during it, and stay, too.
 */
export function joinNewestPage<Message extends EngineMessage, List extends Page<Message>>(
  { pages, pageParams }: InfiniteData<List>,
  page: List,
  before: Message[],
): InfiniteData<List> {
  const known = new Map(before.map((message) => [getMessageId(message), message]));
  const ids = page.messages.map(getMessageId);
  const added = (pages[0]?.messages ?? []).filter(
    (message) => !known.has(getMessageId(message)) && !ids.includes(getMessageId(message)),
  );
  const newest = page.messages.map((message) => {
    const streamingId = known.get(getMessageId(message))?.streamingId;
    return streamingId ? { ...message, streamingId } : message;
  });
  const findLast = ({ messages }: Page<Message>) =>
    messages.findIndex((message) => getMessageId(message) === ids.at(-1));

  const index = pages.findIndex((old) => findLast(old) >= 0);
  const joined = pages[index];
  const older = joined?.messages.slice(findLast(joined) + 1) ?? [];
  return {
    pages: [
      { ...(joined ?? page), messages: [...added, ...newest, ...older] },
      ...(joined ? pages.slice(index + 1) : []),
    ],
    pageParams: [undefined, ...(joined ? pageParams.slice(index + 1) : [])],
  };
}
