import { useState } from "react";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";

/**
 * The keys of the turns' rows. An answer keeps its placeholder's row when it is stored, and also when the messages
 * are loaded anew and nothing tells any more which placeholder that was.
 */
export function useGroupKeys() {
  const [getGroupKey] = useState(() => {
    const keys = new Map<string, string>();
    return ([message]: MessageGroup) => {
      if (!message) return "";
      const { _id, parentTurnId, streamingId } = message;
      const key = streamingId ?? keys.get(_id) ?? `${_id}-${parentTurnId}`;
      keys.set(_id, key);
      return key;
    };
  });
  return getGroupKey;
}
