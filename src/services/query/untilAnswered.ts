import { isPassingFailure } from "@/services/http/errors";
import { untilReturn } from "./untilReturn";

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

/** Repeats what the connection or the server failed, until there is an answer. A refusal is one. */
export async function untilAnswered<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    try {
      return await ask();
    } catch (error) {
      if (!isPassingFailure(error)) throw error;
    }
    await untilReturn(pause);
  }
}
