import type { SocketAck } from "@/features/chat/records";
import type { usePendingText } from "@/features/chatEngine/drafts/usePendingText";
import type { MessageQuery } from "@/features/chatEngine/messages/addMissedMessages";
import type { MessageListActions } from "@/features/chatEngine/messages/createMessageListActions";
import type { EngineMessage } from "@/features/chatEngine/records";

/** "disconnected" also while the room doesn't know yet what has happened behind a cut line. */
export type AnswerStatus = "loading" | "streaming" | "ready" | "disconnected";

/** An answer on its way. */
export type Answer = {
  /** Also the placeholder's id and `streamingId`. */
  generateGroupId: string;
  startAt: number;
  prevParentTurnId?: string;
};

export type RunningAnswer<Kind> = Answer & {
  kind: Kind;
  /** Missing when the answer was asked for on another device. */
  requestId?: string;
  /** The person's message, once the server has stored it. */
  userMessageId?: string;
  /** The line was cut since it was asked for. */
  isCut?: boolean;
  /** Nothing has been heard of it since then. */
  isUnheard?: boolean;
};

export type AnswerRequest<Kind> = {
  event: string;
  kind: Kind;
  /** The own id of the message that is sent; other requests get one here. */
  messageId?: string;
  prevParentTurnId?: string;
  restoreInput?: () => void;
  payload?: object;
};

export type Failure = NonNullable<SocketAck["error"]>;

export type AnswersOptions<Kind, Message extends EngineMessage> = {
  roomId: string;
  list: Pick<
    MessageListActions<Message>,
    | "deleteMessageById"
    | "getFirstChatMessage"
    | "getFirstUserMessage"
    | "hasMessage"
    | "hasRequest"
    | "refreshOthers"
    | "replacePlaceholder"
    | "storeMessage"
  >;
  /** The room's messages, the newest first. */
  messages: MessageQuery<Message>;
  pendingText: ReturnType<typeof usePendingText>;
  createPlaceholder: (answer: Answer) => Message;
  /** What is known of an answer that nobody has asked for here. */
  unknownKind: Kind;
  onBegun?: (answer: Answer & Kind) => void;
  onOpened?: (answer: Answer & Kind) => void;
  onDone?: (message: Message, answer: Answer & Kind) => void;
  /** The room tells the person why there is no answer. */
  onFailed: (error: Failure, answer?: Answer & Kind) => void;
  /** Messages came while the room was cut off. */
  onMissed?: () => void;
};
