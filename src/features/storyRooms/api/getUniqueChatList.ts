import { uniqBy } from "es-toolkit";

const MOST = 20;

/** The newest room of each story. */
export const getUniqueChatList = <Chat extends { story?: { _id: string } }>(chats: Chat[] = []): Chat[] =>
  uniqBy(chats, ({ story }) => story?._id).slice(0, MOST);
