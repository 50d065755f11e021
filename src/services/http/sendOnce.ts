import { getFingerprint } from "@/lib/getFingerprint";
import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import { wasAnswered } from "./wasAnswered";

/** It outlives the session, so nobody may find words in it. */
export const OPEN_WRITES = "open-writes";
/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;

/**
 * The keys of what one form has sent without seeing an answer: what it sends with other words takes the place of them
 * all.
 */
export type Unanswered = Set<string>;

type Write = {
  /** What is written to. The next write to it closes the one before. */
  to: string;
  /** What is written: once it is another, so is the write. */
  as?: string;
  /** So long the next press may finish it. */
  lastsMs?: number;
  unanswered?: Unanswered;
};
type OpenWrite = { fingerprint: string; writeKey: string; since: number };

/**
 * What this window has sent and not seen answered. Another window may have finished it since: here it
 * still looks open, and is the same write.
 */
const own = new Map<string, OpenWrite>();

const readOpen = () => jsonParseSafely<Record<string, OpenWrite>>(userStorage.getString(OPEN_WRITES));

function open(to: string, write: OpenWrite) {
  own.set(userStorage.inSpace(to), write);
  const known = Object.entries(readOpen()).filter(([, { since }]) => Date.now() - since < KEEP_MS);
  userStorage.set(OPEN_WRITES, JSON.stringify({ ...Object.fromEntries(known), [to]: write }));
}

function close(to: string, writeKey: string) {
  const { [to]: known, ...others } = readOpen();
  // By now either may stand for the next write.
  if (known?.writeKey === writeKey) userStorage.set(OPEN_WRITES, JSON.stringify(others));
  const place = userStorage.inSpace(to);
  if (own.get(place)?.writeKey === writeKey) own.delete(place);
}

/** Their fate has been seen elsewhere. */
export function forgetWrites(isSeen: (to: string) => boolean) {
  const space = userStorage.inSpace("");
  for (const place of own.keys())
    if (place.startsWith(space) && isSeen(place.slice(space.length))) own.delete(place);
  const known = Object.entries(readOpen());
  const others = known.filter(([to]) => !isSeen(to));
  if (others.length < known.length) userStorage.set(OPEN_WRITES, JSON.stringify(Object.fromEntries(others)));
}

function findOpen({ to, as = "", lastsMs = KEEP_MS }: Write): OpenWrite | undefined {
  const fingerprint = getFingerprint(as);
  return [own.get(userStorage.inSpace(to)), readOpen()[to]].find(
    (known) => known?.fingerprint === fingerprint && Date.now() - known.since < lastsMs,
  );
}

/**
 * Sends a write under a key that lasts until its fate is known here: sent again after a lost answer, even by way of a
 * reload or of another window, it is finished and not done twice. For what is given: what costs something, or carries
 * words, is an order.
 */
export async function sendOnce<Result>(
  write: Write,
  send: (writeKey: string, insteadOf: string[]) => Promise<Result>,
): Promise<Result> {
  const { to, as = "", unanswered = new Set() } = write;
  const current = findOpen(write) ?? { fingerprint: getFingerprint(as), writeKey: uuid(), since: Date.now() };
  open(to, current);
  try {
    const others = [...unanswered].filter((key) => key !== current.writeKey);
    const result = await send(current.writeKey, others);
    close(to, current.writeKey);
    unanswered.clear();
    return result;
  } catch (error) {
    if (wasAnswered(error)) close(to, current.writeKey);
    else unanswered.add(current.writeKey);
    throw error;
  }
}
