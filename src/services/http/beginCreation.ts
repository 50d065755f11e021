import { isEqual } from "es-toolkit/predicate/isEqual";
import { isNotFound } from "./isNotFound";
import { wasAnswered } from "./wasAnswered";

/**
 * Gives what saves the one thing that a form makes. After a lost answer that may stand already, though its writer hasn't
 * seen it: what is sent with other words is still the same thing. `create` works through `createOnce`; `change` makes
 * of what stands what is wanted now, or takes it away and gives nothing.
 */
export function beginCreation<Data, Result>(
  create: (data: Data) => Promise<Result>,
  change: (made: Result, data: Data) => Promise<Result | undefined>,
) {
  let unseen: Data | undefined;
  let made: Result | undefined;

  /** Sent again as it was, it is finished, and tells what stands. */
  async function finish(data: Data) {
    try {
      return await create(data);
    } catch (error) {
      if (!wasAnswered(error)) throw error;
    }
  }
  async function changeMade(data: Data) {
    if (made === undefined) return;
    try {
      return await change(made, data);
    } catch (error) {
      if (!isNotFound(error)) throw error;
    }
  }

  return async (data: Data): Promise<Result> => {
    if (unseen !== undefined && !isEqual(unseen, data)) made = await finish(unseen);
    unseen = undefined;
    const changed = await changeMade(data);
    made = undefined;
    if (changed !== undefined) return changed;
    try {
      return await create(data);
    } catch (error) {
      if (!wasAnswered(error)) unseen = data;
      throw error;
    }
  };
}
