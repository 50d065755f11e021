import { getFingerprint } from "@/lib/getFingerprint";
import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import { wasAnswered } from "./wasAnswered";

const OPEN_WRITES = "open-writes";
/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;

export type Write = {
  /** What is written to. The next write to it closes the one before. */
  to: string;
  /** What is written, and what its writer saw there: once either is another, so is the write. */
  as?: string;
};
/** It outlives the session, so nobody may find words in it. */
type OpenWrite = { fingerprint: string; writeKey: string; since: number };

const readOpen = () => jsonParseSafely<Record<string, OpenWrite>>(userStorage.getString(OPEN_WRITES));

const open = (to: string, write: OpenWrite) =>
  userStorage.set(OPEN_WRITES, JSON.stringify({ ...readOpen(), [to]: write }));

function close(to: string, writeKey: string) {
  const { [to]: known, ...others } = readOpen();
  // By now it may stand for the next write.
  if (known?.writeKey === writeKey) userStorage.set(OPEN_WRITES, JSON.stringify(others));
}

function findOpen({ to, as = "" }: Write): OpenWrite | undefined {
  const known = readOpen()[to];
  const isSame = known?.fingerprint === getFingerprint(as) && Date.now() - known.since < KEEP_MS;
  return isSame ? known : undefined;
}

/** Nobody knows yet whether this write was done: sent again, it is finished. */
export const isUnanswered = (write: Write) => findOpen(write) !== undefined;

/**
 * Sends a write under a key that lasts until its fate is known: sent again after a lost answer, even by way of a
 * reload, it is finished and not done twice. Tells whether it has only finished an earlier one.
 */
export async function sendOnce<Result>(
  write: Write,
  send: (writeKey: string) => Promise<Result>,
): Promise<{ result: Result; isEarlier: boolean }> {
  const { to, as = "" } = write;
  const known = findOpen(write);
  const isEarlier = known !== undefined;
  const writeKey = known?.writeKey ?? uuid();
  if (!isEarlier) open(to, { fingerprint: getFingerprint(as), writeKey, since: Date.now() });
  try {
    const result = await send(writeKey);
    close(to, writeKey);
    return { result, isEarlier };
  } catch (error) {
    if (wasAnswered(error)) close(to, writeKey);
    throw error;
  }
}
