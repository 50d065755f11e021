import { useState } from "react";
import type { EngineMessage } from "@/features/chat/records";

/**
 * The keys of the turns' rows. An answer keeps its placeholder's row when it is stored, another version joins the
 * row that is there, and nothing changes when the messages are loaded anew.
 */
export function useTurnKeys() {
  const [getTurnKey] = useState(() => {
    const keys = new Map<string, string>();
    return (turn: EngineMessage[]) => {
      const ids = turn.flatMap(({ _id, streamingId }) => [_id, streamingId]).filter((id) => id !== undefined);
      const key = ids.map((id) => keys.get(id)).find(Boolean) ?? ids.at(-1) ?? "";
      for (const id of ids) keys.set(id, key);
      return key;
    };
  });
  return getTurnKey;
}
