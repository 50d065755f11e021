import { useMessageList } from "@/features/chatEngine/messages/useMessageList";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { getPartyMessageList } from "./getPartyMessageList";

/** After a cry for help nobody is told a price before the server has said that there is one. */
export function useIsUnderHelp(): boolean {
  const { data = false } = useMessageList({
    query: getPartyMessageList(usePartyChatDataState()),
    select: ({ pages }) => pages[0]?.messages.find(({ role }) => role === "assistant")?.isHelp === true,
  });
  return data;
}
