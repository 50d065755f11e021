import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { userStorage } from "@/services/storage/userStorage";
import { wasAnswered } from "./wasAnswered";

const OPEN_WRITES = "open-writes";

const readOpen = () => jsonParseSafely<Record<string, string>>(userStorage.getString(OPEN_WRITES));

function open(name: string, writeKey: string) {
  userStorage.set(OPEN_WRITES, JSON.stringify({ ...readOpen(), [name]: writeKey }));
}

function close(name: string, writeKey: string) {
  const { [name]: known, ...others } = readOpen();
  // By now it may stand for the next write.
  if (known === writeKey) userStorage.set(OPEN_WRITES, JSON.stringify(others));
}

/**
 * Sends a write under a key that lasts until its fate is known: sent again after a lost answer, even by way of a
 * reload, it is finished and not done twice. `name` says what is written, and to whom or what.
 */
export async function sendOnce<Result>(
  name: string,
  send: (writeKey: string) => Promise<Result>,
): Promise<{ result: Result; isEarlier: boolean }> {
  const known = readOpen()[name];
  const writeKey = known ?? uuid();
  if (!known) open(name, writeKey);
  try {
    const result = await send(writeKey);
    close(name, writeKey);
    return { result, isEarlier: known !== undefined };
  } catch (error) {
    if (wasAnswered(error)) close(name, writeKey);
    throw error;
  }
}
