import { isEqual } from "es-toolkit/predicate/isEqual";
import type { EngineMessage } from "@/features/chatEngine/records";

type Page<Message> = { messages: Message[] };

type Missed<Message> = {
  /** The newest messages as the server has them, newest first, down to a known one or to the first of all. */
  newest: Page<Message>;
  /** Whether the list goes on below them without a gap. */
  isJoined: boolean;
  /** The list when they were asked for. */
  before: Page<Message>[];
};

/** A placeholder may have no id of its own yet. */
export const getMessageId = ({ _id, streamingId }: EngineMessage) => _id ?? streamingId;

export const isPlaceholder = ({ hasStreamed, role }: EngineMessage) =>
  hasStreamed === true || role === "streaming";

const index = <Message extends EngineMessage>(pages: Page<Message>[]) =>
  new Map(pages.flatMap(({ messages }) => messages).map((message) => [getMessageId(message), message]));

/** Puts what was missed on top of a list. Older pages stay, and so does what has happened since the question. */
export function joinMissed<Message extends EngineMessage, List extends Page<Message>>(
  pages: List[],
  { newest, isJoined, before }: Missed<Message>,
): List[] {
  const [now, then] = [index(pages), index(before)];
  const told = new Set(newest.messages.map(getMessageId));
  const added = [...now].flatMap(([id, message]) =>
    !told.has(id) && (!then.has(id) || isPlaceholder(message)) ? [message] : [],
  );
  const current = newest.messages.flatMap((message) => {
    const id = getMessageId(message);
    const shown = now.get(id);
    // By content: the cache copies messages when others come before them.
    if (!isEqual(shown, then.get(id))) return shown ?? [];
    return shown?.streamingId ? { ...message, streamingId: shown.streamingId } : message;
  });
  const top = { ...newest, messages: [...added, ...current] } as unknown as List;
  if (!isJoined) return [top];

  const ids = [...now.keys()];
  const known = newest.messages.findLast((message) => now.has(getMessageId(message)));
  const older = new Set(known ? ids.slice(ids.indexOf(getMessageId(known)) + 1) : ids);
  for (const message of added) older.delete(getMessageId(message));
  const rest = pages.map((page) => {
    const messages = page.messages.filter((message) => older.has(getMessageId(message)));
    return messages.length === page.messages.length ? page : { ...page, messages };
  });
  // The last page knows where the list goes on, even when nothing is left of it.
  return [top, ...rest.filter(({ messages }, place) => messages.length > 0 || place === rest.length - 1)];
}
