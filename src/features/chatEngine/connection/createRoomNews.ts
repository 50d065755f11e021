import type { SocketAck } from "@/features/chat/records";
import type { MessageListActions } from "@/features/chatEngine/messages/createMessageListActions";
import type { EngineMessage } from "@/features/chatEngine/records";

type Options<Message extends EngineMessage> = {
  list: Pick<MessageListActions<Message>, "deleteMessageById" | "getMessageById" | "refetchMessageById">;
  reloadRoom: () => unknown;
};

type News = SocketAck<{ messageId: string }>;

/** What the reader does to the room elsewhere, in another window or on another device, shows in this one too. */
export const createRoomNews = <Message extends EngineMessage>({ list, reloadRoom }: Options<Message>) => ({
  roomChanged: () => void reloadRoom(),
  messageChanged({ data }: News) {
    if (data && list.getMessageById(data.messageId)) list.refetchMessageById(data.messageId).catch(() => {});
  },
  messageDeleted({ data }: News) {
    if (data) list.deleteMessageById(data.messageId);
  },
});
