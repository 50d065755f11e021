import type { InfiniteData } from "@tanstack/react-query";
import { uniqBy } from "es-toolkit/array/uniqBy";
import type { EngineMessage } from "./records";

type Page<Message> = { messages: Message[] };

/** A placeholder may have no id of its own yet. */
export const getMessageId = ({ _id, streamingId }: EngineMessage) => _id ?? streamingId;

/**
 * Puts a newly fetched first page on top of a cached list. Older pages stay, so the list keeps its scroll position.
 * Messages that weren't there `before` the request have arrived during it, and stay, too.
 */
export function mergeNewestPage<Message extends EngineMessage, List extends Page<Message>>(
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

/** The messages of all loaded pages, each once: a new one shifts the pages that are read after it. */
export const flattenMessagePages = <Message extends EngineMessage>({
  pages,
}: InfiniteData<{ messages: Message[] }, unknown>) =>
  uniqBy(
    pages.flatMap((page) => page?.messages ?? []),
    ({ _id, streamingId }) => _id ?? streamingId,
  );

/** A group that hasn't changed stays the same object, so that its row doesn't redraw when others do. */
const known = new WeakMap<object, object[]>();

function keep<Message extends object>(group: Message[]): Message[] {
  const [first] = group;
  if (!first) return group;
  const old = known.get(first);
  if (old?.length === group.length && group.every((message, index) => message === old[index]))
    return old as Message[];
  known.set(first, group);
  return group;
}

/** Cuts a list into turns: neighbours that are versions of one answer stand together. */
export function groupVersions<Message extends object>(
  messages: Message[],
  isSameTurn: (a: Message, b: Message) => boolean,
): Message[][] {
  const groups: Message[][] = [];
  for (const message of messages) {
    const newest = groups.at(-1);
    const last = newest?.at(-1);
    if (newest && last && isSameTurn(last, message)) newest.push(message);
    else groups.push([message]);
  }
  return groups.map(keep);
}
