import { joinMessagePages } from "@/features/chatEngine/messages/joinMessagePages";
import { useMessageList } from "@/features/chatEngine/messages/useMessageList";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { getPartyMessageList } from "./getPartyMessageList";

const NONE: PartyMessage[] = [];

/** The room's messages, the newest first. */
export function useGetPartyChatMessageList() {
  const room = usePartyChatDataState();
  const {
    data = NONE,
    fetchNextPage,
    isFetching,
    ...loading
  } = useMessageList({ query: getPartyMessageList(room), select: joinMessagePages });
  return {
    messages: data,
    isLoading: loading.isPending,
    hasFailed: loading.isError && data === NONE,
    isFetchNextPageError: loading.isFetchNextPageError,
    refetch: () => void loading.refetch(),
    handleFetchNextPage() {
      if (loading.hasNextPage && !isFetching) void fetchNextPage();
    },
  };
}
