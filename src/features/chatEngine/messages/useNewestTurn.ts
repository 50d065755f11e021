import type { EngineMessage } from "@/features/chatEngine/records";
import type { MessageQuery } from "./createMessageListActions";
import { useMessageList } from "./useMessageList";
import { useSelectedVersionStore } from "./useSelectedVersionStore";

type Options<Message> = {
  /** The room's messages, newest first. */
  query: MessageQuery<Message>;
  /** Shared by the versions of one answer. */
  getTurnId: (message: Message) => string | undefined;
};

/** The room's newest turn: its versions, newest first, and the one that is on screen. */
export function useNewestTurn<Message extends EngineMessage>({ query, getTurnId }: Options<Message>) {
  const { data: versions = [] } = useMessageList({
    query,
    select: ({ pages }) => {
      const messages = pages[0]?.messages ?? [];
      const [newest] = messages;
      const turnId = newest && getTurnId(newest);
      return messages.filter(
        (message) => message === newest || (turnId !== undefined && getTurnId(message) === turnId),
      );
    },
  });
  const [newest] = versions;
  const chosenId = useSelectedVersionStore(({ selected }) => selected[(newest && getTurnId(newest)) ?? ""]);
  return {
    versions,
    lastMessage: versions.find(({ _id }) => _id === chosenId) ?? newest,
    hasVersions: versions.length > 1,
  };
}
