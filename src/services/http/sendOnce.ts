import { getFingerprint } from "@/lib/getFingerprint";
import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { untilAnswered } from "@/services/query/untilAnswered";
import { userStorage } from "@/services/storage/userStorage";
import { wasAnswered } from "./wasAnswered";

/** It outlives the session, so nobody may find words in it. */
export const OPEN_WRITES = "open-writes";
/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;
/** So long it may be at work on a write. */
const WORK_MS = 60_000;

export type Write = {
  /** What is written to. The next write to it closes the one before. */
  to: string;
  /** What is written, and what its writer saw there: once either is another, so is the write. */
  as?: string;
  /** Where what is written has one of its own. */
  writeKey?: string;
};
type OpenWrite = { fingerprint: string; writeKey: string; since: number };

/**
 * What this window has sent or taken up, and not seen answered. Another window may have finished it since: here it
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

function findOpen({ to, as = "" }: Write): OpenWrite | undefined {
  const fingerprint = getFingerprint(as);
  return [own.get(userStorage.inSpace(to)), readOpen()[to]].find(
    (known) => known?.fingerprint === fingerprint && Date.now() - known.since < KEEP_MS,
  );
}

/** Whether the server may still be at work on something that was sent before this start. */
export const hasLateWrite = () => Object.values(readOpen()).some(({ since }) => Date.now() - since < WORK_MS);

/**
 * Takes up a write of an earlier visit or of another window, if nobody knows yet whether it was done. Sent again, it
 * is finished.
 */
export function takeUp(write: Write): boolean {
  const known = findOpen(write);
  if (known) own.set(userStorage.inSpace(write.to), known);
  return known !== undefined;
}

/**
 * Sends a write under a key that lasts until its fate is known here: sent again after a lost answer, even by way of a
 * reload or of another window, it is finished and not done twice. Tells whether it has only finished an earlier one.
 *
 * What is paid for, or carries words, names `isAwaited`: whether somebody waits for it. It is repeated until it is
 * answered, and stays the same write whatever else is written meanwhile.
 */
export async function sendOnce<Result>(
  write: Write,
  send: (writeKey: string) => Promise<Result>,
  isAwaited?: () => boolean,
): Promise<{ result: Result; isEarlier: boolean }> {
  const { to, as = "", writeKey = uuid() } = write;
  const known = findOpen(write);
  const current = known ?? { fingerprint: getFingerprint(as), writeKey, since: Date.now() };
  open(to, current);
  const work = () => send(current.writeKey);
  try {
    const result = await (isAwaited ? untilAnswered(work, isAwaited) : work());
    close(to, current.writeKey);
    return { result, isEarlier: known !== undefined };
  } catch (error) {
    if (wasAnswered(error)) close(to, current.writeKey);
    throw error;
  }
}
