import { isPassingFailure } from "@/services/http/errors";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { untilReturn } from "./untilReturn";

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const getUserId = () => useCurrentUserStore.getState().currentUser?.id;

/**
 * Repeats what the connection or the server failed, until there is an answer. A refusal is one. Nothing is asked for in
 * the name of somebody else, who has signed in meanwhile.
 */
export async function untilAnswered<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const asker = getUserId();
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    try {
      return await ask();
    } catch (error) {
      if (!isPassingFailure(error)) throw error;
      await untilReturn(pause);
      if (getUserId() !== asker) throw error;
    }
  }
}
