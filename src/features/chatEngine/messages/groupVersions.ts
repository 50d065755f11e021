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
