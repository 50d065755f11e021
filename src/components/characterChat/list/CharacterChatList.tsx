/*
 * Collects what the room's list needs from the socket context, the chat logic and the loaded
 * messages, and hands it to the general RoomMessageList. The block state is worked out once and
 * goes to both the rows and the pull gesture. Whether the chat is new likewise serves twice, for
 * the list itself and for the play guide at its newest end.
 */
import { CharacterChatRefreshControl } from "@/components/characterChat/CharacterChatRefreshControl";
import { RoomMessageList } from "@/components/chat/list/RoomMessageList";
import { useTurnKeys } from "@/components/chat/list/useTurnKeys";
import { useBringAnswerIntoView } from "@/components/chat/useBringAnswerIntoView";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import {
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatMessages } from "@/features/characterChat/messages/useCharacterChatMessages";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { getBlockReason } from "@/features/characterChat/room/getBlockReason";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { CharacterChatListButtons } from "./CharacterChatListButtons";
import { CharacterChatListEnd } from "./CharacterChatListEnd";
import { CharacterChatRow } from "./CharacterChatRow";
import { useCharacterChatSortHandler } from "./useCharacterChatSortHandler";
import { usePullToGenerate } from "./usePullToGenerate";

/** Nothing has been said yet: the room is read from its first words on. */
const isOpening = ([message]: CharacterChatMessage[]) => message?.role.startsWith("starting-set") ?? true;

/** The room's turns, from the oldest that is loaded to the newest. */
export function CharacterChatList() {
  const { character, chatId } = useCharacterChatSocket();
  const { isStreaming, sortOrder } = useCharacterChatLogic();
  const { listRef, scrollToTop } = useCharacterChatLogicAction();
  const getTurnKey = useTurnKeys();
  // Everything besides groupList is kept together as loading and passed on whole; two of its flags
  // are also read below.
  const { groupList, ...loading } = useCharacterChatMessages({ chatId, sortOrder });
  // A pending load and a failed one both count as not loaded, so the sort handler does not become
  // ready in either case.
  const order = useCharacterChatSortHandler(!loading.isPending && !loading.hasFailed);
  // getBlockReason gives undefined when nothing stands in the way, so the test is against
  // undefined and not for truthiness.
  const isBlocked = getBlockReason(character) !== undefined;
  const pull = usePullToGenerate({ isBlocked });
  // A newest message is handed over only in descending order: the first entry of the last turn. In
  // any other order, or with no turns loaded, the hook gets undefined.
  useBringAnswerIntoView({
    newestMessage: sortOrder === ChatMessageListSortOrder.DESC ? groupList.at(-1)?.[0] : undefined,
    isAskedFor: isStreaming,
    bring: scrollToTop,
  });

  // An empty list passes every, and isOpening is true for an empty group, so a room without turns
  // counts as new. Otherwise the first message of each turn decides: one turn that starts with the
  // role "user" is enough to make this false.
  const isNewChat = groupList.every(isOpening);
  return (
    <RoomMessageList
      listRef={listRef}
      turns={groupList}
      getTurnKey={getTurnKey}
      loading={loading}
      order={order}
      renderItem={({ item }) => <CharacterChatRow group={item} blocked={isBlocked} />}
      isNewChat={isNewChat}
      renderEnd={(position) => <CharacterChatListEnd position={position} hasPlayGuide={isNewChat} />}
      renderButtons={(place) => <CharacterChatListButtons {...place} />}
      pull={{
        ...pull,
        // The list supplies the offset of the pull; the height is the constant shared with the
        // pull code.
        renderControl: (offset) => <CharacterChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
      }}
    />
  );
}
