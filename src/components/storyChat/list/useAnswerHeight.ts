import { useState } from "react";
import type { MessageGroup } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyRooms/EpisodeChatMessageRole";

/** Above the reader's own message. */
const GAP = 12;
/** A longer message than this share of the list leaves the answer too little room. */
const MOST_OF_LIST = 0.35;
/** What ends a turn under its last line of text. */
const TURN_END = { user: 30, assistant: 46 };

type Options = {
  listHeight: number;
  messageGroupList: MessageGroup[];
  getGroupKey: (group: MessageGroup) => string;
};

/**
 * An answer begins near the list's top, under the message that it answers. That one is seen whole or not at all: a
 * line cut through its letters looks broken.
 */
export function useAnswerHeight({ listHeight, messageGroupList, getGroupKey }: Options) {
  const [newest, before] = [messageGroupList.at(-1), messageGroupList.at(-2)];
  const isAnswered = newest?.[0]?.role === EpisodeChatMessageRole.ASSISTANT;
  const previous = isAnswered ? before : newest;
  const isOwn = previous?.[0]?.role === EpisodeChatMessageRole.USER;
  const ownKey = previous && isOwn ? getGroupKey(previous) : undefined;

  const [own, setOwn] = useState({ key: "", height: 0 });
  const isSeen = own.key === ownKey && own.height <= listHeight * MOST_OF_LIST;
  const shown = isSeen ? own.height + GAP : TURN_END[isOwn ? "user" : "assistant"];
  return {
    /** The place above an answer that begins. */
    heightAbove: isAnswered ? shown : undefined,
    answerHeight: Math.max(0, listHeight - shown),
    onTurnLayout(key: string, height: number) {
      if (key === ownKey && (own.key !== key || own.height !== height)) setOwn({ key, height });
    },
  };
}
