import { wasAnswered } from "./wasAnswered";

/** What a write has brought. When only its answer was lost, `find` looks for that; otherwise the write has failed. */
export async function recoverResult<Result>(
  write: Promise<Result>,
  find: () => Promise<Result | undefined>,
): Promise<Result> {
  try {
    return await write;
  } catch (error) {
    const found = wasAnswered(error) ? undefined : await find().catch(() => undefined);
    if (!found) throw error;
    return found;
  }
}
