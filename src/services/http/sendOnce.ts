import { createLastingKey } from "@/services/storage/createLastingKey";
import { wasAnswered } from "./wasAnswered";

/**
 * Sends a write under a key that lasts until its fate is known: sent again after a lost answer, even by way of a
 * reload, it is finished and not done twice. `name` says what is written, and to whom or what.
 */
export async function sendOnce<Result>(
  name: string,
  send: (writeKey: string) => Promise<Result>,
): Promise<{ result: Result; isEarlier: boolean }> {
  const lasting = createLastingKey(`open-write-${name}`);
  const isEarlier = lasting.isOpen();
  try {
    const result = await send(lasting.get());
    lasting.renew();
    return { result, isEarlier };
  } catch (error) {
    if (wasAnswered(error)) lasting.renew();
    throw error;
  }
}
