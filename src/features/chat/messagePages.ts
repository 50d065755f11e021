import type { InfiniteData } from "@tanstack/react-query";
import { uniqBy } from "es-toolkit/array/uniqBy";
import type { BaseMessage } from "./records";

type Page<Message> = { messages: Message[] };

/** Placeholders may have a `streamingId` only. */
export const getMessageId = ({ _id, streamingId }: BaseMessage) => _id ?? streamingId;

/**
 * Merges a refetched first page into a cached list. Older pages stay, so the list keeps its scroll position.
 * `before`: the messages before the request. Others have arrived during it, and stay.
 */
export function mergeNewestPage<Message extends BaseMessage, List extends Page<Message>>(
  { pages, pageParams }: InfiniteData<List>,
  page: List,
  before: Message[],
): InfiniteData<List> {
  const previous = new Map(before.map((message) => [getMessageId(message), message]));
  const ids = page.messages.map(getMessageId);
  const added = (pages[0]?.messages ?? []).filter(
    (message) => !previous.has(getMessageId(message)) && !ids.includes(getMessageId(message)),
  );
  const newest = page.messages.map((message) => {
    const streamingId = previous.get(getMessageId(message))?.streamingId;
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

/** All loaded messages without duplicates: new messages shift the following pages. */
export const flattenMessagePages = <Message extends BaseMessage>({
  pages,
}: InfiniteData<{ messages: Message[] }, unknown>) =>
  uniqBy(
    pages.flatMap((page) => page?.messages ?? []),
    ({ _id, streamingId }) => _id ?? streamingId,
  );

/** Unchanged groups keep their identity, so that their rows don't rerender. */
const groupCache = new WeakMap<object, object[]>();

function reuseGroup<Message extends object>(group: Message[]): Message[] {
  const [first] = group;
  if (!first) return group;
  const old = groupCache.get(first);
  if (old?.length === group.length && group.every((message, index) => message === old[index]))
    return old as Message[];
  groupCache.set(first, group);
  return group;
}

/** Groups adjacent versions of one answer. */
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
  return groups.map(reuseGroup);
}
