/*
 * Connects the room's messages to the shared RoomMessageList. Messages arrive grouped for the
 * chosen sort order, and each group becomes one row, picked by the role of its first message.
 * CharacterChatList passes the groups on together with the handlers for sorting, scrolling to an
 * answer and pulling to generate, plus the parts drawn at both ends. Room data comes from the
 * socket context, while stream status, sort order and the list ref come from the logic context.
 */
import type { SharedValue } from "react-native-reanimated";
import { FloatingButtonComponent } from "@/components/chat/FloatingButtons";
import { PlayGuideSummary } from "@/components/chat/PlayGuide";
import {
  HeadNoticeText,
  type ListButtonsProps,
  RoomMessageList,
  useScrollToAnswer,
  useSortHandler,
  useTurnKeys,
} from "@/components/chat/RoomMessageList";
import { PULL_HEIGHT } from "@/components/common/chatList/createPull";
import { PullIndicator } from "@/components/common/chatList/PullIndicator";
import { useColors } from "@/components/common/design/hooks/useColors";
import { View } from "@/components/common/design/View";
import { getBlockReason } from "@/features/characterChat/access";
import {
  useCharacterChatInputState,
  useCharacterChatLogic,
  useCharacterChatLogicAction,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { useCharacterChatMessages } from "@/features/characterChat/messages";
import { useCharacterChatImageSettingsStore } from "@/features/characterChat/preferences";
import type { CharacterChatMessage, CharacterChatMessageRole } from "@/features/characterChat/records";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ChatMessageListSortOrder, ModelServiceType } from "@/features/chat/records";
import { ChatAssistantMessage } from "./ChatAssistantMessage";
import { ChatUserMessage } from "./ChatUserMessage";
import { usePullToGenerate } from "./usePullToGenerate";

function useCharacterChatSortHandler(isLoaded: boolean) {
  const { sortOrder, streamStatus } = useCharacterChatLogic();
  const { listRef, setSortOrder, consumeScheduledSubmitMessage } = useCharacterChatLogicAction();
  // Needs both conditions: a loaded list still counts as not ready while the stream has any status
  // other than "ready".
  const isReady = isLoaded && streamStatus === "ready";
  return useSortHandler({ listRef, sortOrder, setSortOrder, isReady, consumeScheduledSubmitMessage });
}

/**
 * The Record type makes the compiler demand an entry for each known role. At run time a role
 * outside this table looks up undefined, which CharacterChatRow relies on.
 */
const ROWS_BY_ROLE: Record<CharacterChatMessageRole, typeof ChatUserMessage> = {
  user: ChatUserMessage,
  "starting-set-user": ChatUserMessage,
  assistant: ChatAssistantMessage,
  "starting-set-assistant": ChatAssistantMessage,
  streaming: ChatAssistantMessage,
};

type CharacterChatRowProps = { group: CharacterChatMessage[]; blocked: boolean };

/** Messages with an unknown role are left out. */
function CharacterChatRow({ group, blocked }: CharacterChatRowProps) {
  const isImageVisible = useCharacterChatImageSettingsStore((state) => state.isImageVisible);
  // The first message speaks for the whole group. An empty group gives undefined here, so it
  // renders nothing, just like an unknown role.
  const Row = group[0] && ROWS_BY_ROLE[group[0].role];
  return Row ? <Row group={group} hideImage={!isImageVisible} blocked={blocked} /> : null;
}

type CharacterChatListEndProps = {
  position: "oldest" | "newest";
  hasPlayGuide: boolean;
};

/** AI notice before the first turn, play guide after the last one. */
function CharacterChatListEnd({ position, hasPlayGuide }: CharacterChatListEndProps) {
  const { character, chatId } = useCharacterChatSocket();
  if (position === "oldest") return <HeadNoticeText visible />;
  // The outer View stays even without a play guide, so this end of the list keeps its 16 points of
  // space either way.
  return (
    <View pb={16}>
      {hasPlayGuide && (
        <View ph={20}>
          <PlayGuideSummary
            type="character"
            playGuide={character.playGuide}
            characterId={character._id}
            characterName={character.name}
            chatId={chatId}
          />
        </View>
      )}
    </View>
  );
}

/** A component of its own, so that typing re-renders only the buttons. */
function CharacterChatListButtons(props: ListButtonsProps) {
  const { character, chatId } = useCharacterChatSocket();
  const { sortOrder, streamStatus } = useCharacterChatLogic();
  const { inputValue } = useCharacterChatInputState();
  return (
    <FloatingButtonComponent
      {...props}
      isReadyToStream={streamStatus === "ready"}
      hasInput={inputValue !== ""}
      sortOrder={sortOrder}
      characterId={character._id}
      chatId={chatId}
    />
  );
}

type CharacterChatRefreshControlProps = { offset: SharedValue<number>; height: number };

/** Pull indicator in the colour of the chat model. */
function CharacterChatRefreshControl(props: CharacterChatRefreshControlProps) {
  const { colors } = useColors();
  const { chatModelId } = useCharacterChatLogic();
  // May be undefined, in which case the theme's lineGray3 colours the indicator.
  const style = useGetChatModelStyle({ chatModelId, serviceType: ModelServiceType.CHARACTER });
  return <PullIndicator {...props} color={style?.styleProperties.mainColor ?? colors.lineGray3} />;
}

/** True for messages that belong to the character's opening. */
const isOpening = ([message]: CharacterChatMessage[]) => message?.role.startsWith("starting-set") ?? true;

export function CharacterChatList() {
  const { character, chatId } = useCharacterChatSocket();
  const { isStreaming, sortOrder } = useCharacterChatLogic();
  const { listRef } = useCharacterChatLogicAction();
  const getTurnKey = useTurnKeys();
  // The rest object carries the loading state, isPending and hasFailed among it, and goes to
  // RoomMessageList as one prop.
  const { groupList, ...loading } = useCharacterChatMessages({ chatId, sortOrder });
  // Both flags are checked because a load that has failed is no longer pending, yet must not count
  // as loaded.
  const order = useCharacterChatSortHandler(!loading.isPending && !loading.hasFailed);
  // One check feeds both the rows and the pull gesture, so the two can't disagree about a blocked
  // character.
  const isBlocked = getBlockReason(character) !== undefined;
  const pull = usePullToGenerate({ isBlocked });
  useScrollToAnswer({
    newestMessage: sortOrder === ChatMessageListSortOrder.DESC ? groupList.at(-1)?.[0] : undefined,
    isAnswerRequested: isStreaming,
    // In DESC order the newest group is the last one, so its first message is the one watched and
    // the end of the list is the place to scroll to. In any other order newestMessage is
    // undefined. The optional call does nothing while no list is mounted.
    scrollToAnswer: () => listRef.current?.scrollToEnd({ animated: true }),
  });

  // Groups that start with "starting-set-user" or "starting-set-assistant" give true; a single
  // group that starts with "user" makes it false. An empty list also gives true, since every holds
  // for no elements, so hasPlayGuide is already true before any message has arrived.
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
      renderButtons={(props) => <CharacterChatListButtons {...props} />}
      pull={{
        ...pull,
        // RoomMessageList supplies the shared offset; the height is the fixed PULL_HEIGHT.
        renderControl: (offset) => <CharacterChatRefreshControl offset={offset} height={PULL_HEIGHT} />,
      }}
    />
  );
}
